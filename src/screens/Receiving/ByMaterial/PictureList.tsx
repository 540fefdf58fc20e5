import { SaveToAlbumSheet, type SaveToAlbumSheetProps } from '~/components/media/SaveToAlbumSheet';

/** The pictures of a material line. */
export const PictureList = (props: Omit<SaveToAlbumSheetProps, 'title'>) =>
  props.picList?.length ? <SaveToAlbumSheet {...props} /> : null;
