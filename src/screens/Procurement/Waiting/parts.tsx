import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '~/components/text/Text';
import { containerBackgroundColor, grayTextColor, whiteColor } from '~/theme/colors';
import { DINProBoldFont, fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';

export const dayOf = (date: unknown) => (date ? `${formatDate(date as string, 'YYYY.MM.DD')}` : '-');

export const Page = ({ children }: { children: ReactNode }) => <View style={styles.page}>{children}</View>;

interface MaterialHeadProps {
  material?: { materialName?: string | null; specification?: string | null; unitName?: string | null } | null;
  total?: number | string | null;
  /** What the total is of. */
  label: string;
  children?: ReactNode;
}

/** One material, and what its records come to. */
export const MaterialHead = ({ material, total, label, children }: MaterialHeadProps) => (
  <View style={styles.head}>
    <View style={styles.names}>
      <Text bold style={styles.name}>
        {material?.materialName ?? '-'}
      </Text>
      <Text style={styles.note}>规格：{material?.specification || '无'}</Text>
    </View>
    <View style={styles.total}>
      {children}
      <Text style={styles.figure}>{`${total ?? 0}${material?.unitName ?? ''}`}</Text>
      <Text style={styles.note}>{label}</Text>
    </View>
  </View>
);

/** Who, above when. */
export const NameAndDay = ({ name, date }: { name: unknown; date: unknown }) => (
  <View>
    <Text style={styles.cell}>{`${name ?? '-'}`}</Text>
    <Text style={styles.note}>{dayOf(date)}</Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.m,
    padding: spaces.m,
    borderBottomWidth: 10,
    borderBottomColor: containerBackgroundColor,
  },
  names: { flex: 1, gap: spaces.xs },
  name: { fontSize: fontSizes.title },
  total: { alignItems: 'flex-end', gap: spaces.xs },
  figure: { fontFamily: DINProBoldFont, fontSize: 20 },
  cell: { fontSize: 14 },
  note: { fontSize: fontSizes.note, color: grayTextColor },
});
