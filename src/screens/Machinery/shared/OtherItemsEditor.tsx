import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '../../../components/controls/Button';
import { FooterButton } from '../../../components/controls/FooterButton';
import { HeaderWithCancelTitle } from '../../../components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '../../../components/dialogs/SheetPopWindow';
import { useScreenSize } from '../../../components/hooks/useScreenSize';
import { Text } from '../../../components/text/Text';
import { isIOS } from '../../../native/platform';
import type { OtherItem } from '../../../services/machineTeam';
import { dangerColor, noteColor, primaryColor } from '../../../theme/colors';
import { fontSizes, spaces, touchSize } from '../../../theme/sizes';
import { clearNoNumDot } from '../../../utils/amounts';
import { SheetGrid, SheetInputRow, SheetLine } from './SheetRows';
import { isGiven } from './sheetRules';

export interface OtherItemsTexts {
  title?: string;
  unit?: string;
  subTitle?: string;
  subContent?: string;
}

interface EditorProps extends OtherItemsTexts {
  /** Read once, as the editor opens. */
  data?: readonly OtherItem[] | null;
  affirmCallBack: (items: OtherItem[]) => void;
  cancelCallBack: () => void;
}

export const amountOf = ({ remarkCost, remarkPrice }: OtherItem) => (isGiven(remarkCost) ? remarkCost : remarkPrice);

/** Edits billed extra items; it is open while it is drawn. The amount goes back under both of its names. */
export function OtherItemsEditor({
  data,
  title = '其他事项',
  unit = '元',
  subTitle = '事项',
  subContent = '费用',
  affirmCallBack,
  cancelCallBack,
}: EditorProps) {
  const [items, setItems] = useState<readonly OtherItem[]>(data?.length ? data : [{}]);
  const [isRefused, setRefused] = useState(false);
  const list = useRef<ScrollView>(null);
  const { height } = useScreenSize();
  const change = (index: number, fields: OtherItem) =>
    setItems(items.map((item, i) => (i === index ? { ...item, ...fields } : item)));
  const save = () => {
    if (items.some((item) => !item.remarkName || !isGiven(amountOf(item)))) return setRefused(true);
    affirmCallBack(items.map((item) => ({ ...item, remarkPrice: amountOf(item), remarkCost: amountOf(item) })));
  };
  return (
    <SheetPopWindow
      isVisible
      avoidKeyboard
      notSetOnDismiss
      dismissCallBack={cancelCallBack}
      appendViewStyles={{ maxHeight: height - (isIOS() ? 350 : 300) }}
    >
      <HeaderWithCancelTitle title={title} isShowLeftText dismissCallBack={cancelCallBack} />
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.items}
        onContentSizeChange={() => list.current?.scrollToEnd()}
      >
        {items.map((item, index) => (
          <View key={index}>
            <View style={styles.heading}>
              <Text style={styles.grey}>{`${subTitle}${index + 1}`}</Text>
              <Text
                style={styles.danger}
                accessibilityRole="button"
                onPress={() => setItems(items.filter((_, i) => i !== index))}
              >
                删除此条
              </Text>
            </View>
            <SheetGrid>
              <SheetInputRow
                isEdit
                required
                spaceBetween
                title="计费事项"
                maxLength={100}
                showData={item.remarkName}
                onChange={(remarkName) => change(index, { remarkName })}
              />
              <SheetInputRow
                isEdit
                required
                spaceBetween
                title={subContent}
                unit={unit}
                keyboardType="numeric"
                maxLength={10}
                showData={amountOf(item)}
                onChange={(text) =>
                  change(index, { remarkPrice: clearNoNumDot(text), remarkCost: clearNoNumDot(text) })
                }
              />
            </SheetGrid>
          </View>
        ))}
        <Button transparent block onPress={() => setItems([...items, {}])}>
          继续添加
        </Button>
      </ScrollView>
      {isRefused && <Text style={styles.danger}>请完善信息</Text>}
      <FooterButton text="保存" onPress={save} />
    </SheetPopWindow>
  );
}

interface RowProps extends OtherItemsTexts {
  isEdit?: boolean;
  hiddenBottowLine?: boolean;
  itemData?: readonly OtherItem[] | null;
  onChange?: (items: OtherItem[]) => void;
}

export function SheetOtherItemsRow({ isEdit, itemData, onChange, hiddenBottowLine, ...texts }: RowProps) {
  const [isOpen, setOpen] = useState(false);
  const items = itemData ?? [];
  return (
    <SheetLine title={texts.title || '其他事项'} isEdit={isEdit} hiddenBottowLine={hiddenBottowLine}>
      <View style={styles.lines}>
        {items.map((item, index) => (
          <Text
            key={index}
            style={styles.item}
          >{`${item.remarkName ?? '--'}: ${amountOf(item) ?? '--'}${texts.unit ?? '元'}`}</Text>
        ))}
        {!isEdit && !items.length && <Text style={styles.item}>无</Text>}
      </View>
      {isEdit && (
        <TouchableOpacity style={styles.heading} onPress={() => setOpen(true)} accessibilityRole="button">
          {!items.length && <Text style={styles.grey}>如:拖车、安装费等 </Text>}
          <Text style={styles.link}>{items.length ? '修改' : '+增加'}</Text>
        </TouchableOpacity>
      )}
      {isOpen && (
        <OtherItemsEditor
          {...texts}
          data={items}
          cancelCallBack={() => setOpen(false)}
          affirmCallBack={(saved) => {
            setOpen(false);
            onChange?.(saved);
          }}
        />
      )}
    </SheetLine>
  );
}

const styles = StyleSheet.create({
  items: { paddingHorizontal: spaces.edge },
  heading: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grey: { fontSize: fontSizes.note, color: noteColor },
  danger: { padding: spaces.edge, fontSize: fontSizes.note, color: dangerColor },
  link: { paddingLeft: spaces.s, fontSize: fontSizes.body, color: primaryColor },
  lines: { flex: 1, paddingVertical: spaces.s },
  item: { fontSize: fontSizes.body, fontWeight: 'bold' },
});
