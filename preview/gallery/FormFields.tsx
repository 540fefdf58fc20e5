import { useEffect, useRef } from 'react';
import { FieldTypeRegistry } from '../../src/components/form/registry';
import { SchemaForm, type SchemaFormHandle } from '../../src/components/form/SchemaForm';
import type { FormFieldSchema } from '../../src/components/form/types';
import type { ScreenProps } from '../../src/theme/headers';
import { Demo, DemoPage } from './Demo';
import { formSamples } from './formSamples';

/** Every field type that the registry knows, or the one named by `type`. */
export default function FormFields({ route }: Partial<ScreenProps>) {
  const types = Object.keys(FieldTypeRegistry).filter((type) => (route?.params?.type ?? type) === type);
  return (
    <DemoPage>
      {types.map((type) => (
        <Demo key={type} title={`${type}　空、已填${formSamples[type]?.readOnly ? '、只读' : ''}、有误`}>
          <States type={type} />
        </Demo>
      ))}
    </DemoPage>
  );
}

function States({ type }: { type: string }) {
  const form = useRef<SchemaFormHandle>(null);
  const { value, readOnly, comConfig, ...sample } = formSamples[type] ?? { label: type };
  const state = (dataKey: string, more?: FormFieldSchema): FormFieldSchema => ({
    ...sample,
    type,
    dataKey,
    ...more,
    comConfig: { noBorder: false, isSpace: false, ...comConfig, ...more?.comConfig },
  });

  useEffect(() => {
    // Fields that hold fields have to be there first.
    const timer = setTimeout(() => form.current?.form.validateFields().catch(() => {}), 1500);
    return () => clearTimeout(timer);
  }, []);

  return (
    <SchemaForm
      ref={form}
      showError
      enableCard={false}
      data={{ filled: value, readOnly: value }}
      formItems={[
        state('empty'),
        state('filled'),
        ...(readOnly ? [state('readOnly', { comConfig: readOnly })] : []),
        state('wrong', { required: true }),
      ]}
    />
  );
}
