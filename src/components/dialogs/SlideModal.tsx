import { NavigationContext } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Fragment, type ReactNode, useCallback, useContext, useEffect, useState, useSyncExternalStore } from 'react';
// biome-ignore lint/style/noRestrictedImports: the one place that wraps it
import { Modal, type ModalProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { settings } from '~/settings';
import { feedback } from '~/utils/feedback';
import { FullScreenLoading } from '../states/FullScreenLoading';
import { overlays } from './overlays';
import { QuestionDialog } from './QuestionDialog';
import { Toasts } from './Toasts';
import { useTurn } from './useTurn';

export interface SlideModalProps {
  visible?: boolean;
  /** Laid over the box that holds the children; it fills the screen. */
  style?: StyleProp<ViewStyle>;
  animationType?: 'none' | 'slide' | 'fade';
  /** The phone's back action. */
  onRequestClose?: () => void;
  /** An iPhone has taken the layer away, for whatever reason. */
  onDismiss?: () => void;
  children?: ReactNode;
}

/**
 * The layer above the whole screen that every dialog, sheet and popup is made of. One that opens above
 * another has to be among its children: an iPhone shows only one of two that lie side by side.
 */
export function SlideModal({
  visible,
  style,
  animationType = 'none',
  onRequestClose,
  onDismiss,
  children,
}: SlideModalProps) {
  const isCovered = useIsCovered(Boolean(visible));
  const isOpen = useTurn(Boolean(visible) && !isCovered, animationType !== 'none');
  return (
    <Modal
      transparent
      statusBarTranslucent
      supportedOrientations={orientations}
      visible={isOpen}
      animationType={settings.animations ? animationType : 'none'}
      onRequestClose={onRequestClose ?? ignore}
      onDismiss={visible && !isOpen ? undefined : onDismiss}
    >
      <View style={[styles.fill, style]}>{children}</View>
      <OverlayHost />
    </Modal>
  );
}

/** A screen that opens from a layer would lie under it, so the layer steps aside until its own screen is back. */
function useIsCovered(visible: boolean) {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (changed: () => void) => {
      const stops = visible
        ? [navigation?.addListener('focus', changed), navigation?.addListener('blur', changed)]
        : [];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [navigation, visible],
  );
  return useSyncExternalStore(subscribe, () => visible && navigation?.isFocused() === false);
}

/** Draws what is said and shown from code, if it is the topmost host. */
export const OverlayHost = observer(function OverlayHost() {
  const [host, setHost] = useState<number>();
  useEffect(() => {
    const added = overlays.addHost();
    setHost(added);
    return () => overlays.removeHost(added);
  }, []);

  if (host === undefined) return null;
  // What is running may be waiting for the answer.
  const isAsking = feedback.questions.length > 0 || overlays.layers.some((layer) => layer.cancel);
  return (
    <>
      {feedback.questions
        .filter((question) => overlays.isHome(host, question))
        .map((question) => (
          <SlideModal key={question.key} visible animationType="fade">
            <QuestionDialog question={question} />
          </SlideModal>
        ))}
      {overlays.layers
        .filter((layer) => overlays.isHome(host, layer))
        .map((layer) => (
          <Fragment key={layer.key}>{layer.render()}</Fragment>
        ))}
      {overlays.isTop(host) && (
        <>
          {!isAsking && <FullScreenLoading />}
          <Toasts />
        </>
      )}
    </>
  );
});

/** An iPhone crashes when a modal opens on a screen that is turned a way it doesn't name. */
const orientations: ModalProps['supportedOrientations'] = ['portrait', 'landscape'];

const ignore = () => {};

const styles = StyleSheet.create({ fill: { flex: 1 } });
