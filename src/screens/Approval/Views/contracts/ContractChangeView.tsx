import { StyleSheet } from 'react-native';
import { SectionGap } from '~/components/layout/Dividers';
import { Text } from '~/components/text/Text';
import { InfoRows } from '../parts/Items';
import { type Fields, textOf } from '../parts/values';
import { ApprovalSectionTitle } from '../shared/ApprovalSectionTitle';
import { ContractLists, type ContractListsRecord } from '../shared/ContractLists';

type ContractChangeRecord = ContractListsRecord & Fields<'reason' | 'contractName' | 'partyBUnit' | 'contractNumber'>;

export default function ContractChangeView({ data }: { data: ContractChangeRecord }) {
  return (
    <>
      <ApprovalSectionTitle title="变更原因" />
      <Text style={styles.reason}>{textOf(data.reason)}</Text>
      <ApprovalSectionTitle title="合同信息" />
      <InfoRows
        items={[
          ['合同名称', data.contractName],
          ['供应商', data.partyBUnit],
          ['合同编号', data.contractNumber],
          ['修改原因', data.reason],
        ]}
      />
      <SectionGap />
      <ContractLists contract={data} isChange />
    </>
  );
}

const styles = StyleSheet.create({
  reason: { paddingHorizontal: 16, fontSize: 15, lineHeight: 21 },
});
