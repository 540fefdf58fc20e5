import { SectionCard } from '~/components/layout/SectionCard';
import { dangerColor, normalColor } from '~/theme/colors';
import type { UploadedFile } from '~/utils/files';
import { StackedItems } from '../parts/Items';
import { type Fields, joined, type List, withUnit } from '../parts/values';
import { FileUpload } from '../shared/displays';
import { ListItemDetail } from '../shared/ListItemDetail';

interface ContactSheetRecord
  extends Fields<
    | 'contactNo'
    | 'promoter'
    | 'contactTime'
    | 'statusText'
    | 'costAdjust'
    | 'costAdjustText'
    | 'costAdjustAmount'
    | 'durationAdjust'
    | 'durationAdjustText'
    | 'durationAdjustDays'
    | 'remark'
  > {
  accessories?: List<UploadedFile>;
}

export default function ContactSheetView({ data }: { data: ContactSheetRecord }) {
  return (
    <SectionCard isDetail>
      <StackedItems
        items={[
          ['联系单编号', data.contactNo],
          ['发起人', data.promoter],
          ['联系时间', data.contactTime],
          ['选择状态', data.statusText],
        ]}
      />
      <Adjustment
        label="费用调整"
        way={data.costAdjust}
        text={data.costAdjustText}
        by={withUnit(data.costAdjustAmount, ' 元')}
      />
      <Adjustment
        label="工期调整"
        way={data.durationAdjust}
        text={data.durationAdjustText}
        by={withUnit(data.durationAdjustDays, ' 天')}
      />
      {data.accessories ? <FileUpload data={{ label: '联系单' }} value={data.accessories} /> : null}
      <StackedItems items={[['备注', data.remark, !!data.remark]]} />
    </SectionCard>
  );
}

/** `way` is 1 for more, -1 for less and 0 for no change. */
const Adjustment = ({ label, way, text, by }: { label: string } & Fields<'way' | 'text' | 'by'>) => (
  <ListItemDetail
    data={{ label }}
    value={way === 0 ? text : joined([text, by], ' ')}
    valueStyle={{ color: way === -1 ? dangerColor : normalColor }}
  />
);
