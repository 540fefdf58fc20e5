import { useEffect, useMemo, useRef, useSyncExternalStore } from 'react';
import { View } from 'react-native';
import { Toast } from '~/utils/feedback';
import { FormFieldItem, type FormFieldItemProps } from './FormFieldItem';
import { getEffects } from './relations';
import { getFormKey } from './schema';
import type { FieldRelationConfig, FormValues } from './types';

interface RelatedFormItemProps extends FormFieldItemProps {
  relations?: readonly string[] | null;
  relationConfig?: FieldRelationConfig | null;
}

/** A field that depends on others. */
export function RelatedFormItem({ relations, relationConfig, ...item }: RelatedFormItemProps) {
  const { data, form, parentKey, hidden } = item;
  const name = getFormKey(data, parentKey);
  const read = () => form.getFieldsValue(relations ?? []);
  const text = useSyncExternalStore(form.subscribe, () => JSON.stringify(read()));

  const before = useRef<{ text?: string; values: FormValues }>({ values: {} });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sources count as changed when their text is another
  const { values, effects } = useMemo(() => {
    const values = read();
    return {
      values,
      effects: getEffects((relations && relationConfig) || {}, values, before.current.values),
    };
  }, [text, relations, relationConfig]);

  useEffect(() => {
    // The same fields in another list are no change of a source: what was typed since stays.
    if (before.current.text === text) return;
    before.current = { text, values };
    if (form.isSetWith(name, relations ?? [])) return;
    if (effects.isReset) form.resetFields([name]);
    if (effects.taken) form.setFieldsValue({ [name]: effects.taken.value });
  }, [text, values, effects, relations, form, name]);

  const { touchMessage } = effects;
  const isBlocked = touchMessage !== undefined;
  return (
    <View
      pointerEvents={isBlocked ? 'box-only' : 'auto'}
      onStartShouldSetResponder={() => isBlocked}
      onResponderRelease={() => Toast.show(touchMessage ?? '')}
    >
      <FormFieldItem
        {...item}
        relationProps={isBlocked ? undefined : effects.props}
        hidden={hidden || (!isBlocked && effects.isHidden)}
      />
    </View>
  );
}
