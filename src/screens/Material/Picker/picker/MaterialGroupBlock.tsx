import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import ClipboardList from 'lucide-react-native/icons/clipboard-list';
import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { grayColor, primaryColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';

interface MaterialGroupBlockProps {
  title: string;
  /** In brackets after the title. */
  count: ReactNode;
  isOpenAtFirst?: boolean;
  children: ReactNode;
}

/** An order or plan that opens to its materials. */
export function MaterialGroupBlock({ title, count, isOpenAtFirst = false, children }: MaterialGroupBlockProps) {
  const [toggled, setToggled] = useState<boolean>();
  const isOpen = toggled ?? isOpenAtFirst;
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <View style={styles.group}>
      <TouchableOpacity
        style={styles.header}
        onPress={() => setToggled(!isOpen)}
        accessibilityRole="button"
        accessibilityState={{ expanded: isOpen }}
      >
        <ClipboardList size={22} color={primaryColor} />
        <Text bolder style={styles.title}>
          {title}
          <Text gray>({count})</Text>
        </Text>
        <Chevron size={20} color={grayColor} />
      </TouchableOpacity>
      {isOpen && children}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { borderBottomWidth: spaces.s, borderBottomColor: '#F1F2F4' },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 64, padding: spaces.edge, gap: spaces.s },
  title: { flex: 1 },
});
