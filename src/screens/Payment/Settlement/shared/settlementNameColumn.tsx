import type { TableColumn } from '~/components/table/tableProps';
import { push } from '~/navigation/navigate';
import { settings } from '~/settings';
import { getRootStore } from '~/stores/RootStore';
import { LinkText } from './LinkText';

/** Shows a settlement as the web console does. */
export const openSettlementPage = (id: string) =>
  push('WebViewPage', {
    url: `${getRootStore().newHtmlHost ?? settings.consoleUrl}share/settlement/index?id=${encodeURIComponent(id)}`,
    title: '结算单详情',
  });

/** A settlement's name, which opens its page in the web console. */
export const settlementNameColumn: TableColumn = {
  title: '结算名称',
  dataIndex: 'name',
  align: 'center',
  render: (name, { id }) => <LinkText content={`${name ?? ''}结算单`} onPress={() => openSettlementPage(id)} />,
};
