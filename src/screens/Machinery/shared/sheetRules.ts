import type { Figure, MachineRegisterSheet, PickedMachine, Workload, WorkSchedule } from '~/services/machineTeam';
import { decimal, sumOf } from '~/utils/amounts';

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

/** The workload's rows with what they come to. */
export function withSchedules(schedules: readonly WorkSchedule[], unitPriceTax: Figure): Workload {
  const workingHours = sumOf(schedules, 'workingHours');
  const totalPrice = isGiven(unitPriceTax)
    ? decimal(workingHours).times(decimal(unitPriceTax)).round(2).toNumber()
    : undefined;
  return { schedules, workingHours, totalPrice };
}

export function withMachine(workload: Workload, machine: PickedMachine): Workload {
  const { materialName, category, specification, unit, unitPriceTax, supplierMaterial } = machine;
  const periodType = machine.periodType === 5 ? 5 : workload.periodType;
  const schedules = periodType === workload.periodType ? (workload.schedules ?? []) : [];
  return {
    materialName,
    category,
    specification,
    unit,
    unitPriceTax,
    supplierMaterial,
    periodType,
    ...withSchedules(schedules, unitPriceTax),
  };
}

/** A stop before the start lies in the next day. */
export function hoursBetween(start?: string | null, end?: string | null) {
  if (!start || !end) return 0;
  const [from, to] = [start, end].map((time) => {
    const [, hour = 0, minute = 0] = /(\d+):(\d+)/.exec(time) ?? [];
    return Number(hour) * 60 + Number(minute);
  });
  return Math.round((((to - from + 1440) % 1440) / 60) * 100) / 100;
}

/** The number that a text begins with. */
export function leadingNumber(figure: Figure, otherwise: number) {
  const number = Number.parseFloat(String(figure));
  return Number.isFinite(number) ? number : otherwise;
}
