import dayjs from 'dayjs';
import { PureDetailRow } from '~/components/form/fields/DetailRow';
import SelectField from '~/components/form/fields/SelectField';
import TextareaField from '~/components/form/fields/TextareaField';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { ImageUploader } from '~/components/media/ImageUploader';
import type { ConstructionLogEntry, SiteWeather } from '~/services/Diary/constructionLog';
import { getWeekDay } from '~/utils/calendar';
import DiaryEvaluationField from './DiaryEvaluationField';
import { DiaryEvaluationEnum, weatherOptions, windPowerOptions } from './logOptions';
import TemperatureRangeField, { readTemperatures } from './TemperatureRangeField';

const block = { group: true, comConfig: { labelStyle: { fontWeight: 'bold' }, placeholder: '请输入' } };

export const logFields: readonly FormFieldSchema[] = [
  { id: 'date', label: '日期', component: PureDetailRow, required: true },
  {
    id: 'weather',
    label: '天气',
    component: SelectField,
    required: true,
    comConfig: { options: weatherOptions, placeholder: '请选择' },
  },
  {
    id: 'temperature',
    label: '温度：',
    component: TemperatureRangeField,
    required: true,
    comConfig: { placeholder: '请输入' },
  },
  {
    id: 'windPower',
    label: '风力',
    component: SelectField,
    required: true,
    comConfig: { options: windPowerOptions, placeholder: '请选择' },
  },
  { id: 'recorderName', label: '记录人：', component: PureDetailRow, required: true },
  { id: 'constructionEvaluation', label: '施工评价：', component: DiaryEvaluationField, required: true },
  { id: 'caseRecord', label: '情况记录：', component: TextareaField, ...block },
  { id: 'toSolveProblems', label: '尚待解决问题：', component: TextareaField, ...block },
  { id: 'accessories', label: '上传照片：', component: ImageUploader, ...block },
];

interface LogDay {
  /** Nothing where a log that is changed doesn't say it: today would move it. */
  date?: string;
  weekDay?: string;
}

/** The day that a log is about: its own, else the one that it is opened for. */
export function dayOf(record: ConstructionLogEntry | undefined, date: string | undefined): LogDay {
  const given = record?.date || date;
  if (record && !given) return {};
  const day = dayjs(given).format('YYYY-MM-DD');
  return { date: day, weekDay: record?.weekDay || getWeekDay(day) };
}

/** What the form begins with: the log itself, or today's weather. */
export function startOf(known: ConstructionLogEntry | SiteWeather, day: LogDay, recorderName?: string): FormValues {
  const log: ConstructionLogEntry = { recorderName, ...known };
  const ends = readTemperatures(log.temperature);
  return {
    ...log,
    recorderName: log.recorderName || recorderName,
    temperature: ends.length ? ends.join('~') : log.temperature,
    constructionEvaluation: log.constructionEvaluation ?? DiaryEvaluationEnum.GOOD,
    date: [day.date, day.weekDay].filter(Boolean).join(' '),
  };
}
