import { type ReactNode, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { FieldComponentProps, FormValues } from '~/components/form/types';
import { Text } from '~/components/text/Text';
import { amountOf, OtherItemsEditor } from '~/screens/Machinery/shared/OtherItemsEditor';
import { dividerColor, grayTextColor, noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface ExtraFeesRowProps extends FieldComponentProps<readonly FormValues[] | null> {
  title?: string;
  /** Only shows the fees. */
  isDetail?: boolean;
  isTopBorder?: boolean;
}

/** Haulage, fitting and the like, which are edited in a sheet. */
export function ExtraFeesRow({ value, onChange, title = '额外费用', isDetail, isTopBorder = true }: ExtraFeesRowProps) {
  const [isOpen, setOpen] = useState(false);
  const fees = value ?? [];
  return (
    <FeeBlock
      title={title || '其他事项'}
      hint="如:拖车、安装费等"
      lines={fees.map((fee) => `${fee.remarkName ?? '-'}: ${amountOf(fee) ?? '-'}元`)}
      isTopBorder={isTopBorder}
      onEdit={isDetail ? undefined : () => setOpen(true)}
    >
      {isOpen && (
        <OtherItemsEditor
          data={fees}
          title={title || undefined}
          subTitle="费用"
          subContent="金额"
          affirmCallBack={(saved) => {
            setOpen(false);
            onChange?.(saved);
          }}
          cancelCallBack={() => setOpen(false)}
        />
      )}
    </FeeBlock>
  );
}

interface FeeBlockProps {
  title: string;
  /** Invites to add something while there are no lines. */
  hint?: string;
  lines: readonly string[];
  isTopBorder?: boolean;
  /** Without it the lines are only shown. */
  onEdit?: () => void;
  /** The editor. */
  children?: ReactNode;
}

export const FeeBlock = ({ title, hint, lines, isTopBorder, onEdit, children }: FeeBlockProps) => (
  <View style={[styles.block, isTopBorder && styles.topBorder]}>
    <TouchableOpacity style={styles.heading} disabled={!onEdit} onPress={onEdit} accessibilityRole={onEdit && 'button'}>
      <Text style={[styles.title, !onEdit && styles.quiet]}>{title}</Text>
      {!lines.length && <Text style={styles.hint}>{onEdit ? hint : '无'}</Text>}
      {onEdit && <Text style={styles.link}>{lines.length ? '修改' : '+增加'}</Text>}
    </TouchableOpacity>
    {lines.map((line, index) => (
      <Text key={index} style={styles.fee}>
        {line}
      </Text>
    ))}
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: { paddingHorizontal: spaces.edge, borderBottomWidth: 1, borderColor: dividerColor },
  topBorder: { borderTopWidth: 1 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spaces.s, minHeight: 48 },
  title: { flex: 1, fontSize: fontSizes.title },
  quiet: { fontSize: 16, color: grayTextColor },
  hint: { fontSize: fontSizes.note, color: noteColor },
  link: { fontSize: fontSizes.body, color: primaryColor },
  fee: { marginBottom: spaces.s, fontSize: 14, color: grayTextColor },
});
