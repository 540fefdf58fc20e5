import SearchIcon from 'lucide-react-native/icons/search';
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { NavigationBar } from '~/components/headers/NavigationBar';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { useStable } from '~/components/hooks/useStable';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchHeader } from '~/components/search/SearchHeader';
import { PagedListStore } from '~/framework/PagedListStore';
import { onBack, push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { drawDayHeading } from '~/screens/SiteCircle/shared/DayHeading';
import { dayLabel } from '~/screens/SiteCircle/shared/dayLabel';
import { getNotepadPage, type NotepadEntry } from '~/services/SiteCircle/notepad';
import { useStores } from '~/stores/useStores';
import { normalColor, statusBarWhiteColor, whiteColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { NoteRow } from './NoteRow';

/** The person's own notes, day by day. */
export default observer(function RecordThingsIndex({ navigation }: ScreenProps<'RecordThingsIndex'>) {
  const root = useStores();
  const { recordThingsStore } = root;
  const [store] = useState(() => new PagedListStore<NotepadEntry>(getNotepadPage, root));
  const [isSearch, setSearch] = useState(false);
  const seen = useRef(recordThingsStore.eventNum);

  const refresh = useStable(() => {
    if (seen.current === recordThingsStore.eventNum) return;
    seen.current = recordThingsStore.eventNum;
    quietly(store.refreshList());
  });
  useShownAgain(refresh);
  const renderRow = useStable(({ item }: { item: NotepadEntry }) => <NoteRow note={item} onDeleted={refresh} />);

  const search = (localContent: string) => quietly(store.getSearchList({ localContent }));
  const stopSearch = () => {
    setSearch(false);
    if (store.params.localContent) search('');
  };
  const add = () => push('RecordThingsEdit');

  return (
    <View style={styles.page}>
      {isSearch ? (
        <SearchHeader placeholder="搜索" onSubmit={search} onCancel={stopSearch} />
      ) : (
        <NavigationBar
          title="记事情"
          style={styles.header}
          statusBar={{ backgroundColor: statusBarWhiteColor, barStyle: 'dark-content' }}
          leftButton={HeaderButtons.getBlackLeftBackButton(() => onBack(navigation))}
          rightButton={
            <TouchableOpacity
              style={styles.search}
              onPress={() => setSearch(true)}
              accessibilityRole="button"
              accessibilityLabel="搜索事情"
            >
              <SearchIcon size={20} color={normalColor} />
            </TouchableOpacity>
          }
        />
      )}
      <PagedListView
        store={store}
        groupOf={({ recordTime }) => dayLabel(recordTime)}
        renderGroupHeader={drawDayHeading}
        renderRow={renderRow}
        emptyProps={
          isSearch
            ? undefined
            : {
                action: (
                  <Button large rounded onPress={add}>
                    添加事情
                  </Button>
                ),
              }
        }
      />
      {store.list.length > 0 && !store.listLoading && (
        <FooterButton text="添加事情" transparentBackground onPress={add} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { backgroundColor: whiteColor },
  search: { width: touchSize, height: touchSize, alignItems: 'center', justifyContent: 'center' },
});
