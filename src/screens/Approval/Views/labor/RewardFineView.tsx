import type { UploadedFile } from '~/utils/files';
import { formatNumber } from '~/utils/number';
import type { Fields, List } from '../parts/values';
import { type LaborRecord, LaborSheet } from './LaborSheet';

interface RewardFineRecord extends LaborRecord, Fields<'teamName' | 'date' | 'rewardFineType' | 'amount' | 'reason'> {
  accessories?: List<UploadedFile>;
}

export default function RewardFineView({ data }: { data: RewardFineRecord }) {
  return (
    <LaborSheet
      data={data}
      basics={[
        ['奖罚班组', data.teamName],
        ['奖罚日期', data.date],
        ['奖罚类型', data.rewardFineType === 1 ? '奖励' : '处罚'],
        ['金额', formatNumber(data.amount)],
      ]}
      freeText={['奖罚原因', data.reason]}
      files={['附件', data.accessories]}
    />
  );
}
