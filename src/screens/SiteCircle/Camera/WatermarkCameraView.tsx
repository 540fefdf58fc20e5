import PencilIcon from 'lucide-react-native/icons/pencil';
import StampIcon from 'lucide-react-native/icons/stamp';
import { type ComponentType, useEffect, useRef, useState } from 'react';
import { AppState, Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { CameraApi } from 'react-native-camera-kit';
import { SafeAreaView } from 'react-native-safe-area-context';
import { captureRef } from 'react-native-view-shot';
import { Button } from '~/components/controls/Button';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { useLeaveGuard } from '~/components/hooks/useLeaveGuard';
import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { confirmLoss } from '~/components/hooks/useUnsavedWork';
import { PhoneCamera } from '~/components/media/PhoneCamera';
import { getPicPathPerPlatfrom, type LocalFile } from '~/components/media/picking';
import { Text } from '~/components/text/Text';
import { fitInto, type Size } from '~/screens/SiteCircle/shared/fitInto';
import type { WatermarkTemplate } from '~/stores/SiteCircle/watermarks';
import { blackColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { refuse, Toast } from '~/utils/feedback';
import { QVRRNWatermarkView } from './QVRRNWatermarkView';

type ShotEvent = { nativeEvent: LocalFile };

interface WatermarkCameraViewProps {
  data: Partial<WatermarkTemplate>;
  /** The photo that waits to be used. */
  taken: Taken | undefined;
  setTaken: (photo: Taken | undefined) => void;
  /** 1 when a form waits for the photo. */
  fromType?: 1;
  onBack: () => void;
  onWaterSelect: () => void;
  onWaterEdit: () => void;
  /** The moment of the photo, before its watermark is drawn. */
  onTake: () => void;
  /** Its watermark doesn't say yet where it was taken. */
  isPlacing: boolean;
  /** The app was in the background, and no photo waits to be used. */
  onReturn: () => void;
  onShare: (event: ShotEvent) => void;
  onSubmit: (event: ShotEvent) => void;
}

export type Taken = LocalFile & Partial<Size>;

/** The phone's camera with the watermark over its picture, and then the photo to look at before it's used. */
export function WatermarkCameraView({ data, taken, setTaken, fromType, isPlacing, ...on }: WatermarkCameraViewProps) {
  const camera = useRef<CameraApi>(null);
  const page = useRef<View>(null);
  const [area, setArea] = useState<Size>();
  const [isDrawn, setDrawn] = useState(false);
  const [, run] = useRunning();

  const comeBack = useStable(() => {
    if (!taken) on.onReturn();
  });
  useEffect(() => {
    let wasAway = false;
    const app = AppState.addEventListener('change', (state) => {
      if (state === 'background') wasAway = true;
      if (state !== 'active' || !wasAway) return;
      wasAway = false;
      comeBack();
    });
    return () => app.remove();
  }, [comeBack]);

  useLeaveGuard(() => taken && confirmLoss('照片还没有保存，返回后将丢失，确定返回吗?'), {
    mayHoldWork: () => Boolean(taken),
  });

  const take = async () => {
    on.onTake();
    const photo = await camera.current?.capture().catch(() => undefined);
    if (!photo?.uri) refuse('没有拍成，请再拍一次');
    setDrawn(false);
    setTaken(photo);
  };
  const use = async () => {
    const file = await captureRef(page, { format: 'jpg', quality: 0.95, result: 'tmpfile' }).catch(() => '');
    if (!file || !taken) refuse('照片没有生成，请重试');
    const shot = { ...localFile(file), originalPath: getPicPathPerPlatfrom({ path: pathOf(taken.uri), ...taken }) };
    (fromType ? on.onSubmit : on.onShare)({ nativeEvent: shot });
  };

  const watermark = <QVRRNWatermarkView data={data} style={styles.watermark} pointerEvents="none" />;
  return (
    <SafeAreaView style={styles.page}>
      <View style={styles.top}>{HeaderButtons.getLeftBackButton(on.onBack)}</View>
      <View style={styles.area} onLayout={({ nativeEvent }) => setArea(nativeEvent.layout)}>
        {taken ? (
          <View ref={page} collapsable={false} style={area && fitInto(area, taken)}>
            <Image
              source={{ uri: taken.uri }}
              style={styles.fill}
              resizeMode="contain"
              onLoad={({ nativeEvent }) => {
                // The picture as it lies, which a turned phone's camera doesn't tell.
                const { width, height } = nativeEvent?.source ?? {};
                if (width && height) setTaken({ ...taken, width, height });
                setDrawn(true);
              }}
              onError={() => Toast.show('照片打不开，请重新拍摄')}
              accessibilityLabel="照片"
            />
            {watermark}
          </View>
        ) : (
          <>
            <PhoneCamera ref={camera} style={styles.fill} flashMode="auto" />
            {watermark}
          </>
        )}
      </View>
      <View style={styles.bar}>
        {taken ? (
          <>
            <Button light rounded large onPress={() => setTaken(undefined)} style={styles.button}>
              重拍
            </Button>
            <Button rounded large disabled={!isDrawn || isPlacing} onPress={() => void run(use)} style={styles.button}>
              {isPlacing ? '正在定位…' : fromType ? '使用照片' : '分享'}
            </Button>
          </>
        ) : (
          <>
            <Tool icon={StampIcon} text="选择水印" onPress={on.onWaterSelect} />
            <TouchableOpacity
              style={styles.shutter}
              onPress={() => void run(take)}
              accessibilityRole="button"
              accessibilityLabel="拍摄照片"
            >
              <View style={styles.knob} />
            </TouchableOpacity>
            <Tool icon={PencilIcon} text="编辑水印" isHidden={data.edit === false} onPress={on.onWaterEdit} />
          </>
        )}
      </View>
    </SafeAreaView>
  );
}

interface ToolProps {
  icon: ComponentType<{ size?: number; color?: string }>;
  text: string;
  isHidden?: boolean;
  onPress: () => void;
}

const Tool = ({ icon: Icon, text, isHidden, onPress }: ToolProps) => (
  <View style={styles.tool}>
    {!isHidden && (
      <TouchableOpacity style={styles.toolButton} onPress={onPress} accessibilityRole="button">
        <Icon size={24} color={whiteColor} />
        <Text style={styles.toolText}>{text}</Text>
      </TouchableOpacity>
    )}
  </View>
);

const pathOf = (uri = '') => uri.replace(/^file:\/\//, '');

/** A file of the phone by both of its names, whichever the system has given. */
const localFile = (file: string): LocalFile => ({
  path: pathOf(file),
  uri: /^\w+:/.test(file) ? file : `file://${file}`,
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#121212' },
  top: { height: 48, alignItems: 'flex-start', justifyContent: 'center' },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  fill: { width: '100%', height: '100%', backgroundColor: blackColor },
  watermark: { position: 'absolute', left: spaces.edge, bottom: spaces.edge, width: 250 },
  bar: { height: 120, flexDirection: 'row', alignItems: 'center', gap: spaces.m, paddingHorizontal: spaces.m },
  button: { flex: 1 },
  shutter: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderColor: whiteColor,
    borderRadius: 36,
  },
  knob: { width: 56, height: 56, borderRadius: 28, backgroundColor: whiteColor },
  tool: { flex: 1, alignItems: 'center' },
  toolButton: { minWidth: touchSize, minHeight: touchSize, alignItems: 'center', gap: spaces.xs },
  toolText: { fontSize: fontSizes.note, color: whiteColor },
});
