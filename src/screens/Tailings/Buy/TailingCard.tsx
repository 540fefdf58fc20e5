import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import { TailingFacts, TailingRow } from '~/screens/Tailings/shared/TailingRow';
import type { TailingItem } from '~/services/Tailings/tailing';
import { tailingIdOf } from '~/stores/Tailings/TailingStore';
import { grayTextColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { isEmpty } from '~/utils/objects';
import { FavoriteButton } from './FavoriteButton';

interface TailingCardProps {
  item: TailingItem;
  /** Called once the person has made the tailing a favourite, or no longer one. */
  onChange?: (item: TailingItem) => void;
  style?: StyleProp<ViewStyle>;
}

/** Another project's tailing. */
export const TailingCard = ({ item, onChange, style }: TailingCardProps) => (
  <TailingRow
    item={item}
    badge={item.city || item.putawayStateText}
    onPress={() => push('TailingMaterialDetail', { id: tailingIdOf(item) })}
    style={style}
  >
    <TailingFacts item={{ ...item, remark: undefined }} />
    <Row style={styles.foot}>
      <Text style={styles.distance}>{`距离 ${isEmpty(item.distance) ? '-' : `${item.distance}km`}`}</Text>
      <FavoriteButton item={item} onChange={onChange && ((favoriteState) => onChange({ ...item, favoriteState }))} />
    </Row>
  </TailingRow>
);

const styles = StyleSheet.create({
  foot: { flexGrow: 1, alignItems: 'flex-end', justifyContent: 'space-between' },
  distance: { fontSize: fontSizes.note, color: grayTextColor },
});
