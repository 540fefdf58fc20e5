import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { excessColor, grayTextColor, linkColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { countTimeOut } from './countTimeOut';

interface LinesCellProps {
  /** "--" stands for a missing one. */
  name?: ReactNode;
  note?: ReactNode;
  /** Makes the name a link. */
  onPress?: () => void;
  /** Stays in view below a name that has to be cut. */
  suffix?: string;
}

/** What a row is about, and a second line about it. */
export const LinesCell = ({ name, note, suffix, onPress }: LinesCellProps) => {
  const style = [styles.name, onPress && styles.link];
  const title = (
    <>
      <Text numberOfLines={suffix ? 1 : 2} style={style}>
        {name || '--'}
      </Text>
      {suffix ? <Text style={style}>{suffix}</Text> : null}
    </>
  );
  return (
    <View style={styles.cell}>
      {onPress ? (
        <TouchableOpacity hitSlop={8} onPress={onPress} accessibilityRole="link">
          {title}
        </TouchableOpacity>
      ) : (
        title
      )}
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </View>
  );
};

export const daysOver = (days: string | number) => `已超${days}天`;

interface ExcessCellProps {
  /** How much it is; a missing one hides its line. */
  excess?: string | number | null;
  write: (excess: string | number) => string;
  note?: ReactNode;
  /** As amounts stand. */
  isRight?: boolean;
}

/** How far something is out, with a second line about it. */
export const ExcessCell = ({ excess, write, note, isRight }: ExcessCellProps) => (
  <View style={[styles.cell, isRight && styles.right]}>
    {excess === undefined || excess === null ? null : <Text style={[styles.name, styles.excess]}>{write(excess)}</Text>}
    {note ? <Text style={[styles.note, isRight && styles.rightText]}>{note}</Text> : null}
  </View>
);

export const dayOf = (date?: string | null) => (date ? String(formatDate(date)) : undefined);

interface DaysCellProps {
  date?: string | null;
  /** The date as it came, in place of its day. */
  isPlain?: boolean;
  /** Only what is overdue is listed. */
  isOverdue?: boolean;
}

/** How many days are left until a date, or have gone by since. */
export const DaysCell = ({ date, isPlain, isOverdue }: DaysCellProps) => {
  const count = countTimeOut(date);
  const isPast = isOverdue || Number(count) < 0;
  return (
    <View style={styles.cell}>
      {count === undefined ? null : (
        <Text style={[styles.name, isPast && styles.excess]}>
          {isPast ? daysOver(Math.abs(count)) : `剩余${count}天`}
        </Text>
      )}
      <Text style={styles.note}>{(isPlain ? date : dayOf(date)) || '-'}</Text>
    </View>
  );
};

/** The two-line title of a column. */
export const TwoLineTitle = ({ title, note, isRight }: { title: string; note: string; isRight?: boolean }) => (
  <View style={[styles.cell, isRight && styles.right]}>
    <Text numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
      {title}
    </Text>
    <Text style={styles.note}>{note}</Text>
  </View>
);

const styles = StyleSheet.create({
  cell: { alignSelf: 'stretch', gap: 2 },
  right: { alignItems: 'flex-end' },
  rightText: { textAlign: 'right' },
  title: { fontSize: fontSizes.body, fontWeight: '500' },
  name: { fontSize: fontSizes.body },
  link: { fontWeight: '500', color: linkColor },
  note: { fontSize: fontSizes.note, color: grayTextColor },
  excess: { color: excessColor },
});
