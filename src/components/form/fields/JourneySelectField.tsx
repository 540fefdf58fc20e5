import { useEffect } from 'react';
import { FieldRow } from '../FieldRow';
import type { FieldComponentProps } from '../types';
import { ChoiceTags } from './ChoiceTags';

const journeys = ['单程', '往返'];

/** One way or return. */
export default function JourneySelectField({ value, onChange, label, required, errors }: FieldComponentProps<string>) {
  // The first is marked from the start, so it is the answer from the start.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever there is no answer
  useEffect(() => {
    if (!value) onChange?.(journeys[0]);
  }, [value]);

  return (
    <FieldRow label={label} required={required} errors={errors}>
      <ChoiceTags labels={journeys} chosen={value || journeys[0]} onPick={(journey) => onChange?.(journey)} />
    </FieldRow>
  );
}
