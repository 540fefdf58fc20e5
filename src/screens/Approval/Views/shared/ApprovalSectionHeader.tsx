import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { primaryColor } from '~/theme/colors';

interface ApprovalSectionHeaderProps {
  icon?: ImageSourcePropType;
  title?: string;
  /** Offers the way to the approval. */
  onPress?: () => void;
}

export const ApprovalSectionHeader = ({ icon, title, onPress }: ApprovalSectionHeaderProps) => (
  <View style={styles.header}>
    {icon ? <Image source={icon} style={styles.icon} /> : null}
    <Text style={styles.title} accessibilityRole="header">
      {title}
    </Text>
    {onPress && (
      <TouchableOpacity style={styles.link} onPress={() => onPress()} accessibilityRole="link">
        <Text style={styles.linkText}>审批详情</Text>
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: 16 },
  icon: { width: 20, height: 20, marginRight: 8 },
  title: { flex: 1, fontSize: 17, fontWeight: '500' },
  link: { minHeight: 44, justifyContent: 'center', paddingLeft: 16 },
  linkText: { fontSize: 15, color: primaryColor },
});
