import { type NativeSyntheticEvent, requireNativeComponent, type ViewProps } from 'react-native';

export interface NativeDateWheelProps extends ViewProps {
  /** 1 half day, 3 year and month, 4 year, month and day; without a type hour and minute. */
  typeInfo: { unitType?: number; show: true };
  /** The text at which the wheel opens. */
  defaultValue?: string;
  /** The half day at which the wheel opens. */
  defaultSelect?: string;
  getData?: number;
  /** Told what the wheel came to stand at. */
  onSelectValue?: (event: NativeSyntheticEvent<{ time?: string }>) => void;
}

/** The date wheel of the Android host. */
export const NativeDateWheel = requireNativeComponent<NativeDateWheelProps>('NativeDateWheel');
