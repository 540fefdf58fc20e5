import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { LinesSheet } from '~/components/dialogs/LinesSheet';
import InputRow from '~/components/form/fields/InputRow';
import { Text } from '~/components/text/Text';
import type { OtherItem } from '~/services/Machinery/machinery';
import { noteColor, primaryColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { SheetLine } from './SheetRows';
import { isGiven } from './sheetRules';

interface OtherItemsTexts {
  title?: string;
  unit?: string;
  subTitle?: string;
  subContent?: string;
}

interface EditorProps extends OtherItemsTexts {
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
  const row = { required: true, noBorder: false, placeholder: '请输入' };
  return (
    <LinesSheet<OtherItem>
      {...{ title, subTitle, data }}
      isComplete={(item) => Boolean(item.remarkName) && isGiven(amountOf(item))}
      onSave={(items) =>
        affirmCallBack(items.map((item) => ({ ...item, remarkPrice: amountOf(item), remarkCost: amountOf(item) })))
      }
      onCancel={cancelCallBack}
      renderLine={(item, change) => (
        <>
          <InputRow
            {...row}
            label="计费事项"
            maxLength={100}
            value={item.remarkName}
            onChange={(name) => change({ remarkName: String(name) })}
          />
          <InputRow
            {...row}
            isNumDot
            label={subContent}
            unit={unit}
            keyboardType="numeric"
            maxLength={10}
            value={String(amountOf(item) ?? '')}
            onChange={(amount) => change({ remarkPrice: amount, remarkCost: amount })}
          />
        </>
      )}
    />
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
  heading: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grey: { fontSize: fontSizes.note, color: noteColor },
  link: { paddingLeft: spaces.s, fontSize: fontSizes.body, color: primaryColor },
  lines: { flex: 1, paddingVertical: spaces.s },
  item: { fontSize: fontSizes.body, fontWeight: 'bold' },
});
