import { type Ref, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { dangerColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { Cancelled, Toast } from '~/utils/feedback';
import { DraftBox, type DraftBoxHandle, type DraftBoxProps } from '../form/DraftBox';
import { useRunning } from '../hooks/useRunning';
import { Text } from '../text/Text';
import { Button } from './Button';

export interface FooterButtonProps {
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** A smaller line under the text. */
  subText?: string;
  subTextStyle?: StyleProp<TextStyle>;
  /** While what it started still runs, further presses do nothing. */
  onPress?: () => unknown;
  disabled?: boolean;
  bordered?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
  transparentBackground?: boolean;
  /** Puts the box of unfinished forms before the button. */
  hasDraft?: boolean;
  draftConfig?: Omit<DraftBoxProps, 'ref'>;
  draftRef?: Ref<DraftBoxHandle>;
}

/** The bar at the foot of a form with its one main button. What the service refused stays above it for a while. */
export function FooterButton({
  text,
  textStyle,
  subText,
  subTextStyle,
  onPress,
  disabled,
  bordered,
  buttonStyle,
  bodyStyle,
  footerStyle,
  transparentBackground,
  hasDraft,
  draftConfig,
  draftRef,
}: FooterButtonProps) {
  const [failure, setFailure] = useState('');
  const [, run] = useRunning((error) =>
    error instanceof Cancelled ? Toast.show(error.message) : setFailure(error.message),
  );
  const press = () =>
    run(() => {
      setFailure('');
      return onPress?.();
    });
  useEffect(() => {
    if (!failure) return;
    const timer = setTimeout(() => setFailure(''), 10_000);
    return () => clearTimeout(timer);
  }, [failure]);

  const color = { color: bordered ? primaryColor : whiteColor };

  return (
    <SafeAreaView edges={['bottom']} style={!transparentBackground && styles.ground}>
      {failure ? <Text style={styles.failure}>{failure}</Text> : null}
      <View style={[styles.footer, footerStyle]}>
        <View style={[styles.body, bodyStyle]}>
          {hasDraft && <DraftBox {...draftConfig} ref={draftRef} />}
          <Button
            primary
            large
            rounded
            bordered={bordered}
            disabled={disabled}
            onPress={press}
            style={[styles.button, buttonStyle]}
          >
            <View>
              <Text style={[styles.text, color, textStyle]}>{text}</Text>
              {subText ? <Text style={[styles.subText, color, subTextStyle]}>{subText}</Text> : null}
            </View>
          </Button>
        </View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: whiteColor },
  failure: { paddingTop: 12, paddingHorizontal: 16, fontSize: fontSizes.note, textAlign: 'center', color: dangerColor },
  footer: { height: 78, justifyContent: 'center' },
  body: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  button: { flex: 1 },
  text: { fontSize: fontSizes.title, fontWeight: 'bold', textAlign: 'center' },
  subText: { fontSize: fontSizes.note, textAlign: 'center', opacity: 0.8 },
});
