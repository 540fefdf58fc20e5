import { useContext } from 'react';
import { SectionCard } from '../../layout/SectionCard';
import { CardFields } from '../CardFields';
import { CardHeader } from '../CardHeader';
import { InitialValues } from '../contexts';
import type { FieldComponentProps } from '../types';

/** A titled block of fields, whose values lie beside those of the fields around it. */
export default function CardField({ label, form, ...rest }: FieldComponentProps) {
  const initialValues = useContext(InitialValues);
  return (
    <SectionCard>
      {label ? <CardHeader title={label} /> : null}
      {form && <CardFields {...rest} form={form} initialValues={initialValues} />}
    </SectionCard>
  );
}
