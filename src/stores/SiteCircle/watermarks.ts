import type { FormFieldSchema } from '~/components/form/types';
import type { LocationDetail } from '~/services/ClockIn/location';

/** What the phone and the service tell about a photo; everything else in a watermark is typed or chosen. */
export const currentKeys = ['currentLocation', 'currentDate', 'currentUser', 'currentWeather'] as const;
export type CurrentKey = (typeof currentKeys)[number];

/** The latest readings, by kind; what couldn't be read is missing. */
export interface CurrentData {
  currentLocation?: LocationDetail & { address?: string | null };
  /** Milliseconds. */
  currentDate?: number;
  currentUser?: { userId?: string; userName?: string };
  currentWeather?: { weather?: string | null; [field: string]: unknown };
}

/** One line of a watermark, which is also the field of the editor's form. */
export interface WatermarkField extends Omit<FormFieldSchema, 'comType'> {
  dataKey: string;
  label: string;
  /** A `CurrentKey`, "selectSinglePerson", or anything else for text. */
  comType: string;
  placeholder?: string;
  /** Of an object value, the member that is shown. */
  nameKey?: string;
  /** A row of its own in the chooser's preview. */
  isInfo?: boolean;
  /** Named in the line under the preview's rows. */
  isIntro?: boolean;
}

export type WatermarkValues = Record<string, unknown>;

/** The layout of a watermark with what it shows. */
export interface WatermarkTemplate {
  /** Tells templates apart. */
  name: string;
  title: string;
  parentName: string;
  /** "failed", "attendance", "engineering", "warning", "inspection" or "record"; any other is plain. */
  type: string;
  /** False for one that is used as it is. */
  edit?: boolean;
  formItem: readonly WatermarkField[];
  data?: WatermarkValues;
  /** The `dataKey`s of the fields that are shown. */
  checkedList?: readonly string[];
}

const isCurrent = (comType: string): comType is CurrentKey => currentKeys.includes(comType as CurrentKey);

/** Lays the readings over the template's own values. */
export function withReadings<Template extends Partial<WatermarkTemplate>>(template: Template, current: CurrentData) {
  const data: WatermarkValues = { ...template.data };
  for (const { comType, dataKey } of template.formItem ?? []) {
    if (isCurrent(comType) && current[comType] !== undefined) data[dataKey] = current[comType];
  }
  return { ...template, data };
}

/** The template as it is kept on the device: where and when it was last used is no news for the next photo. */
export function withoutReadings(template: WatermarkTemplate): WatermarkTemplate {
  const read = template.formItem.filter(({ comType }) => isCurrent(comType)).map(({ dataKey }) => dataKey);
  const data = Object.entries(template.data ?? {}).filter(([dataKey]) => !read.includes(dataKey));
  return { ...template, data: Object.fromEntries(data) };
}

const field = (dataKey: string, comType: string, label: string, more: Partial<WatermarkField> = {}): WatermarkField => {
  const { placeholder = '请输入', ...rest } = more;
  return { dataKey, comType, label, placeholder, comConfig: { dataKey, comType, placeholder }, isInfo: true, ...rest };
};

const time = field('time', 'currentDate', '拍摄时间', { placeholder: '自动获取时间' });
const place = field('location', 'currentLocation', '拍摄地点', { placeholder: '自动获取地点', nameKey: 'address' });
const weather = field('weather', 'currentWeather', '天气', { placeholder: '自动获取天气', nameKey: 'weather' });
const taker = field('user', 'currentUser', '拍摄人', { placeholder: '自动获取姓名', nameKey: 'userName' });
const person = (label: string) =>
  field('person', 'selectSinglePerson', label, { placeholder: `请选择${label}`, nameKey: 'userName' });
const text = (dataKey: string, label: string, more?: Partial<WatermarkField>) =>
  field(dataKey, 'text', label, { placeholder: `请输入${label}`, ...more });
const intro = { isInfo: false, isIntro: true };

/** Everything is shown at first but the fields named. */
const template = (
  parentName: string,
  type: string,
  title: string,
  formItem: readonly WatermarkField[],
  { hidden = [], ...more }: Partial<WatermarkTemplate> & { hidden?: readonly string[] } = {},
): WatermarkTemplate => ({
  name: `${parentName}-${title}`,
  title,
  parentName,
  type,
  formItem,
  data: {},
  checkedList: formItem.map(({ dataKey }) => dataKey).filter((dataKey) => !hidden.includes(dataKey)),
  ...more,
});

const part = text('part', '施工部位');
const remark = text('remark', '备注', intro);
const optional = { hidden: ['remark'] };

/** The watermarks by category; the first one is used until another is chosen. */
export const WatermarkCategoryTable: readonly { title: string; children: readonly WatermarkTemplate[] }[] = [
  {
    title: '工程',
    children: [
      template(
        '工程',
        'engineering',
        '工程记录',
        [text('content', '施工内容'), part, time, place, weather, taker, remark],
        {
          hidden: ['content', 'part', 'remark'],
        },
      ),
      template(
        '工程',
        'record',
        '施工日志',
        [text('content', '工作内容'), part, time, weather, place, taker, remark],
        optional,
      ),
      template('工程', 'plain', '现场拍照', [time, place, remark], optional),
    ],
  },
  {
    title: '安全质量',
    children: [
      template('安全质量', 'warning', '安全隐患', [
        text('problem', '隐患描述', { required: true }),
        part,
        person('整改人'),
        time,
        place,
        taker,
      ]),
      template(
        '安全质量',
        'inspection',
        '质量巡检',
        [text('content', '巡检内容'), part, time, place, taker, remark],
        optional,
      ),
      template('安全质量', 'failed', '不合格', [time, place], { edit: false }),
    ],
  },
  {
    title: '考勤',
    children: [
      template('考勤', 'attendance', '上班打卡', [taker, { ...time, isInfo: false }, place, weather, remark], optional),
    ],
  },
];
