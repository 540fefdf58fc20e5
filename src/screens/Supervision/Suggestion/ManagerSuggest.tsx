import { StyleSheet, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import { useCurrentPlace } from '~/screens/Supervision/shared/useCurrentPlace';
import { useRowActions } from '~/screens/Supervision/shared/useRowActions';
import { useUrging } from '~/screens/Supervision/shared/useUrging';
import type { SuggestionRecord } from '~/services/Supervision/managerSuggest';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { suggestionUrge } from './suggestionUrge';

/** What the service advises a manager to look after. */
export default function ManagerSuggest() {
  const { managerSuggestStore: store } = useStores();
  const load = useLoaded(() => store.fetchMyUrgingList(), useCurrentPlace());
  const run = useRowActions<SuggestionRecord>({ untilAnew: true });
  const [urge, sheets] = useUrging<SuggestionRecord>({
    lookup: ({ bId, type }) => ({ outId: bId, exceptionType: type ?? '' }),
    send: async (urging) => {
      const answer = await store.fetchManagerSuggessUrge(suggestionUrge(urging));
      load.reload();
      return answer;
    },
    tellsOfCall: 'before',
  });
  const ignore = (suggestion: SuggestionRecord) =>
    run(suggestion, async () => {
      if (await store.fetchManagerSuggessCancle(suggestion)) Toast.show('忽略成功');
      await load.reload();
    });

  return (
    <>
      <RefreshList
        load={load}
        data={load.data}
        keyExtractor={({ type, bId }) => `${type} ${bId}`}
        style={styles.page}
        ListEmptyComponent={<EmptyView title="暂无数据" />}
        ItemSeparatorComponent={Divider}
        renderRow={({ item }) => (
          <View style={styles.row}>
            <Row style={styles.content}>
              <TypeChip {...item} />
              <Text style={styles.message}>{item.message || '-'}</Text>
            </Row>
            <Row style={styles.buttons}>
              <Button style={styles.button} textStyle={styles.buttonText} onPress={() => urge(item)}>
                催一下
              </Button>
              <Button bordered style={styles.button} textStyle={styles.buttonText} onPress={() => ignore(item)}>
                忽略
              </Button>
            </Row>
          </View>
        )}
      />
      {sheets}
    </>
  );
}

const TypeChip = ({ type, typeDesc }: SuggestionRecord) => {
  const [backgroundColor, color] = (type && chipColors.get(type)) || OTHER;
  return typeDesc ? <Text style={[styles.chip, { backgroundColor, color }]}>{typeDesc}</Text> : null;
};

const OTHER = ['#EBDBF7', '#6F00C7'];
const chipColors = new Map([
  ['approval', ['#FFF2DD', '#FFAA1D']],
  ['construction', ['#E0E1EA', '#272C45']],
  ['payment', ['#FAF4D4', '#FFD500']],
]);

const styles = StyleSheet.create({
  page: { backgroundColor: whiteColor },
  row: { gap: spaces.edge, padding: spaces.edge },
  content: { alignItems: 'flex-start', gap: spaces.s },
  chip: { paddingHorizontal: spaces.s, borderRadius: 3, fontSize: fontSizes.small, lineHeight: 22 },
  message: { flex: 1, fontSize: fontSizes.body, lineHeight: 22 },
  buttons: { justifyContent: 'flex-end', gap: spaces.edge },
  button: { minWidth: 84, minHeight: 36 },
  buttonText: { fontSize: 14 },
});
