import dayjs from 'dayjs';
import type { TodoRecord } from '~/services/Workbench/todo';
import { getRootStore } from '~/stores/RootStore';
import { Toast } from '~/utils/feedback';

export function openTodo({ scheme }: TodoRecord) {
  if (!scheme) return Toast.show('请在Vorrim电脑端进行处理');
  const { homeStore, redirect } = getRootStore();
  // Not every record tells that its to-do has been handled.
  homeStore.setRefresh(true);
  redirect(scheme);
}

/** Calendar days from a date to today; one that can't be read counts as today. */
export function daysSince(date: string | null | undefined) {
  const [year, month, day] = date?.match(/\d+/g)?.map(Number) ?? [];
  if (!day) return 0;
  return dayjs()
    .startOf('day')
    .diff(dayjs(new Date(year, month - 1, day)), 'day');
}

export function deadlineOf({ endTime }: TodoRecord) {
  const days = daysSince(endTime);
  return { word: days > 0 ? '已超' : '还剩', days: Math.abs(days), isOvertimeStatus: days > 0 };
}

/** Several to-dos can be about one record, so `bId` alone doesn't tell them apart. */
export const todoKey = ({ id, todoId, bId }: TodoRecord, index: number) => String(id ?? todoId ?? `${bId}-${index}`);
