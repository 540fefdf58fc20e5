import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { CheckBox } from '~/components/controls/CheckBox';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { ContractMaterialLine } from '~/services/Contract/contract';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayColor, grayTextColor, successColor, warningColor, whiteColor } from '~/theme/colors';
import type { LineTicks } from './ticks';

interface ItemTextsProps {
  item: ContractMaterialLine;
  isPurchaseRequisitions?: boolean | null;
  /** 1 from the budget; 2 and 3 beyond it. */
  source: ContractMaterialLine['source'];
  /** At the end of the first line. */
  children: ReactNode;
}

function notesOf({ item, isPurchaseRequisitions, source }: Omit<ItemTextsProps, 'children'>, isInner: boolean) {
  if (isPurchaseRequisitions) {
    const tag = item.isInquired ? { text: '已询价', color: successColor } : { text: '未询价', color: grayColor };
    return { tag, count: `待采购${item.applyCount || '-'}个` };
  }
  if (item.origin !== 1) return {};
  if (source === 1) return { count: `剩${item.surplusAvailableQuantity || '-'}${item.unit ?? ''}` };
  return isInner && (source === 2 || source === 3) ? { tag: { text: '预算外', color: warningColor } } : {};
}

export const ItemTexts = observer(function ItemTexts({ children, ...props }: ItemTextsProps) {
  const { tag, count } = notesOf(props, useStores().procurement.isInner);
  return (
    <View style={styles.row}>
      <Row style={styles.line}>
        <Text style={styles.name}>{props.item.materialName}</Text>
        {children}
      </Row>
      <Row style={styles.line}>
        <Text style={[styles.note, styles.shrink]}>规格-{props.item.specification || '--'}</Text>
        {tag && (
          <>
            <Text style={styles.note}>|</Text>
            <Text style={[styles.tag, { backgroundColor: tag.color }]}>{tag.text}</Text>
          </>
        )}
        <Text style={[styles.note, styles.count]}>{count}</Text>
      </Row>
    </View>
  );
});

/** An item that a tap ticks, in the list and in its search. */
export const ItemRow = observer(function ItemRow({
  ticks,
  item,
  isPurchaseRequisitions = false,
}: {
  ticks: LineTicks;
  item: ContractMaterialLine;
  isPurchaseRequisitions?: boolean;
}) {
  return (
    <Pressable onPress={() => ticks.toggle({ ...item, isPurchaseRequisitions, cantEdit: true })}>
      <ItemTexts item={item} isPurchaseRequisitions={isPurchaseRequisitions} source={item.addSource}>
        <CheckBox checked={ticks.has(item)} />
      </ItemTexts>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: { gap: 6, marginHorizontal: 16, paddingVertical: 14, borderBottomWidth: 1, borderColor: dividerColor },
  line: { alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 17 },
  note: { fontSize: 13, color: grayTextColor },
  shrink: { flexShrink: 1 },
  count: { marginLeft: 'auto' },
  tag: { overflow: 'hidden', paddingHorizontal: 4, borderRadius: 3, fontSize: 11, lineHeight: 17, color: whiteColor },
});
