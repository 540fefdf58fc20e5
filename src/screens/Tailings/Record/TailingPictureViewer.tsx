import { useState } from 'react';
import { PictureTile, thumbnailOf } from '~/components/media/PictureTile';
import { SavingViewer } from '~/components/media/SavingViewer';
import type { TailingItem } from '~/services/Tailings/tailing';
import { addressOf } from '~/utils/files';

const SIZE = 90;

/** The first of a tailing's photos. A tap shows them all, to be looked at and saved. */
export function TailingPictureViewer({ picList }: { picList: TailingItem['photoUrl'] }) {
  const [isOpen, setOpen] = useState(false);
  const pictures = (picList ?? []).map((picture) => ({ url: addressOf(picture) }));
  return (
    <>
      <PictureTile
        src={thumbnailOf(pictures[0]?.url, SIZE)}
        size={SIZE}
        radius={5}
        onPress={() => setOpen(pictures.length > 0)}
      />
      <SavingViewer pictures={pictures} shown={isOpen ? 0 : undefined} onClose={() => setOpen(false)} />
    </>
  );
}
