import { useState } from 'react';
import { LeaseTabs } from '../Lease/shared/LeaseTabs';
import type { OpenedTotal } from './StatisticsDetailSheet';
import { StatisticsDetailSheet } from './StatisticsDetailSheet';
import { ScaffoldStatisticsTab } from './tabs';

/** What the project has leased, summed up by lessor. */
export default function LeaseStatistics() {
  const [opened, setOpened] = useState<OpenedTotal>();
  return (
    <>
      <LeaseTabs pages={[{ heading: '钢管盘扣', content: <ScaffoldStatisticsTab onOpen={setOpened} /> }]} />
      {opened && <StatisticsDetailSheet {...opened} onClose={() => setOpened(undefined)} />}
    </>
  );
}
