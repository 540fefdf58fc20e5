import { type ReactNode, type RefObject, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { BorderedFrame } from '~/components/layout/Frames';
import type { InvoiceRecord } from '~/services/Expense/invoice';
import { spaces } from '~/theme/sizes';
import { InvoiceStepHeader } from './InvoiceStepHeader';
import { invoiceFields } from './invoiceFields';
import { NO_CONTRACT, noParty, partyOf } from './invoiceRules';

interface InvoiceEditFormProps {
  ref: RefObject<SchemaFormHandle | null>;
  /** A recognition, or the invoice that is edited. */
  initData?: InvoiceRecord;
  /** None for an invoice of the company. */
  contracts?: readonly { label: string; value: string }[];
  contractObstacle?: string | false;
  onChange: () => void;
  /** Stands above the fields. */
  children?: ReactNode;
}

/** The second step of a registration: checking and completing what was read. */
export function InvoiceEditForm({
  ref,
  initData,
  contracts,
  contractObstacle,
  onChange,
  children,
}: InvoiceEditFormProps) {
  const fields = useMemo(() => {
    const onNatureChange = (nature: number) => {
      const form = ref.current?.form;
      // What we buy and what we sell is under different contracts.
      const contractId = form?.getFieldValue('contractId');
      if (contractId && contractId !== NO_CONTRACT) form?.setFieldsValue({ contractId: null });
      // What this side lacks must not stay from the other.
      if (initData?.sellerInfo || initData?.purchaserInfo)
        form?.setFieldsValue({ ...noParty, ...partyOf(initData, nature) });
    };
    return invoiceFields({ contracts, contractObstacle, onNatureChange });
  }, [ref, contracts, contractObstacle, initData]);

  return (
    <FormScrollView>
      <InvoiceStepHeader isTakePicture />
      {children}
      <BorderedFrame style={styles.frame}>
        <SchemaForm ref={ref} formItems={fields} data={initData} enableCard={false} onChange={onChange} />
      </BorderedFrame>
    </FormScrollView>
  );
}

const styles = StyleSheet.create({ frame: { margin: spaces.edge } });
