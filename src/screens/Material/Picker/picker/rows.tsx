import Trash from 'lucide-react-native/icons/trash';
import { observer } from 'mobx-react-lite';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { MaterialBusinessType, type MaterialRow } from '~/services/Material/material';
import { dangerColor, grayColor, warningColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { isPositive } from '~/utils/amounts';
import { isEmpty } from '~/utils/objects';
import { takeOut } from '~/utils/takeOut';
import { PickRow } from './PickRow';
import { usePicker } from './usePicker';
import { watch } from './watch';

interface LineProps {
  item: MaterialRow;
  onItemCheck?: () => void;
}

export interface CatalogueNotes {
  /** Marks the material as beyond the budget. */
  isBudget?: boolean;
  rightButtonText?: string;
}

export const isBeyondBudget = ({ source }: MaterialRow) => Number(source) === 2;

/** What is left of something; less than nothing is nothing. */
export const notBelowZero = (figure: MaterialRow['count']) => (isPositive(figure) ? (figure as number | string) : 0);

const nameOf = (item: MaterialRow) => item.materialName || item.name;

function describe(item: MaterialRow, label = '规格:') {
  const specification = item.specification || item.specificationType;
  return { name: nameOf(item), specification: specification ? `${label}${specification}` : '规格-无' };
}

function useTicked(item: MaterialRow) {
  const picker = usePicker();
  return watch(() => picker.checkSelected(item));
}

export const CatalogueMaterialRow = observer(function CatalogueMaterialRow({
  item,
  isBudget,
  rightButtonText,
  onItemCheck,
}: LineProps & CatalogueNotes) {
  const isSelect = useTicked(item);
  return (
    <PickRow
      {...describe(item, '规格-')}
      tagColor={isBudget && warningColor}
      checked={isSelect}
      onPress={onItemCheck}
      right={rightButtonText ? <Text style={[styles.small, isSelect && styles.orange]}>{rightButtonText}</Text> : null}
    />
  );
});

export const SelectedMaterialRow = ({
  item,
  isBudget,
  rightButtonText,
  onDelete,
}: CatalogueNotes & { item: MaterialRow; onDelete: () => void }) => (
  <PickRow
    {...describe(item, '规格-')}
    tagColor={isBudget && warningColor}
    right={
      <>
        <TouchableOpacity
          onPress={() => takeOut(onDelete)}
          hitSlop={12}
          accessibilityRole="button"
          accessibilityLabel={`删除${nameOf(item) ?? ''}`}
        >
          <Trash size={20} color={grayColor} />
        </TouchableOpacity>
        {rightButtonText ? <Text style={[styles.small, styles.orange]}>{rightButtonText}</Text> : null}
      </>
    }
  />
);

export const BudgetMaterialRow = observer(function BudgetMaterialRow({ item, onItemCheck }: LineProps) {
  return (
    <PickRow
      {...describe(item)}
      tagColor={isBeyondBudget(item) && '#FF7D00'}
      checked={useTicked(item)}
      onPress={onItemCheck}
    >
      <Text note>预算量剩:{notBelowZero(item.remainingBudgetCount)}</Text>
    </PickRow>
  );
});

export const ContractMaterialRow = observer(function ContractMaterialRow({
  item,
  onItemCheck,
  showExceptionCount = true,
  businessType,
}: LineProps & { showExceptionCount?: boolean; businessType?: string }) {
  return (
    <PickRow
      {...describe(item)}
      tagColor={isBeyondBudget(item) && dangerColor}
      checked={useTicked(item)}
      onPress={onItemCheck}
    >
      {onItemCheck && showExceptionCount && (
        <Figures item={item} isCall={businessType === MaterialBusinessType.CALL_MATERIAL_BUSINESS} />
      )}
    </PickRow>
  );
});

/** Ticked only when the material was taken from a plan. */
export const PlanMaterialRow = observer(function PlanMaterialRow({ item, onItemCheck }: LineProps) {
  const picker = usePicker();
  const checked = watch(() => Boolean(picker.getSelected(item)?.orderId));
  return (
    <PickRow {...describe(item)} tagColor={isBeyondBudget(item) && dangerColor} checked={checked} onPress={onItemCheck}>
      <Figures item={item} />
    </PickRow>
  );
});

/** Without `onItemCheck` everything has been given back. */
export const LeaseOrderMaterialRow = observer(function LeaseOrderMaterialRow({ item, onItemCheck }: LineProps) {
  return (
    <PickRow
      {...describe(item)}
      tagColor={isBeyondBudget(item) && dangerColor}
      checked={useTicked(item)}
      onPress={onItemCheck}
      right={
        onItemCheck ? (
          <Text note>未还{item.remainingQuantity ?? 0}根</Text>
        ) : (
          <Text style={[styles.small, styles.red]}>已还清</Text>
        )
      }
    />
  );
});

const Figures = ({ item, isCall }: { item: MaterialRow; isCall?: boolean }) => (
  <Row style={styles.figures}>
    <Figure label="采购价:" value={item.price ?? 0} unit="元" />
    {isCall ? (
      <Figure label="合同剩:" value={item.remainingContractCount} unit={item.unit} />
    ) : (
      <Figure label="采购量剩:" value={item.count ?? 0} unit={item.unit} />
    )}
  </Row>
);

function Figure({ label, value, unit }: { label: string; value: MaterialRow['count']; unit?: string | null }) {
  const shown = isEmpty(value) ? '' : notBelowZero(value);
  return (
    <Text note>
      {label}
      <Text note style={shown === 0 && styles.red}>
        {shown}
      </Text>
      {unit}
    </Text>
  );
}

const styles = StyleSheet.create({
  small: { fontSize: fontSizes.note },
  orange: { color: '#FF7F3C' },
  red: { color: dangerColor },
  figures: { flexWrap: 'wrap', columnGap: spaces.m },
});
