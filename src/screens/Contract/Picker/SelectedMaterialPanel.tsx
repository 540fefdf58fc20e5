import Trash from 'lucide-react-native/icons/trash-2';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';
import { Button } from '~/components/controls/Button';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dividerColor, grayTextColor } from '~/theme/colors';
import { takeOut } from '~/utils/takeOut';
import { ItemTexts } from './ItemRow';
import type { LineTicks } from './ticks';

export const SelectedMaterialPanel = observer(function SelectedMaterialPanel({
  ticks,
  onCancle,
  onSubmit,
}: {
  ticks: LineTicks;
  onCancle: () => void;
  onSubmit: () => void;
}) {
  const { height } = useWindowDimensions();
  const items = ticks.rows;
  return (
    <SheetPopWindow isVisible dismissCallBack={onCancle}>
      <HeaderWithCancelTitle title="已添加材料" dismissCallBack={onCancle} />
      <ScrollView style={{ minHeight: 200, maxHeight: Math.max(200, height - 400) }}>
        {items.map((item, index) => (
          <ItemTexts key={index} item={item} isPurchaseRequisitions={item.isPurchaseRequisitions} source={item.source}>
            <TouchableOpacity
              style={styles.delete}
              hitSlop={7}
              onPress={() => takeOut(() => ticks.toggle(item))}
              accessibilityRole="button"
              accessibilityLabel={`删除${item.materialName ?? ''}`}
            >
              <Trash size={18} color={grayTextColor} />
            </TouchableOpacity>
          </ItemTexts>
        ))}
        {!items.length && <Text style={styles.none}>还没有选择材料</Text>}
      </ScrollView>
      <ChoiceBar text="确定" onPress={onSubmit}>
        <Text>已选择：{items.length} 项</Text>
      </ChoiceBar>
    </SheetPopWindow>
  );
});

/** What is chosen, beside the button that hands it back. */
export const ChoiceBar = ({ text, onPress, children }: { text: string; onPress: () => void; children: ReactNode }) => (
  <Row style={styles.bar}>
    {children}
    <Button rounded large onPress={onPress} style={styles.button}>
      {text}
    </Button>
  </Row>
);

const styles = StyleSheet.create({
  none: { marginTop: 80, textAlign: 'center', color: grayTextColor },
  delete: { alignItems: 'flex-end', justifyContent: 'center', width: 44, height: 30 },
  bar: {
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderColor: dividerColor,
  },
  button: { minWidth: 128 },
});
