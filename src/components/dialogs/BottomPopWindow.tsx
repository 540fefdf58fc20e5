import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { quietly } from '~/utils/quietly';
import { confirmLoss, UNSAVED } from '../hooks/useUnsavedWork';
import { BasePopWindow, type BasePopWindowProps } from './BasePopWindow';
import { HeaderWithCancelTitle, type HeaderWithCancelTitleProps } from './HeaderWithCancelTitle';

interface BottomPopWindowProps
  extends Pick<BasePopWindowProps, 'visible' | 'children'>,
    Pick<HeaderWithCancelTitleProps, 'title' | 'affirmCallBack' | 'dismissCallBack' | 'cancelTextStyle'> {
  /** Something was typed: a tap beside the form, or the back key, asks before it is dropped. */
  isChanged?: boolean;
}

/** A short form at the foot of the screen, with "取消" and "确认" in its head. */
export const BottomPopWindow = ({ visible, children, isChanged, dismissCallBack, ...header }: BottomPopWindowProps) => (
  <BasePopWindow
    visible={visible}
    dismissCallBack={isChanged ? () => quietly(confirmLoss(UNSAVED).then(dismissCallBack)) : dismissCallBack}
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
