import type { ComponentType } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { normalColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

export const SheetCompanyTitle = ({ name }: { name?: string }) => <Text style={styles.company}>{name}</Text>;

export interface SheetAction {
  icon: ComponentType<{ size?: number; color?: string }>;
  title: string;
  onClick: () => void;
}

export const SheetActionBar = ({ buttonList }: { buttonList: readonly SheetAction[] }) => (
  <View style={styles.bar}>
    {buttonList.map(({ icon: Icon, title, onClick }) => (
      <TouchableOpacity key={title} style={styles.action} onPress={onClick} accessibilityRole="button">
        <Icon size={20} color={normalColor} />
        <Text style={styles.actionTitle}>{title}</Text>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  company: { paddingBottom: spaces.edge, textAlign: 'center', fontSize: fontSizes.title, fontWeight: '500' },
  bar: { flexDirection: 'row' },
  action: { flex: 1, alignItems: 'center', gap: spaces.xs, paddingBottom: spaces.edge, paddingTop: spaces.xs },
  actionTitle: { fontSize: fontSizes.note, fontWeight: 'bold' },
});
