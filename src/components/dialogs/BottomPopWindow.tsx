import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { BasePopWindow, type BasePopWindowProps } from './BasePopWindow';
import { HeaderWithCancelTitle, type HeaderWithCancelTitleProps } from './HeaderWithCancelTitle';

interface BottomPopWindowProps
  extends Pick<BasePopWindowProps, 'visible' | 'children'>,
    Pick<HeaderWithCancelTitleProps, 'title' | 'affirmCallBack' | 'dismissCallBack' | 'cancelTextStyle'> {}

/** A short form at the foot of the screen, with "取消" and "确认" in its head. */
export const BottomPopWindow = ({ visible, children, dismissCallBack, ...header }: BottomPopWindowProps) => (
  <BasePopWindow
    visible={visible}
    dismissCallBack={dismissCallBack}
    containerStyle={styles.container}
    contentStyle={styles.card}
  >
    <HeaderWithCancelTitle {...header} dismissCallBack={dismissCallBack} />
    {children}
    <SafeAreaView edges={['bottom']} />
  </BasePopWindow>
);

const styles = StyleSheet.create({
  container: { justifyContent: 'flex-end' },
  card: { width: '100%', borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
});
