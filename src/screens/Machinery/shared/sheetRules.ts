import type {
  Figure,
  MachineRegisterSheet,
  PickedMachine,
  Workload,
  WorkSchedule,
} from '~/services/Machinery/machinery';
import { decimal, sumOf } from '~/utils/amounts';
import { ungrouped } from '~/utils/number';

export const affectingTypes = [
  { label: '开关机时间', id: 1 },
  { label: '台班', id: 5 },
  { label: '里程数', id: 7 },
  { label: '进出场次数', id: 6 },
  { label: '其他', id: 8 },
];

export const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

export const workloadOf = (sheet: MachineRegisterSheet): Workload => sheet.mechanicalWorkloads?.[0] ?? {};

export const withWorkload = (sheet: MachineRegisterSheet, fields: Workload): MachineRegisterSheet => ({
  mechanicalWorkloads: [{ ...workloadOf(sheet), ...fields }],
});

/** No way of registering counts days or months. */
const NOT_COUNTED = 0;
const pricedBy: [words: RegExp, mode: number][] = [
  [/时/, 1],
  [/班/, 5],
  [/公里|千米|km/i, 7],
  [/次|趟/, 6],
  [/天|日|周|旬|月|季|年/, NOT_COUNTED],
];
/** Of a contract's periods these are counted. */
const countedPeriods: Record<number, number> = { 1: 1, 5: 5, 6: 6 };

/** Which way of registering a machine's price is for; nothing where neither its unit nor its period tells. */
function priceTypeOf({ unit, periodType }: PickedMachine) {
  const byUnit = pricedBy.find(([words]) => words.test(unit ?? ''))?.[1];
  return byUnit ?? (periodType ? (countedPeriods[periodType] ?? NOT_COUNTED) : undefined);
}

/** Two hours of a machine that costs 900 a shift don't come to 1800. */
function isPriced({ priceType, unit, periodType, schedules, totalPrice, unitPriceTax }: Workload) {
  if (!isGiven(unitPriceTax)) return false;
  const type = isGiven(priceType) ? Number(priceType) : priceTypeOf({ unit });
  // A saved sheet tells by its total.
  return type === undefined ? !schedules?.length || isGiven(totalPrice) : type === periodType;
}

/** The rows with what they come to, for the workload as it was. */
export function withSchedules(schedules: readonly WorkSchedule[], workload: Workload): Workload {
  // Rounded one by one, three times twenty minutes are no hour.
  const minutes = sumOf(schedules, ({ start, end }) => minutesBetween(start, end));
  const others = sumOf(
    schedules.filter(({ start, end }) => !start || !end),
    'workingHours',
  );
  const workingHours = decimal(minutes).div(60).plus(others).round(2).toNumber();
  const totalPrice = isPriced(workload)
    ? decimal(workingHours).times(decimal(workload.unitPriceTax)).round(2).toNumber()
    : undefined;
  return { schedules, workingHours, totalPrice };
}

export function withMachine(workload: Workload, machine: PickedMachine): Workload {
  const { materialName, category, specification, unit, unitPriceTax, supplierMaterial } = machine;
  const periodType = machine.periodType === 5 ? 5 : workload.periodType;
  const schedules = periodType === workload.periodType ? (workload.schedules ?? []) : [];
  const chosen = { materialName, category, specification, unit, unitPriceTax, supplierMaterial, periodType };
  const priced = { ...chosen, priceType: priceTypeOf(machine) };
  return { ...priced, ...withSchedules(schedules, priced) };
}

/** A stop before the start lies in the next day. */
function minutesBetween(start?: string | null, end?: string | null) {
  if (!start || !end) return 0;
  const [from, to] = [start, end].map((time) => {
    const [, hour = 0, minute = 0] = /(\d+):(\d+)/.exec(time) ?? [];
    return Number(hour) * 60 + Number(minute);
  });
  return (to - from + 1440) % 1440;
}

export const hoursBetween = (start?: string | null, end?: string | null) =>
  Math.round((minutesBetween(start, end) / 60) * 100) / 100;

/** The number that a text begins with: "1,200元" is 1200. */
export function leadingNumber(figure: Figure, otherwise: number) {
  const number = Number.parseFloat(String(ungrouped(figure)));
  return Number.isFinite(number) ? number : otherwise;
}
