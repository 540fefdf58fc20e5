import { type StyleProp, View, type ViewStyle } from 'react-native';
import { IconChoices } from '~/components/form/fields/IconChoices';
import { useFollowing } from '~/components/hooks/useFollowing';
import type { MaterialRow } from '~/services/Material/material';

interface YesNoSwitchProps {
  record: MaterialRow;
  /** Hears 1 for yes and 0 for no. */
  onChange?: (value: number) => void;
  itemStyle?: StyleProp<ViewStyle>;
}

/** Whether a material that is handed out has to come back. */
export function YesNoSwitch({ record, onChange, itemStyle }: YesNoSwitchProps) {
  const [value, setValue] = useFollowing(record.isReturn, (isReturn) => (Number(isReturn) === 1 ? 1 : 0));
  const pick = (picked: number) => {
    setValue(picked as 0 | 1);
    onChange?.(picked);
  };
  return (
    <View style={itemStyle}>
      <IconChoices options={yesNo} value={value} onPick={pick} />
    </View>
  );
}

export const yesNo = [
  { label: '是', value: 1 },
  { label: '否', value: 0 },
];
