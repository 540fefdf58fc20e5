import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { FieldTypeRegistry } from '~/components/form/registry';
import { SchemaForm, type SchemaFormHandle } from '~/components/form/SchemaForm';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { Demo, DemoPage } from './Demo';
import { formSamples } from './formSamples';

/** Every field type that the registry knows, or the one named by `type`. */
export default function FormFields({ route }: Partial<ScreenProps<'FormGallery'>>) {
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

type State = 'empty' | 'filled' | 'readOnly' | 'wrong';

function States({ type }: { type: string }) {
  const { name, readOnly } = formSamples[type] ?? {};
  const states: State[] = ['empty', 'filled', ...(readOnly ? (['readOnly'] as const) : []), 'wrong'];
  if (!name) return <StatesForm type={type} states={states} />;
  return states.map((state) => <StatesForm key={state} type={type} states={[state]} />);
}

function StatesForm({ type, states }: { type: string; states: readonly State[] }) {
  const form = useRef<SchemaFormHandle>(null);
  const { name, value, readOnly, comConfig, ...sample } = formSamples[type] ?? { label: type };
  const isFilled = (state: State) => state === 'filled' || state === 'readOnly';

  const isWrong = states.includes('wrong');
  useEffect(() => {
    if (!isWrong) return;
    // Fields that hold fields may still be loading: until they are there nothing is wrong.
    let tries = 10;
    const timer = setInterval(() => {
      form.current?.form.validateFields().catch(() => clearInterval(timer));
      tries -= 1;
      if (!tries) clearInterval(timer);
    }, 1500);
    return () => clearInterval(timer);
  }, [isWrong]);

  return (
    <SchemaForm
      ref={form}
      showError
      enableCard={false}
      style={styles.form}
      data={Object.fromEntries(states.map((state) => [name ?? state, isFilled(state) ? value : undefined]))}
      formItems={states.map((state) => ({
        ...sample,
        type,
        dataKey: name ?? state,
        required: state === 'wrong',
        comConfig: { noBorder: false, isSpace: false, ...comConfig, ...(state === 'readOnly' && readOnly) },
      }))}
    />
  );
}

const styles = StyleSheet.create({ form: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', marginBottom: 24 } });
