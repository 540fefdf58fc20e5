import HardHat from 'lucide-react-native/icons/hard-hat';
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { DataList } from '~/components/lists/DataList';
import { withLoading } from '~/components/states/withLoading';
import { Text } from '~/components/text/Text';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { TailingProject } from '~/services/Tailings/tailing';
import { useStores } from '~/stores/useStores';
import { dividerColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** Which of the company's other projects the tailings go to. */
export default withLoading(
  ({ tailingStore }) => tailingStore.tailingProjectListLoading,
  ({ tailingStore }, _: ScreenProps<'TailingProjectSelectList'>) => tailingStore.fetchCompanyProjects(),
)(
  observer(function TailingProjectSelectList({ route: { key, params } }: ScreenProps<'TailingProjectSelectList'>) {
    const { companyProjectList } = useStores().tailingStore;
    const { onSelect } = params;
    const pick = (project: TailingProject) => {
      if (!onSelect) return;
      onSelect(project);
      closeScreen(key);
    };
    return (
      <DataList
        data={companyProjectList}
        rowKey="projectId"
        emptyCode="content"
        emptyTitle="暂无收货项目"
        renderRow={({ item }) => (
          <TouchableOpacity style={styles.row} onPress={() => pick(item)} accessibilityRole="button">
            <HardHat size={20} color={primaryColor} />
            <Text style={styles.name}>{item.projectName || '-'}</Text>
          </TouchableOpacity>
        )}
      />
    );
  }),
);

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.edge,
    paddingHorizontal: spaces.m,
    paddingVertical: spaces.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: dividerColor,
    backgroundColor: whiteColor,
  },
  name: { flex: 1, fontSize: fontSizes.body, color: normalColor },
});
