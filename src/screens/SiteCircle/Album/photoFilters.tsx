import { AsyncOptionList } from '~/components/filter/AsyncOptionList';
import type { EditorProps, FieldItem } from '~/components/filter/fields';
import { pickerDate } from '~/components/pickers/picker';
import { type AlbumFilters, getProjectListAuth } from '~/services/SiteCircle/album';
import type { PermittedProject } from '~/services/SiteCircle/countdown';
import { useStores } from '~/stores/useStores';
import { formatDate, getToday } from '~/utils/date';

/** The projects of which the person may see the circle. */
function AlbumProjectOptions({ value, onChange }: EditorProps) {
  const { companyId } = useStores();
  return (
    <AsyncOptionList<PermittedProject, Parameters<typeof getProjectListAuth>[0]>
      api={getProjectListAuth}
      params={{ companyId, code: 'moment' }}
      placeholder="搜索内容"
      value={value}
      onChange={onChange}
    />
  );
}

const showDay = (day: string) => String(formatDate(day, 'YYYY年MM月DD日') ?? '');

export const projectField = (flex: number): FieldItem => ({
  key: 'projectId',
  label: '工程项目',
  comType: 'auto',
  component: AlbumProjectOptions,
  dealValue: (project) => project?.id,
  dealShowValue: ({ name }) => name,
  flex,
});

export const dayField = (flex: number): FieldItem => ({
  key: 'gmtCreate',
  label: '筛选日期',
  dealShowValue: showDay,
  onPress: async (day, setValue) => {
    const today = getToday();
    // Who closes the wheel changes nothing.
    const picked = await pickerDate({ selectedValue: day || today, maxDate: today }).catch(() => undefined);
    if (picked) setValue(picked);
  },
  flex,
});

export const periodField = (flex: number): FieldItem => ({
  key: 'gmtCreate',
  label: '筛选日期',
  comType: 'date',
  type: 'day',
  keys: ['startTime', 'endTime'],
  hasKey: true,
  dealShowValue: (days: readonly string[]) => days.filter(Boolean).map(showDay).join('-'),
  flex,
});

export const personField = (flex: number, projectId?: string): FieldItem => ({
  key: 'userId',
  label: '筛选人员',
  comType: 'organization',
  projectId,
  flex,
});

/** The filters that hold something. */
export function filtersOf({ projectId, userId, gmtCreate, watermarkType }: AlbumFilters): AlbumFilters {
  const isOpen = typeof gmtCreate === 'object' && !gmtCreate?.startTime && !gmtCreate?.endTime;
  const filters = { watermarkType, projectId, userId, gmtCreate: isOpen ? undefined : gmtCreate };
  return Object.fromEntries(Object.entries(filters).filter(([, value]) => value));
}
