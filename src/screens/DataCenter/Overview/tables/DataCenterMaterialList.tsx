/*
 * Lists a project's materials in a paged table, with a search entry above it and a filter panel
 * that opens from the header. The route supplies the first category and status. After that the
 * confirmed choice is kept here, and materialQuery turns it into the list's parameters.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { SectionGap, Spacer } from '~/components/layout/Dividers';
import { PagedListView } from '~/components/lists/PagedListView';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import type { OnRow } from '~/components/table/tableProps';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { OverviewMaterialRow } from '~/services/Material/materialBoard';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { materialQuery, TABS } from '../materialCategories';
import { materialColumns } from '../overviewColumns';
import { type MaterialChoice, MaterialFilterPanel } from './MaterialFilterPanel';

/** All materials that a project has bought, narrowed as on the card that led here. */
export default function DataCenterMaterialList({ route }: ScreenProps<'DataCenterMaterialList'>) {
  // Without a category the first tab applies, while a missing status stays undefined.
  const { categoryItem = TABS[0], status } = route.params;
  const { projectId } = useFormProject(route.params);
  const { dataCenterStore } = useStores();
  const [list] = useState(() => dataCenterStore.getMaterialPageStore());
  // The search has a store of its own, so its results never replace the rows of the list beneath.
  // It asks with type 0 and the project alone, which means the choice in the panel does not narrow
  // it.
  const [found] = useState(() => dataCenterStore.getMaterialPageStore());
  const [choice, setChoice] = useState<MaterialChoice>({ category: categoryItem, status });
  const [isOpen, setOpen] = useState(false);
  // Pressing the button again closes the panel without calling onConfirm, so the list keeps its
  // last confirmed choice.
  useHeaderButton('筛选', () => setOpen(!isOpen));

  // Shared by the search results and the list, so that both show the same columns and open the
  // same detail page.
  const table = {
    columns: materialColumns,
    rowKey: 'supplierMaterial',
    hasSideBorder: true,
    onRow: (({ supplierMaterial }) => ({
      // The detail page needs both values, as supplierMaterial identifies the row and projectId
      // the project it is looked up in.
      onPress: () => push('MaterialBoardDetail', { projectId, supplierMaterial }),
    })) satisfies OnRow<OverviewMaterialRow>,
  };

  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="dark-content" backgroundColor={whiteColor} />
      <SectionGap />
      <SearchEntryBar
        white
        radius
        remote
        text="搜索材料"
        searchKey="materialName"
        rowKey="supplierMaterial"
        store={found}
        initParams={{ type: 0, projectId }}
        listProps={table}
      />
      <PagedListView
        {...table}
        store={list}
        params={{ projectId, ...materialQuery(choice.category, choice.status) }}
        ListFooterComponent={<Spacer height={100} />}
      />
      <MaterialFilterPanel
        enabled={isOpen}
        value={choice}
        onConfirm={(confirmed) => {
          // The new choice changes the list's parameters; closing the panel discards its draft,
          // which by now equals the choice.
          setChoice(confirmed);
          setOpen(false);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
