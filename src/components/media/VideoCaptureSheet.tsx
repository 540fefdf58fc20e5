import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { dividerColor, whiteColor } from '~/theme/colors';
import { FooterButton } from '../controls/FooterButton';
import { DialogLayer } from '../dialogs/DialogLayer';
import { HeaderWithCancelTitle } from '../dialogs/HeaderWithCancelTitle';

interface VideoCaptureSheetProps {
  visible?: boolean;
  title?: string;
  /** Between the title and the button: what to mind while filming. */
  centerView?: ReactNode;
  /** Begins; the caller closes the sheet. */
  onSave?: () => void;
  onClose?: () => void;
}

/** What is shown before the camera opens. */
export const VideoCaptureSheet = ({ visible, title, centerView, onSave, onClose }: VideoCaptureSheetProps) => (
  <DialogLayer
    visible={visible}
    animationType="fade"
    backdropColor="rgba(0,0,0,0.44)"
    onPressBackdrop={onClose}
    onRequestClose={onClose}
    onDismiss={onClose}
    style={styles.layer}
  >
    <View style={styles.panel}>
      <HeaderWithCancelTitle
        title={title}
        isShowLeftText
        dismissCallBack={onClose}
        appendViewStyle={styles.header}
        titleStyle={styles.title}
        cancelTextStyle={styles.cancel}
      />
      {centerView}
      <FooterButton text="开始拍摄" onPress={() => onSave?.()} />
    </View>
  </DialogLayer>
);

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  panel: {
    width: '100%',
    backgroundColor: '#F5F5F5',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    overflow: 'hidden',
  },
  header: { backgroundColor: whiteColor, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: dividerColor },
  title: { fontWeight: '600', color: '#272C45' },
  // With its paddings 66.
  cancel: { width: 45 },
});
