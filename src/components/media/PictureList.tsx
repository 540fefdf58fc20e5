import { SaveToAlbumSheet, type SaveToAlbumSheetProps } from './SaveToAlbumSheet';

/** The pictures of a material line. */
export const PictureList = (props: Omit<SaveToAlbumSheetProps, 'title'>) =>
  props.picList?.length ? <SaveToAlbumSheet {...props} /> : null;
