import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { ListSection } from '~/screens/Workforce/shared/ListSection';
import { PersonTile, PersonTiles } from '~/screens/WorkingHours/shared/PersonTile';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces, touchSize } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';
import { ProjectsSubItemsEdit } from '~/utils/permissions';

const figure = (value: unknown) => formatNumber(value, '0,0.[0000]', '-');

/** A sub-item: its money, its rate, what is declared of it, and who takes part. */
export default observer(function ProjectsSubItemsDetail({ route }: ScreenProps<'ProjectsSubItemsDetail'>) {
  const { projectSubitems, permissionStore } = useStores();
  const { id } = route.params;
  const { projectId } = useFormProject();
  const { data, isLoaded, loading, reload } = useLoaded(() => projectSubitems.getSubitemDetail(id), id);
  // It may have been edited, or a declaration of it approved.
  useShownAgain(reload);
  useHeaderButton(data && permissionStore.checkPermission(ProjectsSubItemsEdit) && '编辑', () =>
    navigate('ProjectsSubItemsEdit', { id, projectId }),
  );
  if (!isLoaded || !data) return <LoadState loading={loading} onRefresh={reload} isGone />;

  const { name, salaryUnit } = data;
  return (
    <ScrollView>
      <View style={styles.top}>
        <Row style={styles.title}>
          <Text style={styles.name}>{name || '-'}</Text>
          <TouchableOpacity
            style={styles.link}
            onPress={() => navigate('ProjectsSubItemsItemHistory', { id })}
            accessibilityRole="button"
          >
            <Text style={styles.linkText}>申报历史</Text>
          </TouchableOpacity>
        </Row>
        <Text style={styles.total}>{figure(data.declareTotal)}</Text>
        <Text style={styles.caption}>施工分项总额(元)</Text>
        <Row style={styles.halves}>
          <Half value={`${figure(data.salaryRule)}元/${salaryUnit ?? '-'}`} caption="计薪规则" />
          <View style={styles.between} />
          <Half value={`${figure(data.declareTotalAmount)}${salaryUnit ?? ''}`} caption="已申报工量" />
        </Row>
        <FieldRow
          label="工量申报"
          value=""
          hasArrow
          onPress={() => navigate('ProjectsSubItemsDeclare', { info: { id, name, salaryUnit } })}
        />
      </View>
      <ListSection title="参与人员" note={`共${data.workerCount ?? 0}人`}>
        <PersonTiles>
          {data.workerList?.map((worker) => (
            <PersonTile key={worker.baseId} item={worker} />
          ))}
        </PersonTiles>
      </ListSection>
    </ScrollView>
  );
});

const Half = ({ value, caption }: { value: string; caption: string }) => (
  <View style={styles.half}>
    <Text style={styles.value}>{value}</Text>
    <Text style={styles.caption}>{caption}</Text>
  </View>
);

const styles = StyleSheet.create({
  top: { paddingHorizontal: spaces.m, backgroundColor: whiteColor },
  title: { alignItems: 'center' },
  name: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  link: { minHeight: touchSize + spaces.s, justifyContent: 'center', paddingLeft: spaces.m },
  linkText: { color: primaryColor },
  total: { marginTop: spaces.s, fontFamily: DINProBoldFont, fontSize: 30, lineHeight: 38, textAlign: 'center' },
  caption: { fontSize: fontSizes.note, color: grayTextColor, textAlign: 'center' },
  halves: {
    marginTop: spaces.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: dividerColor,
  },
  half: { flex: 1, paddingVertical: spaces.edge },
  between: { width: StyleSheet.hairlineWidth, marginVertical: spaces.edge, backgroundColor: dividerColor },
  value: { fontSize: 16, textAlign: 'center' },
});
