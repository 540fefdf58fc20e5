import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useHere } from '~/components/hooks/useHere';
import { useInFront } from '~/components/hooks/useInFront';
import { useRunning } from '~/components/hooks/useRunning';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { getPicPathPerPlatfrom, type LocalFile, uploadPicked } from '~/components/media/picking';
import { NativeShare } from '~/native/NativeShare';
import { closeScreen, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { WatermarkTemplate } from '~/stores/SiteCircle/watermarks';
import { useStores } from '~/stores/useStores';
import { blackColor } from '~/theme/colors';
import { plainCopy } from '~/utils/plainCopy';
import { quietly } from '~/utils/quietly';
import { CameraSharePanel } from './CameraSharePanel';
import { type CameraShareTarget, useShareTargets } from './shareTargets';
import { type Taken, WatermarkCameraView } from './WatermarkCameraView';
import { WatermarkEditor } from './WatermarkEditor';
import { WatermarkTemplatePicker } from './WatermarkTemplatePicker';

type Sheet = 'templates' | 'editor' | 'share';

/** Takes photos that say where, when and by whom, for whoever asked or to be shared. */
export default observer(function WaterCamera({ navigation, route }: ScreenProps<'WaterCamera'>) {
  const { cameraStore } = useStores();
  const { watermarkData, currentData } = cameraStore;
  const { onConfirm } = route.params;
  const isFocused = useIsFocused();
  const [taken, setTaken] = useState<Taken>();
  const watermark = useOwnWatermark(watermarkData, Boolean(taken), cameraStore.isPlacing);
  const [sheet, setSheet] = useState<Sheet>();
  const [shot, setShot] = useState<LocalFile>({});
  /** A picked template begins without what was typed before. */
  const [picks, setPicks] = useState(0);
  const isHandedOver = useRef(false);
  const targets = useShareTargets();
  const close = () => setSheet(undefined);

  useEffect(() => {
    quietly(cameraStore.getLocWatermarkData());
  }, [cameraStore]);
  useShownAgain(() => {
    if (!taken) quietly(cameraStore.readAfresh());
  });

  const edit = () => {
    if (watermarkData.name && watermarkData.edit !== false) setSheet('editor');
  };
  const pick = (template: WatermarkTemplate) => {
    quietly(cameraStore.setWatermarkData(template));
    setPicks(picks + 1);
    setSheet(template.edit === false ? undefined : 'editor');
  };
  const handOver = (data: LocalFile) => {
    if (!onConfirm || isHandedOver.current) return;
    isHandedOver.current = true;
    onConfirm({ data, watermarkData: plainCopy(watermark) });
    closeScreen(route.key);
  };
  const [, run] = useRunning();
  const here = useHere();
  const shareInApp = ({ onShare }: CameraShareTarget) =>
    run(async () => {
      close();
      const urls = await here(uploadPicked([{ ...shot, key: getPicPathPerPlatfrom(shot) }]));
      if (!urls) return;
      onShare(urls[0]);
      // The form keeps it from now on.
      setTaken(undefined);
    });

  return (
    <View style={styles.page}>
      <FocusStatusBar backgroundColor={blackColor} barStyle="light-content" />
      {(isFocused || taken) && (
        <WatermarkCameraView
          data={watermark}
          taken={taken}
          setTaken={setTaken}
          fromType={onConfirm && 1}
          onBack={() => onBack(navigation)}
          onWaterSelect={() => setSheet('templates')}
          onWaterEdit={edit}
          onTake={() => quietly(cameraStore.markPhoto())}
          isPlacing={cameraStore.isPlacing}
          onReturn={() => quietly(cameraStore.readAfresh())}
          onShare={({ nativeEvent }) => {
            // What its watermark says now, whatever is read while it waits to be sent.
            setShot({ ...nativeEvent, watermarkData: plainCopy(watermark) });
            setSheet('share');
          }}
          onSubmit={({ nativeEvent }) => handOver(nativeEvent)}
        />
      )}
      <WatermarkTemplatePicker
        visible={sheet === 'templates'}
        data={watermarkData}
        currentData={currentData}
        onChange={pick}
        onEdit={edit}
        onCancel={close}
      />
      {watermarkData.name && watermarkData.formItem ? (
        <WatermarkEditor
          key={picks}
          visible={sheet === 'editor'}
          formItems={watermarkData.formItem}
          data={watermarkData.data}
          waterData={watermarkData as WatermarkTemplate}
          checkedList={watermarkData.checkedList}
          onConfirm={(changes) => {
            quietly(cameraStore.editWatermarkData(changes));
            setPicks(picks + 1);
            close();
          }}
          onCancel={close}
        />
      ) : null}
      <CameraSharePanel
        visible={sheet === 'share'}
        imageData={shot}
        shareWechat={(kind) => NativeShare.shareImage(shot.path ?? '', kind)}
        shareInList={targets}
        shareInApp={shareInApp}
        onCancel={close}
      />
    </View>
  );
});

/**
 * What the watermark says. Of a photo that waits, it's what it said before something opened above: that may read another
 * time and place, or be a camera itself. Only the place that was still being read then joins it.
 */
function useOwnWatermark(current: Partial<WatermarkTemplate>, isWaiting: boolean, isPlacing: boolean) {
  const isInFront = useInFront();
  const own = useRef({ watermark: current, isCovered: false, isPlacing }).current;
  own.isCovered = isWaiting && (own.isCovered || !isInFront());
  if (!own.isCovered || own.isPlacing) {
    own.watermark = current;
    own.isPlacing = isPlacing;
  }
  return own.watermark;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#121212' } });
