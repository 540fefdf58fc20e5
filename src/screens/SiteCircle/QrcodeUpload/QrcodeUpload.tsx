import { useState } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import PictureUploadField from '~/components/form/fields/PictureUploadField';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { SectionCard } from '~/components/layout/SectionCard';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { getAddImage, getAddStatus, getCodeStatus } from '~/services/SiteCircle/qrcodeUpload';
import { useStores } from '~/stores/useStores';
import { statusBarWhiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import type { UploadedFile } from '~/utils/files';
import { quietly } from '~/utils/quietly';

/** Whether the web page still waits; it is told that a phone has its code open. */
async function openSession(redisKey: string) {
  const status = await getCodeStatus(redisKey);
  const isOpen = status === 'valid' || status === 'scaned';
  if (isOpen) quietly(getAddStatus({ redisKey, status: 'scaned' }));
  return isOpen;
}

/** Sends photos of the phone to the web page whose code was scanned. */
export default function QrcodeUpload({ route }: ScreenProps<'QrcodeUpload'>) {
  const { key, max } = route.params;
  const { loading: overlay } = useStores();
  const session = useLoaded(() => openSession(key), key);
  const [photos, setPhotos] = useState<readonly (UploadedFile | string)[]>([]);
  const changed = useUnsavedWork();
  const save = useSaving();

  if (session.loading === 1) return <LoadState loading={1} />;
  // A question that failed says nothing about the code.
  if (session.isLoaded && !session.data) return <EmptyView code="imgQrcode" title="二维码已过期" />;

  const send = () => {
    const sending = getAddImage({ redisKey: key, fileUrlList: photos });
    overlay.setFullLoading(sending);
    return sending;
  };
  return (
    <>
      <FocusStatusBar backgroundColor={statusBarWhiteColor} barStyle="dark-content" />
      <FormScrollView>
        <SectionCard>
          <PictureUploadField
            value={photos}
            onChange={(list) => {
              changed();
              setPhotos(list);
            }}
            imageSize={76}
            extraStyle={{ paddingBottom: spaces.edge }}
            max={Number.parseInt(max ?? '', 10) || undefined}
          />
        </SectionCard>
      </FormScrollView>
      <FooterButton
        text="完成"
        disabled={!photos.length}
        onPress={() => save({ send, done: '图片上传成功,请等待网页刷新' })}
      />
    </>
  );
}
