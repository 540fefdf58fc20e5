import { LinesSheet } from '~/components/dialogs/LinesSheet';
import CheckListRow from '~/components/form/fields/CheckListRow';
import InputRow from '~/components/form/fields/InputRow';
import type { FormValues } from '~/components/form/types';
import type { OtherFeeItem } from '~/services/Procurement/purchaseOrder';
import { isEmpty } from '~/utils/objects';
import type { FeeKeys } from './otherFees';
import { sumSymbols } from './otherFees';

interface OtherFeeEditorProps extends FeeKeys {
  visible: boolean;
  data?: readonly OtherFeeItem[] | null;
  title?: string;
  subTitle?: string;
  unit?: string;
  affirmCallBack: (lines: OtherFeeItem[]) => void;
  cancelCallBack: () => void;
}

const row = { required: true, noBorder: false };

/** Edits costs that add to a total or take from it. */
export const OtherFeeEditor = ({
  visible,
  data,
  title,
  subTitle,
  unit = '元',
  typeKey = 'sumSymbol',
  labelKey = 'name',
  valueKey = 'amount',
  affirmCallBack,
  cancelCallBack,
}: OtherFeeEditorProps) =>
  visible && (
    <LinesSheet<FormValues>
      title={title || '其他事项'}
      subTitle={subTitle || '事项'}
      data={data}
      isComplete={(fee) => Boolean(fee[typeKey]) && !isEmpty(fee[labelKey]) && !isEmpty(fee[valueKey])}
      onSave={affirmCallBack}
      onCancel={cancelCallBack}
      renderLine={(fee, change) => (
        <>
          <CheckListRow
            {...row}
            label="类型"
            list={sumSymbols}
            value={Number(fee[typeKey]) || undefined}
            onChange={(sign) => change({ [typeKey]: sign })}
          />
          <InputRow
            {...row}
            label="名称"
            placeholder="如运费、优惠、抹零"
            maxLength={100}
            value={fee[labelKey]}
            onChange={(name) => change({ [labelKey]: name })}
          />
          <InputRow
            {...row}
            isNumDot
            label="金额"
            placeholder="请输入"
            keyboardType="numeric"
            maxLength={10}
            unit={unit}
            value={fee[valueKey]}
            onChange={(amount) => change({ [valueKey]: amount })}
          />
        </>
      )}
    />
  );
