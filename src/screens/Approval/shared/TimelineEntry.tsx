import Send from 'lucide-react-native/icons/send';
import Stamp from 'lucide-react-native/icons/stamp';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { grayTextColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface TimelineEntryProps {
  mark: 'approver' | 'copy' | 'ring';
  isActive?: boolean;
  isLast?: boolean;
  title: string;
  /** Explains the title. */
  note?: string;
  children?: ReactNode;
}

/** One step of a flow: its mark, a line down to the next step, and what there is to say beside them. */
export function TimelineEntry({ mark, isActive, isLast, title, note, children }: TimelineEntryProps) {
  const color = { backgroundColor: isActive ? primaryColor : '#bec6d3' };
  const Icon = mark === 'copy' ? Send : Stamp;
  return (
    <View style={styles.entry}>
      <View style={styles.rail}>
        {mark === 'ring' ? (
          <View style={styles.ring} />
        ) : (
          <View style={[styles.mark, color]}>
            <Icon size={13} color={whiteColor} />
          </View>
        )}
        {!isLast && <View style={[styles.line, color]} />}
      </View>
      <View style={[styles.body, !isLast && styles.apart]}>
        <View style={styles.titleLine}>
          <Text style={styles.title}>{title}</Text>
          {note ? <Text style={styles.note}>{note}</Text> : null}
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', gap: spaces.edge },
  rail: { width: 24, alignItems: 'center' },
  mark: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
  ring: { width: 14, height: 14, marginVertical: 5, borderRadius: 7, borderWidth: 3, borderColor: primaryColor },
  line: { flex: 1, width: 2 },
  body: { flex: 1 },
  apart: { paddingBottom: spaces.m },
  titleLine: { minHeight: 24, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spaces.s },
  title: { fontSize: fontSizes.body, fontWeight: 'bold' },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
