import { useState } from 'react';
import { AttachmentList, AttachmentSection } from '~/components/media/AttachmentList';
import { CompactImageUploader } from '~/components/media/CompactImageUploader';
import { ImageGrid } from '~/components/media/ImageGrid';
import { ImageStrip } from '~/components/media/ImageStrip';
import { ImageUploader } from '~/components/media/ImageUploader';
import { ImageView } from '~/components/media/ImageView';
import { chooseImage, showImagePicker, takeSingleImage } from '~/components/media/picking';
import { SaveToAlbumSheet } from '~/components/media/SaveToAlbumSheet';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import type { UploadedFile } from '~/utils/files';
import { media } from '../host/media';
import { file, fileUrl } from '../service/data/files';
import { Demo, DemoButton, DemoPage } from './Demo';

const photos = ['二层钢筋绑扎.jpg', '模板支撑.jpg', '缺失的照片.jpg', '塔吊基础.png', '材料进场.jpg', '临边防护.jpg'];
const urls = photos.map(fileUrl);
const documents = [
  file('劳务分包合同.pdf'),
  file('施工方案.docx'),
  file('材料清单.xlsx'),
  file('二层钢筋绑扎.jpg'),
  file('杭州滨江区江南大道五百八十八号地块项目二期工程主体结构钢筋混凝土分项验收记录（含监理签字页）最终版.pdf'),
  file('总平面图.dwg'),
];

export default function Pictures() {
  const { commonStore } = useStores();
  const [pictures, setPictures] = useState<UploadedFile[]>([file('二层钢筋绑扎.jpg'), file('验收记录.pdf')]);
  const [cell, setCell] = useState<(UploadedFile | string)[]>(urls.slice(0, 2));
  const [voucher, setVoucher] = useState<(UploadedFile | string)[]>([]);
  const tell = (text: string) => (answer: unknown) => Toast.show(`${text}${JSON.stringify(answer)}`);

  return (
    <DemoPage>
      <Demo title="ImageUploader">
        <ImageUploader label="现场照片" required value={pictures} onChange={setPictures} imageMaxNum={6} />
        <ImageUploader label="只读" value={pictures} preview isNewImage />
        <DemoButton text="让下一次上传失败" onPress={() => media.failing++} />
      </Demo>
      <Demo title="CompactImageUploader">
        <CompactImageUploader value={cell} onChange={setCell} max={5} />
        <CompactImageUploader value={voucher} onChange={setVoucher} single />
      </Demo>
      <Demo title="AttachmentList">
        <AttachmentList title="合同附件" list={documents} isShowDownLoadBtn />
        <AttachmentList title="原附件" list={documents.slice(0, 2)} isOld isShowDownLoadBtn />
        <AttachmentSection label="附件" value={[]} />
      </Demo>
      <Demo title="ImageGrid">
        <ImageGrid imageUrls={urls} />
      </Demo>
      <Demo title="ImageView">
        <ImageView imageUrls={urls} />
        <ImageView imageUrls={urls} isFixedWidth size={90} imageSpace={6} style={{ marginTop: 12 }} />
      </Demo>
      <Demo title="ImageStrip">
        <ImageStrip imageUrls={urls} bothSidesSpace={48} />
        <ImageStrip imageUrls={urls} bothSidesSpace={48} isOld />
      </Demo>
      <Demo title="SaveToAlbumSheet">
        <SaveToAlbumSheet title="收货照片" picList={urls} />
      </Demo>
      <Demo title="ShareSheet">
        <DemoButton text="分享到微信" onPress={() => commonStore.share({ title: '采购单', link: '/bill.html?id=1' })} />
      </Demo>
      <Demo title="chooseImage、takeSingleImage、showImagePicker">
        <DemoButton text="选择照片或附件" onPress={() => chooseImage({ multiMax: 3 }).then(tell('已选'), () => {})} />
        <DemoButton text="上传一张照片" onPress={() => takeSingleImage().then(tell('已上传'), () => {})} />
        <DemoButton
          text="自定义来源"
          onPress={() =>
            showImagePicker(
              {
                takePhotoButtonTitle: '拍照',
                customButtons: [{ name: 'water_mark', title: '水印相机' }],
                cancelButtonTitle: '取消',
              },
              tell(''),
            )
          }
        />
      </Demo>
    </DemoPage>
  );
}
