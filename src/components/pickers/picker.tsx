import dayjs, { type Dayjs } from 'dayjs';
import {
  dateLabels,
  getDayData,
  getHourData,
  getMinuteData,
  getMonthData,
  labelsDate,
  type PickerOption,
} from '~/utils/calendar';
import { Cancelled } from '~/utils/feedback';
import type { WheelData } from '~/utils/wheel';
import { showLayer } from '../dialogs/overlays';
import { type PickerLook, PickerSheet } from './PickerSheet';

interface PickerHandlers extends PickerLook {
  /** Told what the wheels stood at, after the choice has been answered. */
  onPickerConfirm?: (labels: string[], values: string[]) => void;
  onPickerCancel?: (labels: string[], values: string[]) => void;
}

interface PickerOptions extends PickerHandlers {
  /** Labels for one wheel, a list of them for each wheel, or options that bring the next wheel with them. */
  pickerData: (string | PickerOption)[] | (string | PickerOption)[][];
  /** One for each wheel; without it they open at their first rows. */
  selectedValue?: readonly string[];
}

let closeLast = () => {};

/**
 * Wheels at the foot of the screen: completes with a label for each, and fails when the person cancels.
 * There is one such place, so a choice that was still open is given up without an answer.
 */
export function picker({ pickerData, selectedValue = [], onPickerConfirm, onPickerCancel, ...look }: PickerOptions) {
  closeLast();
  const data = toOptions(pickerData);
  return new Promise<string[]>((resolve, reject) => {
    const close = showLayer(
      () => (
        <PickerSheet
          {...look}
          data={data}
          start={selectedValue}
          onConfirm={(labels, values) => {
            close();
            resolve(labels);
            onPickerConfirm?.(labels, values);
          }}
          onCancel={(labels, values) => {
            close();
            reject(Object.assign(new Cancelled(), { labels }));
            onPickerCancel?.(labels, values);
          }}
        />
      ),
      () => {
        close();
        reject(new Cancelled());
      },
    );
    closeLast = close;
  });
}

const toOption = (label: string | PickerOption) => (typeof label === 'string' ? { label, value: label } : label);
const toOptions = (data: PickerOptions['pickerData']): WheelData =>
  Array.isArray(data[0])
    ? (data as (string | PickerOption)[][]).map((column) => column.map(toOption))
    : (data as (string | PickerOption)[]).map(toOption);

export interface PickerDateOptions extends PickerHandlers {
  /** 2024-05-10 */
  selectedValue?: string;
  /** The first and last day offered; years count before them. */
  minDate?: string | number | Date | Dayjs;
  maxDate?: string | number | Date | Dayjs;
  minYear?: number;
  maxYear?: number;
}

/** Completes with a day, 2024-05-10. */
export async function pickerDate({
  selectedValue,
  minDate,
  maxDate,
  minYear,
  maxYear,
  ...options
}: PickerDateOptions = {}) {
  const labels = await picker({
    ...options,
    pickerData: getDayData(minYear ? `${minYear}-01-01` : minDate, maxYear ? `${maxYear}-12-31` : maxDate),
    selectedValue: selectedValue ? dateLabels(selectedValue) : [],
  });
  return labelsDate(labels);
}

interface PickerMonthOptions extends PickerHandlers {
  /** 2024-05 */
  selectedValue?: string;
  minYear?: number;
  maxYear?: number;
}

/** Completes with a month, 2024-05. */
export async function pickerMonth({
  selectedValue,
  minYear = 2010,
  maxYear = Math.max(2028, dayjs().year() + 1),
  ...options
}: PickerMonthOptions = {}) {
  const labels = await picker({
    ...options,
    pickerData: getMonthData(minYear, maxYear),
    selectedValue: selectedValue ? dateLabels(selectedValue) : [],
  });
  return labelsDate(labels);
}

interface PickerTimeOptions extends PickerHandlers {
  /** 13:30 */
  selectedValue?: string;
  /** The hours offered, in two digits. */
  hours?: string[];
}

/** Completes with a time of day, 13:30. */
export async function pickerTime({ selectedValue, hours, ...options }: PickerTimeOptions) {
  const labels = await picker({
    ...options,
    pickerData: [hours ?? getHourData(), getMinuteData()],
    selectedValue: selectedValue?.split(':'),
  });
  return labels.join(':');
}

interface PickerTypeOptions<T> extends PickerHandlers {
  pickerData: readonly T[];
  /** The label at which the wheel opens. */
  /** A label, or one of the records. */
  selectedValue?: string | T;
}

/** Completes with the record that was picked; of an empty list that is none. */
export async function pickerType<T extends { label: string }>({
  pickerData,
  selectedValue,
  pickerTitleText,
  onPickerConfirm,
  ...options
}: PickerTypeOptions<T>) {
  let row = '';
  await picker({
    ...options,
    pickerTitleText: pickerTitleText || '请选择',
    // Told apart by their rows, for two records can have one label.
    pickerData: pickerData.map(({ label }, i) => ({ label, value: String(i) })),
    selectedValue: [String(pickerData.findIndex((one) => one === selectedValue || one.label === selectedValue))],
    onPickerConfirm: (labels, values) => {
      row = values[0];
      onPickerConfirm?.(labels, values);
    },
  });
  return pickerData[Number(row)] as T | undefined;
}
