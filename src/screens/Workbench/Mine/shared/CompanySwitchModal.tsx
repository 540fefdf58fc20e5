import type { ReactElement } from 'react';
import { FlatList, Image, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import tick from '~/assets/home/ic_cell_select.png';
import { DialogLayer } from '~/components/dialogs/DialogLayer';
import { Text } from '~/components/text/Text';
import { UnreadBadge } from '~/components/text/UnreadBadge';
import type { CompanyOption } from '~/services/Workbench/home';
import { dividerColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { isSameId } from '~/utils/ids';

interface CompanySwitchModalProps {
  modalVisible: boolean;
  value: readonly CompanyOption[];
  /** Of the current company. */
  id?: string;
  onClose: () => void;
  onSelect: (company: CompanyOption) => void;
  /** Stands below the companies, while they load or when they failed to. */
  footer?: ReactElement;
}

/** The person's companies, dropping from the top of the screen. */
export function CompanySwitchModal({ modalVisible, value, id, onClose, onSelect, footer }: CompanySwitchModalProps) {
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const isCurrent = (company: CompanyOption) => isSameId(company.id, id);
  return (
    <DialogLayer
      visible={modalVisible}
      animationType="fade"
      onPressBackdrop={onClose}
      onRequestClose={onClose}
      style={styles.layer}
    >
      <View style={[styles.panel, { paddingTop: top }]}>
        <Text style={styles.heading}>{value.length ? `公司切换(${value.length})` : '公司切换'}</Text>
        <FlatList
          style={{ minHeight: height / 4, maxHeight: height / 2 }}
          data={value}
          keyExtractor={(company) => company.id}
          ListFooterComponent={footer}
          renderItem={({ item }) => (
            <TouchableOpacity
              style={styles.row}
              onPress={() => onSelect(item)}
              accessibilityRole="button"
              accessibilityState={{ selected: isCurrent(item) }}
            >
              <Text style={[styles.name, isCurrent(item) && styles.current]} numberOfLines={2}>
                {item.name}
              </Text>
              {isCurrent(item) ? <Image source={tick} style={styles.tick} /> : <UnreadBadge count={item.badgeNumber} />}
            </TouchableOpacity>
          )}
        />
      </View>
    </DialogLayer>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-start' },
  panel: { alignSelf: 'stretch', borderBottomLeftRadius: 12, borderBottomRightRadius: 12, backgroundColor: whiteColor },
  heading: { padding: 16, fontSize: 17, fontWeight: 'bold' },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: dividerColor,
  },
  name: { flex: 1, fontSize: 16, color: normalColor },
  current: { color: primaryColor },
  tick: { width: 20, height: 20 },
});
