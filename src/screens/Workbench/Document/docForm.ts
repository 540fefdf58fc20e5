import type { FormFieldSchema, FormValues } from '~/components/form/types';
import type { DocAddBody } from '~/services/Workbench/document';
import { getToday } from '~/utils/date';
import { CirculateField, type CirculateInfo, DESIGNATED, DocTypeField, EVERYBODY, SwitchField } from './fields';

export function docFields(isReceived: boolean, types: readonly string[] | undefined): FormFieldSchema[] {
  const word = isReceived ? '收文' : '发文';
  const input = (dataKey: string, label: string, required = true) => ({
    dataKey,
    label,
    required,
    type: 'singleInput',
    comConfig: { placeholder: '请输入' },
  });
  const parties = [input('sender', '发文方'), input('receiver', '收文方')];
  return [
    input('theme', `${word}主题`),
    input('number', `${word}编号`, false),
    ...(isReceived ? parties : parties.reverse()),
    {
      dataKey: 'type',
      label: `${word}类型`,
      required: true,
      component: DocTypeField,
      comConfig: { placeholder: '请选择', list: types },
    },
    {
      dataKey: 'time',
      label: `${word}时间`,
      required: true,
      type: 'selectDate',
      comConfig: { placeholder: '请选择', minDate: getToday() },
    },
    { dataKey: 'content', label: `${word}内容`, type: 'textarea', comConfig: { placeholder: `请输入${word}内容` } },
    { dataKey: 'accessories', label: '附件上传', type: 'fileUpload' },
    ...(isReceived ? [] : [{ dataKey: 'receipt', label: '回执', type: 'fileUpload' }]),
    { dataKey: 'circulateInfo', label: '传阅人员', component: CirculateField },
    { dataKey: 'readOrNot', label: '查看已阅', component: SwitchField },
  ];
}

export const newDoc = { readOrNot: true, circulateInfo: { circulatePersonSelected: EVERYBODY } };

/** What was left unfilled is left out, and so are people who were picked before 全部 was chosen. */
export function docBody({ circulateInfo, readOrNot, ...values }: FormValues): DocAddBody {
  const { circulatePersonSelected, circulatePerson } = circulateInfo as CirculateInfo;
  return {
    ...Object.fromEntries(Object.entries(values).filter(([, value]) => value?.length)),
    circulatePersonSelected,
    circulatePerson: circulatePersonSelected === DESIGNATED ? circulatePerson : undefined,
    readOrNot: readOrNot ? 1 : 0,
  };
}
