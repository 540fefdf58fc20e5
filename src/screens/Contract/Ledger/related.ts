import type { ContractDetailRecord } from '~/services/Contract/contract';
import type { ContractAttachment } from './routes';

export const supplementsOf = ({ sonBudgetContractsList }: ContractDetailRecord) =>
  sonBudgetContractsList?.filter((one) => one?.nature === 2) ?? [];

export const attachmentsOf = ({ contractAccessoryList }: ContractDetailRecord): ContractAttachment[] =>
  contractAccessoryList?.filter((file) => file?.url).map(({ name, url }) => ({ name, realUrl: url })) ?? [];
