import { StyleSheet } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import { dividerColor, primaryColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { formatNumber } from '~/utils/number';
import { Cell, CellLine, type CellProps, CellText } from './Cell';
import { type InvoiceTagCellProps, TagLine } from './InvoiceTagCell';

interface InvoiceCategoryCellProps extends CellProps, Pick<InvoiceTagCellProps, 'tags'> {
  /** 1 one category, 2 several. */
  tagsType: number;
  selectCategoryString?: string | null;
  selectCategoryList: readonly CostCategoryLine[];
  /** The one category is to be chosen. */
  onChange: () => void;
  /** With 2 also whenever the split is to be opened. */
  onChageType: (type: number) => void;
}

export function InvoiceCategoryCell(props: InvoiceCategoryCellProps) {
  const { title, edit, tags, tagsType, onChageType } = props;
  const placeholder = edit ? '请选择' : '-';
  return (
    <Cell title={title}>
      <TagLine
        edit={edit}
        tags={tags}
        value={tagsType}
        onChange={(type) => (type !== 1 || tagsType !== 1) && onChageType(type)}
      />
      {tagsType === 1 ? (
        <CellLine style={styles.line} onPress={edit ? props.onChange : undefined}>
          <CellText value={props.selectCategoryString} placeholder={placeholder} />
          {edit && <Chevron />}
        </CellLine>
      ) : (
        // A split that was given up can be begun again here.
        (props.selectCategoryList.length ? props.selectCategoryList : NOTHING_YET).map(
          ({ subjectName, amount }, index) => (
            <CellLine key={index} style={styles.line} onPress={edit ? () => onChageType(2) : undefined}>
              <CellText value={subjectName} placeholder={placeholder} color={primaryColor} />
              {subjectName ? <Text style={styles.amount}>{formatNumber(amount, undefined, '-')} 元</Text> : null}
            </CellLine>
          ),
        )
      )}
    </Cell>
  );
}

const NOTHING_YET: readonly CostCategoryLine[] = [{}];

const styles = StyleSheet.create({
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: dividerColor },
  amount: { fontSize: fontSizes.body },
});
