import { SaveToAlbumSheet, type SaveToAlbumSheetProps } from './SaveToAlbumSheet';

/** The pictures of a material line. */
export const PictureList = ({ picList }: Pick<SaveToAlbumSheetProps, 'picList'>) =>
  picList?.length ? <SaveToAlbumSheet picList={picList} /> : null;
