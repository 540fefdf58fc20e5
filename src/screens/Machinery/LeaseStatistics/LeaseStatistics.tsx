import { useState } from 'react';
import { LeaseTabs } from '~/screens/Machinery/ScaffoldLease/shared/LeaseTabs';
import type { OpenedTotal } from './StatisticsDetailSheet';
import { StatisticsDetailSheet } from './StatisticsDetailSheet';
import { MachineStatisticsTab, OtherLeaseStatisticsTab, ScaffoldStatisticsTab } from './tabs';

/** What the project has leased, summed up by lessor. */
export default function LeaseStatistics() {
  const [opened, setOpened] = useState<OpenedTotal>();
  return (
    <>
      <LeaseTabs
        pages={[
          { heading: '机械台班', content: <MachineStatisticsTab onOpen={setOpened} /> },
          { heading: '钢管盘扣', content: <ScaffoldStatisticsTab onOpen={setOpened} /> },
          { heading: '其他租赁物', content: <OtherLeaseStatisticsTab onOpen={setOpened} /> },
        ]}
      />
      {opened && <StatisticsDetailSheet {...opened} onClose={() => setOpened(undefined)} />}
    </>
  );
}
