import { useState } from 'react';
import { SchemaForm, type SchemaFormHandle, type SchemaFormProps } from '~/components/form/SchemaForm';
import type { FormFieldSchema } from '~/components/form/types';
import { act, openAlone } from './openModule';

/** Shows a form of these fields on a screen of its own; the answer reads it as the screen would. */
export async function openForm(formItems: readonly FormFieldSchema[], props: SchemaFormProps = {}) {
  const ref: { current: SchemaFormHandle | null } = { current: null };
  let change: (props: SchemaFormProps) => void = () => {};
  function Screen() {
    const [changed, setChanged] = useState(props);
    change = setChanged;
    return <SchemaForm ref={ref} formItems={formItems} showError {...changed} />;
  }
  await openAlone(<Screen />);
  const { form, submit } = ref.current as SchemaFormHandle;
  return {
    form,
    /** Gives the form other properties. */
    rerender: (changes: SchemaFormProps) => act(async () => change({ ...props, ...changes })),
    /** The values, or what the form refuses them with. */
    submit: () => act(() => submit().catch((error) => error)),
  };
}
