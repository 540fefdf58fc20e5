import Funnel from 'lucide-react-native/icons/funnel';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { FilterFooter } from '~/components/filter/FilterFooter';
import { OptionTagGroup } from '~/components/filter/OptionTagGroup';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { whiteColor } from '~/theme/colors';
import { BoardMaterialList } from './BoardMaterialList';
import { ListPage } from './pages';

/** What has been bought, within the budget and beyond it, and what is abnormal about it. */
export default function MaterialPurchased({ route }: ScreenProps<'MaterialPurchased'>) {
  const { pointText, exceptionType, projectId } = route.params;
  const [type, setType] = useState(exceptionType ? Number(exceptionType) : undefined);
  const [tab, setTab] = useState(0);
  const [isFiltering, setFiltering] = useState(false);
  // A filter holds on every tab, and says so there.
  useHeaderButton(type ? '已筛选' : tab === 0 && '筛选', () => setFiltering(!isFiltering), {
    icon: type ? undefined : Funnel,
    color: whiteColor,
  });

  const apply = (chosen: number | undefined) => {
    setType(chosen);
    setFiltering(false);
  };

  return (
    <ListPage
      pointText={pointText}
      onSearch={() => navigate('MaterialPurchasedSearch', { projectId })}
      onChangeTab={({ i }) => setTab(i)}
      pages={['全部', '预算内', '预算外'].map((heading, source) => ({
        heading,
        content: (isActive) => (
          <BoardMaterialList
            kind="purchased"
            params={{ source: source || '', type: type || '' }}
            projectId={projectId}
            isActive={isActive}
          />
        ),
      }))}
    >
      <View style={[StyleSheet.absoluteFill, isFiltering ? styles.dimmed : styles.untouchable]}>
        <Animated.View style={[styles.panel, growing, isFiltering && styles.open]}>
          {isFiltering && <PurchasedFilterPanel type={type} onApply={apply} />}
        </Animated.View>
      </View>
    </ListPage>
  );
}

function PurchasedFilterPanel({ type, onApply }: { type?: number; onApply: (type: number | undefined) => void }) {
  const [options] = useState(() =>
    ['全部', '正常', '超量', '超价', '异常'].map((title, id) => ({ title, id, select: id === type })),
  );
  return (
    <>
      <OptionTagGroup title="显示材料" values={options} />
      <FilterFooter onReset={() => onApply(0)} onConfirm={() => onApply(options.find(({ select }) => select)?.id)} />
    </>
  );
}

const growing = { transitionProperty: 'all', transitionDuration: 250 } as const;

const styles = StyleSheet.create({
  dimmed: { backgroundColor: 'rgba(0,0,0,0.5)' },
  untouchable: { pointerEvents: 'none' },
  panel: { height: 0, opacity: 0, overflow: 'hidden', justifyContent: 'space-between', backgroundColor: whiteColor },
  open: { height: 220, opacity: 1 },
});
