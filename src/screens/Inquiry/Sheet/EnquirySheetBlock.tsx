import { StyleSheet } from 'react-native';
import ContactPhoneRow from '~/components/form/fields/ContactPhoneRow';
import DetailRow from '~/components/form/fields/DetailRow';
import { SectionGap } from '~/components/layout/Dividers';
import { BorderedFrame } from '~/components/layout/Frames';
import { ValueCell } from '~/screens/Material/shared/cells/cells';
import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import MaterialDetailTable from '~/screens/Procurement/shared/MaterialDetailTable';
import { PlanLink } from '~/screens/Procurement/shared/PlanLink';
import type { EnquirySheet } from '~/services/Inquiry/enquirySheet';
import { spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { BlankContactRow } from './shared/BlankContactRow';
import { cell } from './shared/FormPage';
import { isCompleted } from './statuses';

const filledLater = (label: string, dataIndex: string, width: number, placeholder: string): MaterialTableColumn => ({
  label,
  dataIndex,
  width,
  render: (value) => <ValueCell value={value} placeholder={placeholder} />,
});

const columns: MaterialTableColumn[] = [
  { label: '数量', dataIndex: 'consumption', type: 'numberCompareText', width: 122 },
  filledLater('报价(元)', 'price', 122, '供应商填写'),
  filledLater('小计(元)', 'totalPrice', 90, '系统生成'),
  { label: '需要日期', dataIndex: 'needDate', type: 'selectDate', width: 100 },
  { label: '图样', dataIndex: 'images', type: 'imagePicker', width: 80 },
  { label: '需方备注', dataIndex: 'needRemarks', width: 120 },
];

/** A whole enquiry sheet, only to be read. */
export function EnquirySheetBlock({ data }: { data: EnquirySheet }) {
  return (
    <>
      <SectionGap />
      <BorderedFrame style={styles.frame}>
        <DetailRow {...cell} label="到场日期" value={String(formatDate(data.arrivalDate) || '-')} />
        <DetailRow {...cell} label="供应商" value={data.supplierName || undefined} placeholder="供应商填写" />
        {isCompleted(data) ? <ContactPhoneRow isDetail noBorder value={data} /> : <BlankContactRow />}
        <MaterialDetailTable
          isTable
          hasTag
          hasUnplannedTag
          hasEnquiryTag={isCompleted(data)}
          hasTotal
          label="材料明细"
          totalTitle="材料价"
          titleExtra={<PlanLink order={data} />}
          value={data.infoList}
          columns={columns}
        />
        <DetailRow {...cell} inline={false} label="需方留言" value={data.needRemarks || '/'} />
      </BorderedFrame>
    </>
  );
}

const styles = StyleSheet.create({ frame: { margin: spaces.edge } });
