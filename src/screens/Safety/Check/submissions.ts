import FormPersonField from '~/components/form/business/FormPersonField';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { addressesOf } from '~/screens/Safety/shared/pictures';
import type { SafetyCheckTask } from '~/services/Safety/safety';
import { formatDate } from '~/utils/date';

/** One message, whatever is missing. */
const filled = { rules: [{ required: true, message: '请完善信息' }] };

const finding = (label: string, imageSize: number, isRequired: boolean): FormFieldSchema[] => [
  {
    id: 'remark',
    label,
    type: 'textarea',
    comConfig: { placeholder: '请输入检查内容', required: isRequired },
    config: isRequired ? filled : undefined,
  },
  {
    id: 'urls',
    label: '上传照片',
    type: 'pictureUpload',
    comConfig: { imageSize, required: isRequired },
    config: isRequired ? filled : undefined,
  },
];

const handingOver = (projectId: string | undefined): FormFieldSchema[] => [
  {
    id: 'rectifyTime',
    label: '整改时间',
    type: 'selectDate',
    comConfig: { placeholder: '请选择', required: true },
    config: filled,
  },
  {
    id: 'rectifyUserInfo',
    label: '整改人',
    component: FormPersonField,
    comConfig: { placeholder: '请选择', required: true, projectId },
    config: filled,
  },
];

export const qualifiedFields = () => finding('检查说明', 90, false);
export const unqualifiedFields = (projectId?: string) => [...finding('检查说明', 90, true), ...handingOver(projectId)];
export const otherProblemFields = (projectId?: string) => [...finding('问题描述', 76, true), ...handingOver(projectId)];

/** Who had to put it right before, and by when. */
export const earlierRectifier = (task: SafetyCheckTask) => ({
  rectifyTime: formatDate(task.rectifyTime) || undefined,
  rectifyUserInfo: task.rectifyUserId
    ? { userId: task.rectifyUserId, userName: task.rectifyUserName, phone: task.rectifyPhone }
    : undefined,
});

const taskOf = ({ id, type, status }: SafetyCheckTask) => ({ recordItemId: id, type, itemState: status });

function buildResult(values: FormValues) {
  const urls = addressesOf(values.urls);
  return { remark: (values.remark as string) || undefined, urls: urls.length ? urls : undefined };
}

export const buildProblem = ({ rectifyTime, rectifyUserInfo, ...values }: FormValues) => ({
  ...buildResult(values),
  rectifyTime: rectifyTime as string,
  rectifyUserId: rectifyUserInfo?.userId as string,
  rectifyUserName: rectifyUserInfo?.userName as string,
  rectifyPhone: rectifyUserInfo?.phone as string | undefined,
});

export const buildQualified = (task: SafetyCheckTask, values: FormValues) => ({
  ...taskOf(task),
  ...buildResult(values),
});
export const buildUnqualified = (task: SafetyCheckTask, values: FormValues) => ({
  ...taskOf(task),
  ...buildProblem(values),
});
