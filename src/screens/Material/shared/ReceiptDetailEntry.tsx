import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '~/components/text/Text';
import type { MaterialRow } from '~/services/Material/material';
import { primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { type ReceiptCount, ReceiptDetailEditor } from './sheets/ReceiptDetailEditor';

interface ReceiptDetailEntryProps {
  /** Only shows the deliveries. */
  isDetail?: boolean;
  /** The row whose deliveries they are. */
  value: MaterialRow;
  onChange?: (details: ReceiptCount[]) => void;
}

/** Leads to the deliveries that a received quantity is made of. */
export function ReceiptDetailEntry({ isDetail = false, value, onChange }: ReceiptDetailEntryProps) {
  const [isOpen, setOpen] = useState<boolean>();
  return (
    <>
      <TouchableOpacity style={styles.link} onPress={() => setOpen(true)} accessibilityRole="button">
        <Text style={styles.text}>{isDetail ? '查看明细' : '添加明细'}</Text>
      </TouchableOpacity>
      {isOpen !== undefined && (
        <ReceiptDetailEditor
          visible={isOpen}
          value={value}
          isDetail={isDetail}
          affirmCallBack={(details) => {
            setOpen(false);
            onChange?.(details);
          }}
          cancelCallBack={() => setOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: touchSize, marginVertical: -10, justifyContent: 'center' },
  text: { fontSize: 14, color: primaryColor },
});
