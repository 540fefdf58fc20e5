import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { primaryColor, whiteColor } from '~/theme/colors';
import { findLabel, managementTypes } from '~/utils/labels';

/** How a project is managed; `type` 1 marks the company's own entry. */
export function ManagementTypeTag({ status, type }: { status?: number; type?: number }) {
  const isCompany = type === 1;
  return (
    <View style={[styles.tag, isCompany && styles.company]}>
      <Text style={styles.text}>{isCompany ? '公司' : (findLabel(managementTypes, status)?.label ?? '合营')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    width: 44,
    height: 18,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: primaryColor,
  },
  company: { backgroundColor: '#ff7f3c' },
  text: { fontSize: 12, lineHeight: 16, color: whiteColor },
});
