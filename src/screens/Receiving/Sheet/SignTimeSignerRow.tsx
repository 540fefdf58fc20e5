import { Keyboard, StyleSheet, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { pickerDate } from '~/components/pickers/picker';
import { navigate } from '~/navigation/navigate';
import { SheetSelectRow } from '~/screens/Machinery/shared/SheetRows';
import { grayTextColor } from '~/theme/colors';
import { getToday } from '~/utils/date';
import { quietly } from '~/utils/quietly';
import type { Sheet } from './sheetRules';

interface SignTimeSignerRowProps {
  isEdit: boolean;
  date: string;
  user: { userId?: string | null; userName?: string | null };
  projectId?: string;
  onChange: (change: Pick<Sheet, 'signTime' | 'signer' | 'signerId'>) => void;
}

/** When a delivery was received, and by whom. */
export function SignTimeSignerRow({
  isEdit,
  date,
  user: { userId, userName },
  projectId,
  onChange,
}: SignTimeSignerRowProps) {
  const chooseDate = () => {
    const today = getToday();
    quietly(pickerDate({ selectedValue: today, maxDate: today }).then((signTime) => onChange({ signTime })));
  };
  const chooseSigner = () => {
    Keyboard.dismiss();
    navigate('Organization', {
      projectId,
      checkedList: userId ? [{ userId, userName: userName ?? '' }] : [],
      confirm: ([person]) => person && onChange({ signerId: person.userId, signer: person.userName }),
    });
  };
  const half = { isEdit, hiddenBottowLine: true, emptyMark: '--' };

  return (
    <Row style={styles.row}>
      <View style={styles.date}>
        <SheetSelectRow {...half} title="收料日期" showData={date} onSelect={chooseDate} />
      </View>
      <View style={styles.signer}>
        <SheetSelectRow {...half} title="收料员" showData={userName} onSelect={chooseSigner} />
      </View>
    </Row>
  );
}

const line = { borderColor: grayTextColor, borderTopWidth: 1, marginTop: -1 };

// Where both have no room side by side, each has a line of its own.
const styles = StyleSheet.create({
  row: { flexWrap: 'wrap', borderBottomWidth: 1, borderColor: grayTextColor },
  date: { ...line, flexGrow: 1, flexBasis: 184 },
  signer: { ...line, flexGrow: 1, flexBasis: 148, borderLeftWidth: 1, marginLeft: -1 },
});
