import { FieldTypeRegistry } from '~/components/form/registry';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { getBizCompsRenderFunc } from '~/screens/Approval/Views/shared/businessViews';

export const isOneField = ({ type }: FormFieldSchema) => Object.hasOwn(FieldTypeRegistry, type ?? '');

const isRecordOnly = (field: FormFieldSchema) => !isOneField(field) && Boolean(getBizCompsRenderFunc(field.type));

/**
 * An approval that is started again may carry a record that no field can edit, such as a contact sheet.
 * It is shown as the approval showed it, and goes out as it came, with its project.
 */
export function splitCarried(template: readonly FormFieldSchema[], inputData: FormValues | null | undefined) {
  const carried = inputData ? template.filter(isRecordOnly) : [];
  const keys = carried.length ? ['project', 'projectId', 'projectName', ...carried.map(({ type }) => type ?? '')] : [];
  return {
    formItems: template.filter((field) => !carried.includes(field)),
    carried,
    carriedValues: Object.fromEntries(keys.map((key) => [key, inputData?.[key]])),
  };
}
