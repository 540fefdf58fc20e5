import { StyleSheet } from 'react-native';
import type { FormRowProps } from '~/components/form/FormRow';
import { FormRow } from '~/components/form/FormRow';
import { Text } from '~/components/text/Text';

/** A long text under its label, in full. */
export default function BlockTextRow({ value, ...row }: Omit<FormRowProps, 'children'>) {
  return (
    <FormRow {...row} inline={false}>
      <Text style={styles.text}>{value || '-'}</Text>
    </FormRow>
  );
}

const styles = StyleSheet.create({ text: { flex: 1, marginTop: 10, fontSize: 16 } });
