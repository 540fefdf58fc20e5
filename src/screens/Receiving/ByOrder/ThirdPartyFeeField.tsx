import { useState } from 'react';
import type { FieldComponentProps } from '~/components/form/types';
import { FeeBlock } from '~/screens/Receiving/shared/ExtraFeesRow';
import { feeLines, ThirdPartyFeeEditor } from '~/screens/Receiving/shared/ThirdPartyFeeEditor';
import type { ThirdPartyFee } from '~/services/Receiving/receiving';

/** What another supplier is paid for the delivery. */
export function ThirdPartyFeeField(props: FieldComponentProps<ThirdPartyFee | null> & { isDetail?: boolean }) {
  const { value, onChange, isDetail } = props;
  const [isOpen, setOpen] = useState(false);
  return (
    <FeeBlock
      title="第三方其他费用(元)"
      lines={value?.supplierId ? feeLines(value) : []}
      onEdit={isDetail ? undefined : () => setOpen(true)}
    >
      <ThirdPartyFeeEditor
        visible={isOpen}
        data={value}
        unit="元"
        route="MaterialReceiveCreate"
        affirmCallBack={(fee) => {
          setOpen(false);
          onChange?.(fee);
        }}
        cancelCallBack={() => setOpen(false)}
      />
    </FeeBlock>
  );
}
