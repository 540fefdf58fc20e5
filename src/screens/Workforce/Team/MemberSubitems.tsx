import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { ListSection } from '~/screens/Workforce/shared/ListSection';
import type { TeamMemberDetail, WorkerSubitem } from '~/services/Workforce/team';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayTextColor, primaryColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';

const SHOWN_AT_FIRST = 3;

interface MemberSubitemsProps {
  info: TeamMemberDetail;
  workerId: string;
  mayEdit: boolean;
  onChanged: () => unknown;
}

/** The construction sub-items that a worker takes part in. */
export function MemberSubitems({ info, workerId, mayEdit, onChanged }: MemberSubitemsProps) {
  const { projectSubitems } = useStores();
  const [isOpen, setOpen] = useState(false);
  const list = info.subitemList ?? [];
  const canFold = list.length > SHOWN_AT_FIRST;

  const add = () =>
    navigate('ProjectsSubItemsSelect', {
      multiple: true,
      selectedList: list,
      confirm: async (chosen) => {
        await projectSubitems.addWorkerSubitems({ subitemIds: chosen.map(({ id }) => id), workerId });
        onChanged();
      },
    });

  return (
    <ListSection
      title="施工分项"
      action={
        mayEdit && list.length ? (
          <TouchableOpacity onPress={add} style={styles.action} accessibilityRole="button">
            <Text style={styles.link}>编辑分项</Text>
          </TouchableOpacity>
        ) : null
      }
    >
      {!list.length && (
        <Row style={styles.none}>
          <Text style={styles.gray}>{mayEdit ? '还未加入施工分项,' : '还未加入施工分项'}</Text>
          {mayEdit && (
            <TouchableOpacity onPress={add} hitSlop={12} accessibilityRole="button">
              <Text style={styles.link}>点击加入</Text>
            </TouchableOpacity>
          )}
        </Row>
      )}
      {(isOpen ? list : list.slice(0, SHOWN_AT_FIRST)).map((subitem) => (
        <SubitemLine key={subitem.id} subitem={subitem} canOpen={mayEdit} />
      ))}
      {canFold && (
        <TouchableOpacity onPress={() => setOpen(!isOpen)} style={styles.fold} accessibilityRole="button">
          <Text style={styles.link}>{isOpen ? '收起' : '查看全部'}</Text>
        </TouchableOpacity>
      )}
    </ListSection>
  );
}

const SubitemLine = ({ subitem, canOpen }: { subitem: WorkerSubitem; canOpen: boolean }) => (
  <TouchableOpacity
    style={styles.row}
    disabled={!canOpen}
    onPress={() => navigate('ProjectsSubItemsDetail', { id: subitem.id })}
    accessibilityRole="button"
  >
    <Text style={styles.name}>{subitem.name || '-'}</Text>
    <Text style={styles.rate}>{`${subitem.salaryRule ?? '-'}元/${subitem.salaryUnit ?? '-'}`}</Text>
    {canOpen && <Chevron />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  action: { minHeight: touchSize, justifyContent: 'center' },
  link: { color: primaryColor },
  none: { paddingHorizontal: spaces.m, paddingBottom: spaces.m },
  gray: { color: grayTextColor },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: touchSize,
    marginLeft: spaces.m,
    paddingRight: spaces.m,
    paddingVertical: spaces.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  name: { flex: 1 },
  rate: { marginHorizontal: spaces.s },
  fold: {
    minHeight: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
});
