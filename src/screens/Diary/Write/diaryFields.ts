import type { FormFieldSchema } from '~/components/form/types';
import ConstructionPartField from '~/screens/Diary/shared/ConstructionPartField';
import DiaryHeadField from '~/screens/Diary/shared/DiaryHeadField';
import type { DiaryContent, DiaryHeadInfo } from '~/services/Diary/diary';
import DiaryContentField from './DiaryContentField';
import { OtherProblemsField } from './OtherProblemsField';
import { MachineryProblemsTable, WorkerProblemsTable } from './PlanActualField';

interface DiaryOfDay {
  /** Of a diary that is being changed. */
  id?: string;
  projectId?: string;
  projectName?: string;
  date?: string | null;
}

/** Refuses a value with these words unless it passes. */
const mustHave = <Value>(message: string, passes: (value: Value) => unknown) => ({
  validator: async (_: unknown, value: Value) => {
    if (!passes(value)) throw new Error(message);
  },
});

export const diaryFields = ({ id, projectId, projectName, date }: DiaryOfDay): FormFieldSchema[] => {
  const rows = { id, projectId, date };
  return [
    {
      id: 'headInfo',
      component: DiaryHeadField,
      comConfig: { projectId, placeholder: '请选择' },
      config: {
        rules: [
          mustHave('请选择日期', (head?: DiaryHeadInfo) => head?.date),
          mustHave('请选择天气', (head?: DiaryHeadInfo) => head?.weather),
        ],
      },
    },
    {
      id: 'position',
      label: '施工部位',
      component: ConstructionPartField,
      required: true,
      group: true,
      comConfig: { projectId, placeholder: '请选择施工部位' },
    },
    {
      id: 'contentInfo',
      label: '施工内容',
      component: DiaryContentField,
      comConfig: { required: true },
      config: { rules: [mustHave('请输入施工内容', (value?: DiaryContent) => value?.content?.trim())] },
    },
    { id: 'workerProblems', label: '现场人员', component: WorkerProblemsTable, group: true, comConfig: rows },
    { id: 'machineryProblems', label: '现场机械', component: MachineryProblemsTable, comConfig: rows },
    {
      id: 'otherProblems',
      label: '现场问题',
      component: OtherProblemsField,
      group: true,
      comConfig: { projectId, projectName, date, update: Boolean(id) },
    },
  ];
};
