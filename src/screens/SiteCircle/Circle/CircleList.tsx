import CircleHelpIcon from 'lucide-react-native/icons/circle-question-mark';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Chevron } from '~/components/layout/Chevron';
import { Text } from '~/components/text/Text';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { normalColor, primaryColor, warningColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { CircleContextProvider } from './CircleContext';
import { MomentFeedList } from './MomentFeedList';

/** Problems that are still open, of everybody or of one person. */
export default function CircleList({ navigation, route }: ScreenProps<'CircleList'>) {
  const { info, query, title: _, ...filter } = route.params;
  return (
    <View style={styles.page}>
      {info ? (
        <TouchableOpacity
          style={styles.bar}
          onPress={() => push('CirclePersonTotal', filter)}
          accessibilityRole="button"
        >
          <CircleHelpIcon size={18} color={warningColor} />
          <Text style={styles.info}>
            {info}
            <Text style={styles.link}>，未整改人员统计</Text>
          </Text>
          <Chevron />
        </TouchableOpacity>
      ) : null}
      <CircleContextProvider navigation={navigation}>
        <MomentFeedList query={query} />
      </CircleContextProvider>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  bar: {
    minHeight: touchSize,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.edge,
    backgroundColor: whiteColor,
  },
  info: { flex: 1, fontSize: fontSizes.note, color: normalColor },
  link: { color: primaryColor },
});
