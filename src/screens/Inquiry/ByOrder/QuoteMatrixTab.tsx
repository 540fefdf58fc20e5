import { observer } from 'mobx-react-lite';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import type { FormProject } from '~/components/hooks/useFormProject';
import type { Loaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useStable } from '~/components/hooks/useStable';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { QuoteSelection } from '~/screens/Inquiry/Sheet/shared/QuoteSelection';
import { QuoteTable } from '~/screens/Inquiry/Sheet/shared/QuoteTable';
import { SelectAllButton } from '~/screens/Inquiry/Sheet/shared/SelectAllButton';
import type { QuoteSupplier } from '~/services/Inquiry/enquirySheet';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';

interface QuoteMatrixTabProps {
  matrix: Loaded<QuoteSelection>;
  purchaseOrderId: string;
  project: FormProject;
  /** After a quote was entered or changed. */
  onQuoted: () => unknown;
  onConfirmed: () => unknown;
}

/** The quotes side by side, of which one is ticked for each material. */
export function QuoteMatrixTab({ matrix, purchaseOrderId, project, onQuoted, onConfirmed }: QuoteMatrixTabProps) {
  const { enquiryStore } = useStores();
  const [, run] = useRunning();
  const onRefresh = useStable(onQuoted);
  const renderAction = useCallback(
    ({ id }: QuoteSupplier) => (
      <SelectAllButton
        value="改价"
        isSelect
        onPress={() => navigate('EnquiryMaterialCreate', { ...project, isEdit: true, id, onRefresh })}
      />
    ),
    [project, onRefresh],
  );

  const quotes = matrix.data;
  if (!quotes) return <LoadState loading={matrix.loading} onRefresh={matrix.reload} />;

  const confirmChoice = async () => {
    const { snapshot } = quotes;
    const isSaved = await enquiryStore.fetchConfirmAppoint({
      purchaseOrderId,
      projectId: project.projectId,
      itemList: quotes.toItemList(),
    });
    if (!isSaved) return Toast.show('提交失败，请稍后再试');
    quotes.markConfirmed(snapshot);
    await onConfirmed();
  };

  return (
    <>
      <QuoteTable quotes={quotes} renderAction={renderAction} emptyTitle="点击下方按钮可录入线下收到的报价信息" />
      <RetryLine loading={matrix.loading} onRetry={matrix.reload} />
      <Footer
        quotes={quotes}
        isStale={matrix.loading !== 0}
        onEnter={() => navigate('EnquiryMaterialCreate', { ...project, purchaseOrderId, onRefresh })}
        onConfirm={() => run(confirmChoice)}
      />
    </>
  );
}

interface FooterProps {
  quotes: QuoteSelection;
  /** The service may know newer prices, or other sheets. */
  isStale: boolean;
  onEnter: () => void;
  onConfirm: () => void;
}

const Footer = observer(function Footer({ quotes, isStale, onEnter, onConfirm }: FooterProps) {
  const { appointedCount, isConfirmed, itemList } = quotes;
  const left = itemList.length - appointedCount;
  return (
    <TwoButtonBar
      leftText="录入线下报价"
      onLeft={onEnter}
      rightText={
        <View style={styles.lines}>
          <Text style={styles.main}>确认选择</Text>
          {appointedCount > 0 && (
            <Text style={styles.sub}>{left ? `(剩余${left}种材料未选)` : '(已选择全部材料)'}</Text>
          )}
        </View>
      }
      onRight={onConfirm}
      rightProps={{ disabled: isStale || !appointedCount || isConfirmed }}
    />
  );
});

const styles = StyleSheet.create({
  lines: { alignItems: 'center' },
  main: { fontSize: 16, color: whiteColor },
  sub: { fontSize: 11, color: whiteColor },
});
