import CircleMinusIcon from 'lucide-react-native/icons/circle-minus';
import CirclePlusIcon from 'lucide-react-native/icons/circle-plus';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import moreIcon from '~/assets/home/home_more_icon.png';
import { Avatar } from '~/components/media/Avatar';
import { Text } from '~/components/text/Text';
import type { EntranceGroup, EntranceItem } from '~/services/Workbench/workbench';
import { getRootStore } from '~/stores/RootStore';
import { dangerColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';

export const entryName = ({ showName, name }: EntranceItem) => showName || name || '';
export const entryKey = (entry: EntranceItem) => entry.resId ?? entryName(entry);
export const groupTitle = ({ label, name }: EntranceGroup) => label ?? name ?? '';
export const groupEntries = ({ list, children }: EntranceGroup) => list ?? children ?? [];
export const isAmong = (entries: readonly EntranceItem[], { resId }: EntranceItem) =>
  entries.some((one) => one.resId === resId);

export function openEntry({ close, scheme }: EntranceItem) {
  if (String(close) === 'true') Toast.show('无权限,请联系管理员');
  else if (scheme) getRootStore().redirect(scheme);
}

export const EntryIcon = ({ entry: { local, icon }, size }: { entry: EntranceItem; size: number }) => (
  <Avatar
    src={icon}
    source={local ? moreIcon : undefined}
    style={{ width: size, height: size, borderRadius: size / 5 }}
  />
);

interface EntryTileProps {
  entry: EntranceItem;
  size?: number;
  bold?: boolean;
  /** Lies on the icon's upper right corner. */
  mark?: ReactNode;
}

/** A function's icon above its name. */
export const EntryTile = ({ entry, size = 44, bold, mark }: EntryTileProps) => (
  <View style={styles.tile}>
    <View>
      <EntryIcon entry={entry} size={size} />
      {mark ? <View style={styles.mark}>{mark}</View> : null}
    </View>
    <Text style={[styles.name, size < 44 && styles.small, bold && styles.bold]} numberOfLines={2}>
      {entryName(entry)}
    </Text>
  </View>
);

export const AddMark = () => <CirclePlusIcon size={20} color={whiteColor} fill={primaryColor} />;
export const RemoveMark = () => <CircleMinusIcon size={20} color={whiteColor} fill={dangerColor} />;

const styles = StyleSheet.create({
  tile: { alignItems: 'center', gap: 6, paddingTop: 8 },
  mark: { position: 'absolute', top: -8, right: -10 },
  name: { maxWidth: 75, fontSize: 12, lineHeight: 16, textAlign: 'center', color: normalColor },
  small: { maxWidth: 60, fontSize: 12, lineHeight: 15 },
  bold: { fontWeight: 'bold' },
});
