import Pencil from 'lucide-react-native/icons/pencil';
import { StyleSheet, type TextInputProps } from 'react-native';
import { AlertMark } from '~/components/controls/AlertMark';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { dangerColor, grayColor, warningColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Cell, CellLine, type CellProps, CellText } from './Cell';

export interface InvoiceInputCellProps
  extends CellProps,
    Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'onEndEditing'> {
  value?: string | number | null;
  onChange: (text: string) => void;
  isPrice?: boolean;
  /** Tells that no supplier has this name. */
  showEntry?: boolean;
  /** Tells that the invoice has been entered before. */
  isRed?: boolean;
  onAlert?: () => void;
}

export function InvoiceInputCell(props: InvoiceInputCellProps) {
  const { title, edit, value, isPrice, onAlert } = props;
  return (
    <Cell title={title}>
      <CellLine>
        {isPrice && <Text style={styles.text}>￥</Text>}
        {edit ? (
          <>
            <AppTextInput
              style={[styles.text, styles.input]}
              value={String(value ?? '')}
              placeholder={props.placeholder}
              keyboardType={isPrice ? 'numeric' : props.keyboardType}
              onChangeText={props.onChange}
              onEndEditing={props.onEndEditing}
              accessibilityLabel={title}
            />
            <Pencil size={14} color={grayColor} />
          </>
        ) : (
          <CellText value={value} placeholder="-" numberOfLines={2} />
        )}
      </CellLine>
      {props.isRed && (
        <Row style={[styles.strip, styles.redStrip]}>
          <AlertMark onPress={() => onAlert?.()} />
          <Text style={[styles.note, styles.red]}>此发票已被录入</Text>
        </Row>
      )}
      {props.showEntry && (
        <Row style={styles.strip}>
          <Text style={styles.note}>此供应商未录入系统</Text>
        </Row>
      )}
    </Cell>
  );
}

export const InvoiceRemarkCell = ({ title, edit, value, onChange }: InvoiceInputCellProps) => (
  <Cell title={title}>
    <CellLine>
      {edit ? (
        <AppTextInput
          multiline
          style={[styles.text, styles.input, styles.area]}
          value={String(value ?? '')}
          placeholder="请输入备注说明…"
          onChangeText={onChange}
          accessibilityLabel={title}
        />
      ) : (
        <CellText value={value} />
      )}
    </CellLine>
  </Cell>
);

const styles = StyleSheet.create({
  text: { fontSize: fontSizes.body },
  input: { flex: 1, minWidth: 0, minHeight: touchSize, marginVertical: -spaces.xs },
  area: { minHeight: 5 * 20, marginVertical: 0, paddingVertical: spaces.s, textAlignVertical: 'top' },
  strip: {
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.xs,
    backgroundColor: '#FFF7E8',
  },
  redStrip: { backgroundColor: '#FFF1F0' },
  note: { fontSize: fontSizes.small, color: warningColor },
  red: { color: dangerColor },
});
