import FormPersonField from '~/components/form/business/FormPersonField';
import PersonSelectField from '~/components/form/business/PersonSelectField';
import SelectProjectRow from '~/components/form/business/SelectProjectRow';
import type { FormFieldSchema } from '~/components/form/types';
import ConstructionPartField from '~/screens/Diary/shared/ConstructionPartField';
import { problemTypeOptions } from '~/screens/Diary/shared/problemTypes';
import { formatDate } from '~/utils/date';

/** What was found, in words or photos. */
export const findingFields = (label: string): FormFieldSchema[] => [
  {
    id: 'problemDesc',
    label,
    type: 'textarea',
    // Marked only: a photo does as well.
    comConfig: { required: true, placeholder: '请输入', inputStyle: { minHeight: 100 } },
  },
  { id: 'photos', type: 'pictureUpload', comConfig: { imageSize: 76 } },
];

interface ProblemSettings {
  /** Whose places and people are offered; without it neither is asked for. */
  projectId?: string;
  canChooseProject?: boolean;
  needsRectifier?: boolean;
}

export const projectField = (canChoose = true): FormFieldSchema => ({
  id: 'project',
  label: '关联项目',
  component: SelectProjectRow,
  required: true,
  comConfig: { disabled: !canChoose, placeholder: '请选择项目' },
});

/** Where a problem is, who puts it right and by when. */
export const problemFields = ({
  projectId,
  canChooseProject,
  needsRectifier = true,
}: ProblemSettings): FormFieldSchema[] => [
  projectField(Boolean(canChooseProject)),
  ...(projectId
    ? [
        {
          id: 'position',
          label: '施工部位',
          component: ConstructionPartField,
          required: true,
          comConfig: { projectId, placeholder: '请填写施工部位' },
        },
        {
          id: 'rectifierInfo',
          label: '整改人',
          component: FormPersonField,
          required: needsRectifier,
          comConfig: { projectId, placeholder: canChooseProject ? '请选择整改人' : '请选择' },
        },
      ]
    : []),
  {
    id: 'expiryDate',
    label: '整改截止日期',
    type: 'selectDate',
    required: true,
    comConfig: { minDate: formatDate(Date.now()), placeholder: '请选择整改截止日期' },
  },
  {
    id: 'inspectors',
    label: '巡视人',
    component: PersonSelectField,
    required: true,
    comConfig: { projectId, placeholder: '请选择巡视人' },
  },
  {
    id: 'type',
    label: '问题类型',
    type: 'select',
    required: true,
    comConfig: { options: problemTypeOptions, placeholder: '请选择问题类型' },
  },
];
