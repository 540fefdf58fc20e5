import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { Text } from '~/components/text/Text';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { TailingRecordList } from './TailingRecordList';
import { statuses, TailingStatusFilter, type TransferStatus } from './TailingStatusFilter';

const tabs = [
  { heading: '调拨单', recordTab: 1 },
  { heading: '调拨材料', recordTab: 2 },
] as const;

/** What went to other projects and came from them, by order and by material. */
export default function TailingRecord() {
  const [status, setStatus] = useState<TransferStatus>(statuses[0]);
  const [isChoosing, setChoosing] = useState(false);

  const trigger = () => (
    <TouchableOpacity
      style={styles.trigger}
      onPress={() => setChoosing(!isChoosing)}
      accessibilityRole="button"
      accessibilityLabel={`状态：${status.label}`}
    >
      <Text style={styles.status}>{status.label}</Text>
      <ChevronDown size={16} color={grayTextColor} />
    </TouchableOpacity>
  );

  return (
    <TabView
      renderTabBar={(bar) => <UnderlineTabBar {...bar} itemWidth={100} renderRight={trigger} />}
      pages={tabs.map(({ heading, recordTab }) => ({
        heading,
        content: (isActive) => (
          <View style={styles.page}>
            <TailingRecordList recordTab={recordTab} type={status.type} />
            <TailingStatusFilter
              visible={isChoosing && isActive}
              type={status.type}
              onChange={setStatus}
              onClose={() => setChoosing(false)}
            />
          </View>
        ),
      }))}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  trigger: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: spaces.xs },
  status: { fontSize: fontSizes.body, color: grayTextColor },
});
