import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { noteColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { Text } from '../text/Text';
import { DialogLayer } from './DialogLayer';

interface DetailDialogProps {
  visible: boolean;
  title?: string;
  onCancel: () => void;
  children?: ReactNode;
}

/** Something to read over the screen. */
export const DetailDialog = ({ visible, title = '', onCancel, children }: DetailDialogProps) => (
  <DialogLayer
    visible={visible}
    avoidKeyboard
    onPressBackdrop={onCancel}
    onRequestClose={onCancel}
    onDismiss={onCancel}
  >
    <View style={styles.box} accessibilityRole="alert">
      <Text style={styles.title}>{title}</Text>
      <TouchableOpacity style={styles.close} onPress={onCancel} accessibilityRole="button" accessibilityLabel="关闭">
        <X size={20} color={noteColor} />
      </TouchableOpacity>
      {children}
    </View>
  </DialogLayer>
);

const styles = StyleSheet.create({
  box: { width: '80%', maxHeight: '80%', borderRadius: 8, backgroundColor: whiteColor },
  title: {
    minHeight: touchSize,
    paddingVertical: spaces.edge,
    paddingHorizontal: touchSize,
    fontSize: fontSizes.title,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: touchSize,
    height: touchSize,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
