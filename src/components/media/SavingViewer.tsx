import { savePicture } from '~/native/album';
import { isAndroid } from '~/native/platform';
import { alert } from '~/utils/feedback';
import { SlideModal } from '../dialogs/SlideModal';
import { PictureViewer } from './PictureViewer';

interface SavingViewerProps {
  pictures: readonly { url?: string }[];
  /** The picture to begin with; nothing is shown without one. */
  shown?: number;
  onClose: () => void;
}

async function save(url: string) {
  try {
    await savePicture(url);
    alert('已保存到系统相册');
  } catch (error) {
    alert(`保存失败${isAndroid() ? '！\n' : ''}${(error as Error).message}`);
  }
}

/** Pictures full screen, each of which a long press saves to the phone's album. */
export const SavingViewer = ({ pictures, shown, onClose }: SavingViewerProps) => (
  <SlideModal visible={shown !== undefined} animationType="fade" onRequestClose={onClose}>
    <PictureViewer images={pictures} startIndex={shown} onTap={onClose} onSave={save} />
  </SlideModal>
);
