import type { SelectFieldProps } from '~/components/form/fields/SelectField';
import SelectField from '~/components/form/fields/SelectField';
import type { PettyCashReserve } from '~/services/Expense/pettyCash';
import { formatNumber } from '~/utils/number';

interface ReserveSelectFieldProps extends Omit<SelectFieldProps, 'value' | 'onChange' | 'options'> {
  value?: PettyCashReserve | null;
  onChange?: (reserve: PettyCashReserve) => void;
  reserves: readonly PettyCashReserve[];
}

/** The petty cash that an expense is paid from. One chosen earlier stays on offer, also when it isn't listed any more. */
export function ReserveSelectField({ value, onChange, reserves, ...row }: ReserveSelectFieldProps) {
  const offered = value && !reserves.some(({ id }) => id === value.id) ? [value, ...reserves] : reserves;
  return (
    <SelectField
      isLabelCenter
      {...row}
      value={value?.id}
      options={offered.map(({ id, purpose, balance }) => ({
        value: id,
        label: `${purpose ?? '备用金'} 余额: ${formatNumber(balance, undefined, '-')}`,
      }))}
      onChange={(chosen) => {
        const reserve = offered.find(({ id }) => id === chosen);
        if (reserve) onChange?.(reserve);
      }}
    />
  );
}
