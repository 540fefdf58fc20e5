import { StyleSheet } from 'react-native';
import { HeaderWithCancelTitle } from '~/components/dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import type { ShareInfo } from '~/services/Inquiry/orderEnquiry';
import { primaryColor } from '~/theme/colors';
import { spaces, touchSize } from '~/theme/sizes';

interface ShareRecordsSheetProps extends Pick<ShareInfo, 'shareList'> {
  visible: boolean;
  onClose: () => void;
}

/** The last five times that an order was shared. */
export function ShareRecordsSheet({ visible, onClose, shareList }: ShareRecordsSheetProps) {
  const shown = shareList?.slice(0, 5) ?? [];
  return (
    <SheetPopWindow isVisible={visible} dismissCallBack={onClose}>
      <HeaderWithCancelTitle title={`最近${shown.length}次分享记录`} dismissCallBack={onClose} />
      {shown.map(({ shareTime }, position) => (
        <Row key={position} style={styles.line}>
          <Text>{`第${shown.length - position}次:`}</Text>
          <Text style={styles.time}>{shareTime ?? '-'}</Text>
        </Row>
      ))}
    </SheetPopWindow>
  );
}

const styles = StyleSheet.create({
  line: { height: touchSize, alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: spaces.m },
  time: { color: primaryColor },
});
