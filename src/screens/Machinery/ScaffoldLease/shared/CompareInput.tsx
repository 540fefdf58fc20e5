import { CompareNumberInput, type CompareNumberInputProps } from '~/screens/Material/shared/CompareNumberInput';

/** A number that says under it how far it is from other figures of its row. */
export const CompareInput = ({ value, compareList, style, ...input }: CompareNumberInputProps) => (
  <CompareNumberInput
    {...input}
    value={value || ''}
    compareList={compareList?.map((item) => (item.showTotalNum ? item : { ...item, title: `比${item.title}` }))}
    style={[{ minHeight: 60 }, style]}
  />
);
