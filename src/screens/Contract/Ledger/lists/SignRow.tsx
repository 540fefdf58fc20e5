import { StyleSheet } from 'react-native';
import { Button } from '~/components/controls/Button';
import { useRunning } from '~/components/hooks/useRunning';
import { Row } from '~/components/layout/Row';
import { navigate } from '~/navigation/navigate';
import type { ContractListRow } from '~/services/Contract/contract';
import { contractCategories } from '~/services/Contract/contract';
import { useStores } from '~/stores/useStores';
import { dangerColor } from '~/theme/colors';
import { confirm, Toast } from '~/utils/feedback';
import { ContractCard } from '../ContractCard';

/** Groups the thousands and leaves the decimals as they are. */
export const amountText = (amount: ContractListRow['amountTaxIncluded']) =>
  amount ? String(amount).replace(/^-?\d+/, (whole) => whole.replace(/\B(?=(\d{3})+$)/g, ',')) : '--';

/** A contract that waits to be signed. `onGone` is told once it is signed or deleted, and ends when the list has come anew. */
export function SignRow({ contract, onGone }: { contract: ContractListRow; onGone: () => Promise<unknown> }) {
  const { contractStore } = useStores();
  const [, run] = useRunning();
  const { id } = contract;

  const sign = () =>
    contract.category === contractCategories.CONTRACT_CLIENT
      ? Toast.show('请前往电脑端进行处理')
      : navigate('ContractRequest', { id, isSign: true, update: false, onRefresh: onGone });
  const remove = async () => {
    await confirm('是否确认删除?', undefined, { isDanger: true });
    await contractStore.deleteContract({ id });
    Toast.show('删除成功');
    await onGone();
  };

  return (
    <ContractCard
      contract={contract}
      amount={amountText(contract.amountTaxIncluded)}
      status={contract.effectiveStatus === 2 ? '待签署' : '--'}
      onPress={sign}
    >
      <Row style={styles.buttons}>
        <Button
          bordered
          rounded
          onPress={() => run(remove)}
          style={[styles.button, styles.remove]}
          textStyle={styles.danger}
        >
          删除
        </Button>
        <Button rounded onPress={sign} style={styles.button}>
          签署
        </Button>
      </Row>
    </ContractCard>
  );
}

const styles = StyleSheet.create({
  buttons: { justifyContent: 'flex-end', gap: 12 },
  button: { minWidth: 80 },
  remove: { borderColor: dangerColor },
  danger: { color: dangerColor },
});
