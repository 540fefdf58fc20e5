import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FooterButton } from '~/components/controls/FooterButton';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { useHere } from '~/components/hooks/useHere';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { navigate } from '~/navigation/navigate';
import { type ContractDetailRecord, ContractStatus } from '~/services/Contract/contract';
import { useStores } from '~/stores/useStores';
import { normalColor } from '~/theme/colors';
import { Toast } from '~/utils/feedback';
import { actionsOf, checkSettling } from './actions';
import { ContractAmountSheet } from './ContractAmountSheet';

interface ContractDetailFooterProps {
  id: string;
  contract: ContractDetailRecord;
  /** It has been submitted for audit, or settled; the screen closes. */
  onClosed?: () => unknown;
  onChanged: () => void;
}

export const ContractDetailFooter = observer(function ContractDetailFooter({
  id,
  contract,
  onClosed,
  onChanged,
}: ContractDetailFooterProps) {
  const { contractStore, permissionStore } = useStores();
  const { closing, canEdit } = actionsOf(contract, (code) => permissionStore.checkPermission(code));
  const [isAsking, setAsking] = useState(false);
  const [, run] = useRunning();
  const here = useHere();
  const save = useSaving();

  const send = (submitAmount: string) => {
    if (!submitAmount) return Toast.show('请输入金额');
    setAsking(false);
    run(async () => {
      if (closing === '结算') await checkSettling(contractStore, id, contract, here);
      const status = closing === '结算' ? ContractStatus.SETTLED : ContractStatus.SUBMITTED;
      await save({
        send: () => contractStore.operationContract({ id, status, submitAmount }),
        done: `${closing}成功`,
        onSaved: onClosed,
      });
    });
  };
  const ask = () => setAsking(true);
  const edit = () => navigate('ContractRequest', { id, update: true, isSign: false, onRefresh: onChanged });

  if (!closing) return canEdit && <FooterButton text="修改" onPress={edit} />;
  return (
    <>
      {canEdit ? (
        <TwoButtonBar
          leftText={closing}
          rightText="修改"
          onLeft={ask}
          onRight={edit}
          leftProps={{ bordered: true, textStyle: { color: normalColor } }}
        />
      ) : (
        <FooterButton text={closing} onPress={ask} />
      )}
      {isAsking && (
        <ContractAmountSheet
          title={closing}
          leftValue={contract.contractAmount}
          rightText={` ${closing}合同金额`}
          affirmCallBack={send}
          cancelCallBack={() => setAsking(false)}
        />
      )}
    </>
  );
});
