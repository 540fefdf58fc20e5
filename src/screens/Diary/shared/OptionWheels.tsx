import { useState } from 'react';
import { type NativeSyntheticEvent, requireNativeComponent, StyleSheet, type ViewProps } from 'react-native';
import { WheelColumns } from '~/components/pickers/WheelColumns';
import { hasHostView } from '~/native/host';
import { isAndroid } from '~/native/platform';

interface WheelPickerViewProps extends ViewProps {
  params: {
    /** How many wheels. */
    type: number;
    options1: readonly string[];
    options2: readonly string[];
    /** What the wheels open at, joined by ～. */
    defaultValue: string;
  };
  onSelectValue: (event: NativeSyntheticEvent<{ value?: string | null }>) => void;
}

/** The wheels of the Android host. */
export const WheelPickerView = requireNativeComponent<WheelPickerViewProps>('WheelPickerView');

interface OptionWheelsProps {
  options: readonly string[];
  /** What each wheel stands at: one or two, over the same options. */
  value: readonly string[];
  onChange: (value: string[]) => void;
}

export const OptionWheels = (props: OptionWheelsProps) =>
  isAndroid() && hasHostView('WheelPickerView') ? <HostWheels {...props} /> : <OwnWheels {...props} />;

const OwnWheels = ({ options, value, onChange }: OptionWheelsProps) => (
  <WheelColumns
    data={value.map(() => options.map((option) => ({ label: option, value: option })))}
    value={value}
    onChange={onChange}
  />
);

function HostWheels({ options, value, onChange }: OptionWheelsProps) {
  // From there on they are moved by hand alone.
  const [defaultValue] = useState(value.join('～'));
  return (
    <WheelPickerView
      style={styles.wheels}
      params={{ type: value.length, options1: options, options2: value.length > 1 ? options : [], defaultValue }}
      onSelectValue={({ nativeEvent }) => {
        const chosen = nativeEvent.value?.split('～') ?? [];
        if (chosen.length === value.length && chosen.every((one) => options.includes(one))) onChange(chosen);
      }}
    />
  );
}

const styles = StyleSheet.create({ wheels: { width: '100%', height: 150 } });
