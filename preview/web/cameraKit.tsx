import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View, type ViewProps } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { Text } from '~/components/text/Text';
import { settings } from '~/settings';
import { uriPrefix } from '~/utils/links';
import { localFile } from '../host/media';

interface CameraProps extends ViewProps {
  ref?: Ref<object>;
  scanBarcode?: boolean;
  onReadCode: (event: { nativeEvent: { codeStringValue: string } }) => void;
}

const codes = {
  项目邀请: 'https://h5.vorrim.example/invitation.html?token=join4&type=1',
  推荐二维码: 'https://h5.vorrim.example/invitationCode.html?token=join4',
  应用内链接: `${uriPrefix}update/index`,
  网页上传照片: `${uriPrefix}${settings.qrcodeUploadPath}?key=web1&max=9`,
  其他二维码: 'https://weather.example/today?city=杭州',
};

/** What an iPhone tells of the right to its camera. */
export const cameraRight = { isGiven: true };

/** In place of what a phone's camera sees: a picture, or codes to choose from. */
export function Camera({ ref, scanBarcode, ...props }: CameraProps) {
  const seen = localFile('原始照片.jpg');
  useImperativeHandle(ref, () => ({
    capture: async () => ({ ...seen, width: 750, height: 1000 }),
    checkDeviceCameraAuthorizationStatus: async () => cameraRight.isGiven,
  }));
  if (scanBarcode) return <Codes {...props} />;
  return <Image source={{ uri: seen.uri }} style={props.style as object} resizeMode="cover" />;
}

function Codes({ style, onReadCode }: CameraProps) {
  const [text, setText] = useState('');
  const read = (codeStringValue: string) => onReadCode({ nativeEvent: { codeStringValue } });
  return (
    <View style={[styles.camera, style]}>
      <View style={styles.seen}>
        {Object.entries(codes).map(([name, code]) => (
          <TouchableOpacity key={name} style={styles.code} onPress={() => read(code)} accessibilityRole="button">
            <Text style={styles.name}>{name}</Text>
          </TouchableOpacity>
        ))}
        <AppTextInput
          value={text}
          onChangeText={setText}
          onSubmitEditing={() => read(text)}
          placeholder="输入二维码内容后按回车"
          style={styles.input}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  camera: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#5B6472' },
  seen: { width: 220 },
  code: { height: 44, justifyContent: 'center' },
  name: { color: '#fff' },
  input: { height: 44, paddingHorizontal: 12, borderRadius: 6, backgroundColor: '#fff' },
});
