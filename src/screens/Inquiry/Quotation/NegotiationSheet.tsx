import { useState } from 'react';
import { BottomPopWindow } from '~/components/dialogs/BottomPopWindow';
import DetailRow from '~/components/form/fields/DetailRow';
import InputRow from '~/components/form/fields/InputRow';
import { useRunning } from '~/components/hooks/useRunning';
import { Spacer } from '~/components/layout/Dividers';
import { Toast } from '~/utils/feedback';
import type { PickedQuote } from './compareColumns';

interface NegotiationSheetProps extends PickedQuote {
  onSave: (price: number) => Promise<unknown>;
  onClose: () => void;
}

/** Takes the unit price that was agreed with a supplier after its quote. */
export function NegotiationSheet({ material, supplierName, quote, onSave, onClose }: NegotiationSheetProps) {
  const [price, setPrice] = useState(quote.negotiationPrice);
  const [, run] = useRunning();
  const save = () => (Number(price) > 0 ? onSave(Number(price)).then(onClose) : Toast.show('请输入洽谈价'));

  return (
    <BottomPopWindow
      visible
      title="录入洽谈价"
      isChanged={price !== quote.negotiationPrice}
      affirmCallBack={() => run(save)}
      dismissCallBack={onClose}
    >
      <DetailRow noBorder={false} label="材料" value={material.name} />
      <DetailRow noBorder={false} label="供应商" value={supplierName} />
      <DetailRow noBorder={false} label="报价(元)" value={quote.quotePrice} />
      <InputRow
        required
        isNumDot
        noBorder={false}
        label="洽谈价(元)"
        placeholder="请输入单价"
        keyboardType="numeric"
        maxLength={12}
        value={price}
        onChange={setPrice}
      />
      <Spacer height={24} />
    </BottomPopWindow>
  );
}
