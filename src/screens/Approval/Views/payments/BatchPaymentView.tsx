import { Divider } from '~/components/layout/Dividers';
import { ImageUploader } from '~/components/media/ImageUploader';
import type { BatchPaymentRequest } from '~/services/Payment/payment';
import { formatNumber } from '~/utils/number';
import { Inset } from '../parts/blocks';
import { listOf } from '../parts/values';
import { DetailSection, plainItem, type SectionSpec } from '../sections/DetailSection';
import { BatchPaymentTable } from '../shared/BatchPaymentTable';

const buildBatchPaymentSections = ({ batchAmount: funds }: BatchPaymentRequest): SectionSpec[] => [
  {
    title: '基本信息',
    items: [
      plainItem('上期结余资金', formatNumber(funds?.prevPeriodAmount)),
      plainItem('本期新增资金', formatNumber(funds?.currPeriodAmount)),
      plainItem('本期申请支付金额', formatNumber(funds?.currApplyAmount)),
      plainItem('项目结余资金', formatNumber(funds?.projectSurplusAmount)),
    ],
  },
];

/** One request to pay several payees. */
export default function BatchPaymentView({ inputData }: { inputData: BatchPaymentRequest }) {
  return (
    <>
      {buildBatchPaymentSections(inputData).map(({ title, items }) => (
        <DetailSection key={title} title="付款申请详情" items={items} />
      ))}
      <Divider />
      <BatchPaymentFundsView inputData={inputData} />
    </>
  );
}

const BatchPaymentFundsView = ({ inputData }: { inputData: BatchPaymentRequest }) => (
  <>
    <BatchPaymentTable rows={inputData.list} />
    <Inset>
      <ImageUploader preview isDetail label="附件" value={listOf(inputData.batchAmount?.paymentFile)} />
    </Inset>
  </>
);
