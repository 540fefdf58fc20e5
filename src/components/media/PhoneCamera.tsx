import { type ComponentProps, type RefObject, useEffect, useState } from 'react';
import { AppState, Linking, PermissionsAndroid, StyleSheet, View } from 'react-native';
import { Camera, type CameraApi } from 'react-native-camera-kit';
import { isIOS } from '~/native/platform';
import { whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { Button } from '../controls/Button';
import { useStable } from '../hooks/useStable';
import { Text } from '../text/Text';

interface PhoneCameraProps extends Omit<ComponentProps<typeof Camera>, 'ref'> {
  // Without one the camera lacks properties of its own, which it needs to start.
  ref: RefObject<CameraApi | null>;
}

/** The phone's camera, which asks for the right to it by itself. Without that it stays black, so we say what to do. */
export function PhoneCamera({ ref, ...props }: PhoneCameraProps) {
  const [isRefused, setRefused] = useState(false);

  const check = useStable(async () => {
    const isAllowed = isIOS()
      ? await ref.current?.checkDeviceCameraAuthorizationStatus()
      : await PermissionsAndroid.check(PermissionsAndroid.PERMISSIONS.CAMERA);
    // An iPhone that has not asked yet answers neither.
    setRefused(isAllowed === false);
  });
  // Its question, and a way to the settings, end with the app in front again.
  useEffect(() => {
    if (isIOS()) check();
    const app = AppState.addEventListener('change', (state) => state === 'active' && check());
    return () => app.remove();
  }, [check]);

  return (
    <>
      <Camera ref={ref} onError={() => Toast.show('相机打不开，请在系统设置中允许使用相机')} {...props} />
      {isRefused && (
        <View style={styles.refusal}>
          <Text style={styles.text}>{'没有使用相机的权限\n请在系统设置中允许使用相机'}</Text>
          <Button style={styles.button} onPress={() => Linking.openSettings()}>
            去设置
          </Button>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  refusal: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spaces.m,
    padding: spaces.l,
    backgroundColor: '#000',
  },
  text: { lineHeight: 24, color: whiteColor, textAlign: 'center' },
  button: { alignSelf: 'center' },
});
