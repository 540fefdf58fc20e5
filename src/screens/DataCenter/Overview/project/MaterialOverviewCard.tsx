/*
 * Shows a project's materials: a line on what has been purchased, category boxes, the status tabs
 * of the chosen category if it has any, and a table. The figures are fetched for the project as a
 * whole and fill the line, the boxes and the tabs, while the table's rows are fetched with the
 * query of the current choice. Taps on boxes and tabs go through choose, which sets category,
 * status and query in one step, so that the table matches what is marked.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { getPointTexts } from '~/screens/Material/Board/shared/figures';
import { getMaterialOverview } from '~/services/DataCenter/projectData';
import { getMaterialOverviewList } from '~/services/Material/materialBoard';
import { primaryColor } from '~/theme/colors';
import { touchSize } from '~/theme/sizes';
import { type MaterialCategory, type MaterialStatus, materialQuery, TABS } from '../materialCategories';
import { materialColumns } from '../overviewColumns';
import { OverviewCardTitle } from './OverviewCardTitle';
import { figureText } from './OverviewFigureGrid';
import { OverviewTable } from './OverviewTable';
import { OverviewCategoryBox, OverviewStatusTab, OverviewStrip } from './OverviewTabs';
import { useOverview } from './useOverview';

/**
 * The query follows from the other two but is stored with them, so that it stays the same object
 * until the next choice instead of being built anew in each render.
 */
interface Choice {
  category: MaterialCategory;
  /**
   * After a tap this is undefined only for a category without statuses.
   */
  status?: MaterialStatus;
  query: ReturnType<typeof materialQuery>;
}

/** The page opens with materials within the budget. */
const first: Choice = { category: TABS[0], query: { type: 0, source: 1 } };

export function MaterialOverviewCard({ projectId }: { projectId: string }) {
  // The opening query is written out by hand; later ones come from materialQuery.
  const [{ category, status, query }, setChoice] = useState<Choice>(first);
  // Doesn't depend on the choice. An answer of null becomes an empty object, so the figures show 0
  // and the summary line can be pressed.
  const figures = useOverview(() => getMaterialOverview({ projectId }).then((answer) => answer ?? {}));
  // The query is spread beside the project, so the first request carries type 0 and source 1.
  const list = useOverview(() => getMaterialOverviewList({ projectId, ...query }), query);
  // The check comes first because spreading undefined gives an empty object, and the figures would
  // show 0 instead of a dash before they have come.
  const store = figures.data && { ...figures.data };
  // A tapped box passes only its category and so gets that category's first status; a tapped tab
  // passes the current category along with its own status.
  const choose = (chosen: MaterialCategory, one = chosen.status?.[0]) =>
    setChoice({ category: chosen, status: one, query: materialQuery(chosen, one) });

  // Boxes are marked by identity, which works because the chosen category is always an entry of
  // TABS itself, not a copy. In the texts for the purchase screen, overBudgetPrice comes after the
  // spread, so its 0 replaces a fetched value.
  return (
    <>
      <OverviewCardTitle
        title="材料概览"
        popoverText="展示项目管理流程中材料的采购与收料管理，便于管理员统筹管理材料单价与成本"
      />
      <TouchableOpacity
        style={styles.summary}
        disabled={!figures.data}
        onPress={() =>
          navigate('MaterialPurchased', {
            projectId,
            pointText: getPointTexts({ ...figures.data, overBudgetPrice: 0 }).purchase,
          })
        }
        accessibilityRole="button"
      >
        <Text>
          已采购的材料 <Text style={styles.figure}>{figureText(store, { valueKey: 'procurementCount' })}</Text> 种，总价{' '}
          <Text style={styles.figure}>{figureText(store, { valueKey: 'purchasePrice', isFormat: true })}</Text> 万
        </Text>
      </TouchableOpacity>
      {figures.loading !== 1 && <RetryLine loading={figures.loading} onRetry={figures.reload} />}
      <OverviewStrip>
        {TABS.map((one) => (
          <OverviewCategoryBox
            key={one.label}
            width={110}
            data={one}
            store={store}
            isSelect={one === category}
            onPress={() => choose(one)}
          />
        ))}
      </OverviewStrip>
      {category.status && (
        <OverviewStrip>
          {category.status.map((one) => (
            <OverviewStatusTab
              key={one.title}
              data={one}
              store={store}
              isSelected={one.type === status?.type}
              onPress={() => choose(category, one)}
            />
          ))}
        </OverviewStrip>
      )}
      <OverviewTable
        load={list}
        rows={list.data}
        columns={materialColumns}
        rowKey="supplierMaterial"
        emptyTitle="暂无材料"
        onMore={() => navigate('DataCenterMaterialList', { projectId, categoryItem: category, status })}
      />
    </>
  );
}

const styles = StyleSheet.create({
  summary: { minHeight: touchSize, justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  figure: { fontSize: 22, fontWeight: 'bold', color: primaryColor },
});
