import { observer } from 'mobx-react-lite';
import { useHeaderButton } from '~/components/hooks/useHeaderButton';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import { navigate, push } from '~/navigation/navigate';
import { isFolder, type TemplateNode } from '~/stores/Contract/contractTrees';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { TemplateFolder } from './TemplateFolder';

const open = (list: TemplateNode[], name: string) =>
  push('ContractTemplateList', { list, isSystem: name === '系统默认模板' && !list.some(isFolder) });

export default observer(function ContractTemplate() {
  const { contractStore } = useStores();
  const { loading, reload } = useLoaded(() => contractStore.fetchContractTemplate());
  useHeaderButton('新增', () => navigate('ContractTemplateUpload'), { color: whiteColor });
  return (
    <LoadState loading={loading} onRefresh={reload}>
      {() => <TemplateFolder list={contractStore.contractTemplate} onOpen={open} />}
    </LoadState>
  );
});
