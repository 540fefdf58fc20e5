import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { whiteColor } from '~/theme/colors';
import { FormItem } from './FormItem';
import type { FormObject } from './FormObject';
import { toPath, valueAt } from './names';
import { FieldTypeRegistry } from './registry';
import type { SchemaFormProps } from './SchemaForm';
import { type Associations, type FormCardGroup, getFormData, getFormKey, isHidden, SuiteType } from './schema';
import type { FormFieldSchema } from './types';
import UnavailableField from './UnavailableField';

interface Surroundings {
  form: FormObject;
  settings: SchemaFormProps;
  associations: Associations;
  /** The suite that holds them. */
  suite?: { key: string; hidden: boolean; children: readonly FormFieldSchema[] };
}

interface FormGroupsProps extends Surroundings {
  groups: FormCardGroup[] | null | undefined;
}

/** The cards of a form, or of a suite in it. */
export function FormGroups({ groups, ...around }: FormGroupsProps) {
  const { cardStyle, getCardStyle, nonCardStyle, noMargin } = around.settings;
  const cardKeys = getKeys(groups?.map(({ children }) => children[0]));
  return groups?.map(({ hasBg, children }, index) => (
    <View
      key={cardKeys[index]}
      style={[
        hasBg ? (cardStyle ?? [styles.card, !index && !around.suite && styles.firstCard]) : nonCardStyle,
        getCardStyle?.(index, around.suite?.key),
        noMargin && styles.noMargin,
      ]}
    >
      {getKeys(children).map((key, i) => (
        <Item key={key} schema={children[i]} {...around} />
      ))}
    </View>
  ));
}

/** The names, told apart: details can show one value in two rows. */
function getKeys(schemas: readonly FormFieldSchema[] = []) {
  const names = schemas.map((schema) => getFormKey(schema));
  return names.map((name, i) => (names.indexOf(name) < i ? `${name}#${i}` : name));
}

function Item({ schema, ...around }: Surroundings & { schema: FormFieldSchema }) {
  const { form, settings, associations, suite } = around;
  const { approvalStore, data, formItems, checkSuiteCom, getComponent, showError } = settings;
  const key = getFormKey(schema, suite?.key);

  const readSource = (source: string) => {
    const isInSuite = suite?.children.some((one) => one && getFormKey(one) === source);
    return form.getFieldValue(isInSuite ? `${suite?.key}.${source}` : source);
  };
  const isUnchosen = useSyncExternalStore(form.subscribe, () => isHidden(associations, schema.id, readSource));
  const hidden = isUnchosen || Boolean(suite?.hidden);

  const isSuite = schema.comType === SuiteType;
  const { children } = schema;
  if (isSuite && children?.length && !checkSuiteCom?.(schema)) {
    return (
      <View style={hidden && styles.hidden}>
        <FormGroups {...around} groups={getFormData(children, true)} suite={{ key, hidden, children }} />
      </View>
    );
  }
  if (isSuite && !schema.component && !getComponent && !Object.hasOwn(FieldTypeRegistry, schema.type ?? '')) {
    return <UnavailableField label={schema.label} />;
  }
  return (
    <FormItem
      data={schema}
      hidden={hidden}
      parentKey={suite?.key}
      form={form}
      showError={showError}
      formItems={formItems ?? undefined}
      initialValue={valueAt(approvalStore ? approvalStore.inputData : data, toPath(key))}
      getComponent={getComponent}
      hideDecorator={isSuite}
    />
  );
}

const styles = StyleSheet.create({
  card: { marginVertical: 5, paddingHorizontal: 10, backgroundColor: whiteColor },
  firstCard: { marginTop: 10 },
  noMargin: { marginVertical: 0, marginTop: 0, paddingHorizontal: 0 },
  hidden: { display: 'none' },
});
