/*
 * Loads the messages of one flow node and shows them in sections, each under a heading that folds
 * it. Sections and messages are flattened into one array of rows, in which an undefined message
 * marks a heading; a message that arrives without text becomes an empty string so that it is not
 * taken for one. Rows are derived anew from the loaded data and the folded positions on each
 * render.
 */
import ArrowDownIcon from 'lucide-react-native/icons/chevron-down';
import ArrowUpIcon from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RefreshList } from '~/components/lists/RefreshList';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { dividerColor, grayColor, newBackgroundColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { ExceptionText } from './ExceptionText';

/** What has ever gone wrong at a node, in parts that can be folded. */
export default function SingleDetailt({ route: { params } }: ScreenProps<'SingleDetailt'>) {
  const { superviseStore } = useStores();
  const { data: node } = params;
  // Holds positions of sections, so its entries make sense just for the data they were chosen in.
  // Empty means that all parts are open.
  const [folded, setFolded] = useState<readonly number[]>([]);
  const load = useLoaded(async () => {
    const sections = await superviseStore.fetchSupervisionTodayFlowNode(node);
    // Comes after the await, so a request that throws leaves the folded parts as they are. Without
    // it, old positions could fold other sections of the new answer.
    setFolded([]);
    return sections;
  }, node);

  // Builds a new array either way, as React compares state by reference. From [0, 2], pressing
  // section 1 gives [0, 2, 1], and pressing section 0 gives [2].
  const fold = (section: number) =>
    setFolded(folded.includes(section) ? folded.filter((one) => one !== section) : [...folded, section]);
  // One list of headings and messages, so that long parts are drawn as they are scrolled to.
  const rows = load.data?.flatMap(({ nodeName, messages }, section) => [
    { id: `section${section}`, section, nodeName, message: undefined },
    ...(folded.includes(section) ? [] : (messages ?? [])).map(({ id, message }) => ({
      id: `${section} ${id}`,
      section,
      nodeName,
      message: message ?? '',
    })),
  ]);
  return (
    <RefreshList
      load={load}
      data={rows}
      style={styles.page}
      renderRow={({ item: { section, nodeName, message } }) =>
        message === undefined ? (
          <FoldHeader title={nodeName} isOpen={folded.includes(section)} onPress={() => fold(section)} />
        ) : (
          <View style={styles.message}>
            <ExceptionText message={message} />
          </View>
        )
      }
    />
  );
}

/** Points up while its part is folded. */
const FoldHeader = ({ title, isOpen, onPress }: { title?: string | null; isOpen: boolean; onPress: () => void }) => {
  // Here isOpen is true for a folded part, since the caller passes folded.includes(section). That
  // is why the accessibility state negates it.
  const Arrow = isOpen ? ArrowUpIcon : ArrowDownIcon;
  return (
    <TouchableOpacity
      style={styles.header}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityState={{ expanded: !isOpen }}
    >
      <Text style={styles.title} numberOfLines={1}>
        {title || '-'}
      </Text>
      <Arrow size={18} color={grayColor} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  header: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.s,
    paddingHorizontal: spaces.edge,
    borderTopWidth: 10,
    borderTopColor: newBackgroundColor,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
  },
  title: { flex: 1, fontSize: 18, fontWeight: 'bold' },
  message: { paddingHorizontal: spaces.edge, paddingVertical: spaces.s },
});
