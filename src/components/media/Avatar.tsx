import { StyleSheet } from 'react-native';
import picture from '~/assets/icon_default_img.png';
import person from '~/assets/icon_defaultavatar.png';
import { ThumbnailImage, type ThumbnailImageProps } from './ThumbnailImage';

interface AvatarProps extends ThumbnailImageProps {
  /** Whether a person is shown, so that a missing picture becomes the default portrait. */
  isAvatar?: boolean;
}

export const Avatar = ({ isAvatar, style, ...rest }: AvatarProps) => (
  <ThumbnailImage
    square
    defaultSource={isAvatar ? person : picture}
    {...rest}
    style={[!rest.circular && styles.corners, style]}
  />
);

/** An avatar whose corners are rounded by 5 unless its style says otherwise. */
export const RoundedAvatar = ({ style, ...rest }: AvatarProps) => <Avatar {...rest} style={[styles.rounded, style]} />;

const styles = StyleSheet.create({ corners: { borderRadius: 3 }, rounded: { borderRadius: 5 } });
