import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { getPicPathPerPlatfrom, type LocalFile, uploadPicked } from '~/components/media/picking';
import { NativeShare } from '~/native/NativeShare';
import { closeScreen, onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import type { WatermarkTemplate } from '~/stores/watermarks';
import { blackColor } from '~/theme/colors';
import { plainCopy } from '~/utils/plainCopy';
import { quietly } from '~/utils/quietly';
import { CameraSharePanel } from './CameraSharePanel';
import { type CameraShareTarget, useShareTargets } from './shareTargets';
import { WatermarkCameraView } from './WatermarkCameraView';
import { WatermarkEditor } from './WatermarkEditor';
import { WatermarkTemplatePicker } from './WatermarkTemplatePicker';

type Sheet = 'templates' | 'editor' | 'share';

/** Takes photos that say where, when and by whom, for whoever asked or to be shared. */
export default observer(function WaterCamera({ navigation, route }: ScreenProps<'WaterCamera'>) {
  const { cameraStore } = useStores();
  const { watermarkData, currentData } = cameraStore;
  const { onConfirm } = route.params;
  const isFocused = useIsFocused();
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
  useShownAgain(() => quietly(cameraStore.readAfresh()));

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
    onConfirm({ data, watermarkData: plainCopy(watermarkData) });
    closeScreen(route.key);
  };
  const shareInApp = async ({ onShare }: CameraShareTarget) => {
    close();
    const urls = await uploadPicked([{ ...shot, key: getPicPathPerPlatfrom(shot) }]);
    if (urls) onShare(urls[0]);
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar backgroundColor={blackColor} barStyle="light-content" />
      {isFocused && (
        <WatermarkCameraView
          data={watermarkData}
          fromType={onConfirm && 1}
          onBack={() => onBack(navigation)}
          onWaterSelect={() => setSheet('templates')}
          onWaterEdit={edit}
          onTake={() => quietly(cameraStore.markPhoto())}
          isPlacing={cameraStore.isPlacing}
          onReturn={() => quietly(cameraStore.readAfresh())}
          onShare={({ nativeEvent }) => {
            // What its watermark says now, whatever is read while it waits to be sent.
            setShot({ ...nativeEvent, watermarkData: plainCopy(watermarkData) });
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

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#121212' } });
