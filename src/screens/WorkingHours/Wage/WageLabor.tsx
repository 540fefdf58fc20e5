import ListFilter from 'lucide-react-native/icons/list-filter';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PopoverMenu } from '~/components/dialogs/PopoverMenu';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { Row } from '~/components/layout/Row';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { grayTextColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';
import { approvalStates } from '~/utils/labels';
import { TeamWages } from './TeamWages';
import { WageRecords } from './WageRecords';

const ALL = '';
const states: { label: string; value: string | number }[] = [
  { label: '全部', value: ALL },
  ...approvalStates.map(({ label, value }) => ({ label, value })),
];

/** Where wages are applied for, followed and added up. */
export default function WageLabor() {
  const [tab, setTab] = useState(0);
  const [approvalState, setApprovalState] = useState<string | number>(ALL);
  useHeaderButton('发放申请', () => navigate('WageApply'));

  const filter = () => (
    <PopoverMenu
      selectedIcon
      defaultValue={approvalState}
      actions={states}
      onSelect={(value) => setApprovalState(value ?? ALL)}
    >
      <Row style={styles.filter}>
        <Text style={styles.gray}>{states.find(({ value }) => value === approvalState)?.label}</Text>
        <ListFilter size={16} color={grayTextColor} />
      </Row>
    </PopoverMenu>
  );
  return (
    <TabView
      page={tab}
      onChangeTab={({ i }) => setTab(i)}
      renderTabBar={(bar) => (
        <UnderlineTabBar {...bar} renderRight={() => (tab === 0 ? filter() : null)} rightStyle={styles.right} />
      )}
      pages={[
        {
          heading: '申请记录',
          content: (isActive) => <WageRecords approvalState={approvalState} isHidden={!isActive} />,
        },
        { heading: '工资统计', content: <TeamWages /> },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  right: { width: 150, alignItems: 'flex-end' },
  filter: { alignItems: 'center', gap: spaces.xs, minHeight: touchSize, paddingRight: spaces.m },
  gray: { color: grayTextColor },
});
