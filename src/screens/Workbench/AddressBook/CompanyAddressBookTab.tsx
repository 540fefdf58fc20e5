import BuildingIcon from 'lucide-react-native/icons/building';
import NetworkIcon from 'lucide-react-native/icons/network';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Spacer } from '~/components/layout/Dividers';
import type { RowInfo } from '~/components/lists/DataListRow';
import { RefreshList } from '~/components/lists/RefreshList';
import { navigate } from '~/navigation/navigate';
import { useFocusedCompanyInfo } from '~/screens/DataCenter/shared/useFocusedCompanyInfo';
import { CompanyHeader } from '~/screens/Workbench/shared/CompanyHeader';
import type { AddressBookEntry } from '~/services/Workbench/addressBook';
import { useStores } from '~/stores/useStores';
import { CompanySearchBar, GroupRow, openDepartment, Page } from './rows';

/** The company's departments, then its projects. */
export default function CompanyAddressBookTab() {
  const { companyInfo, setCompanyInfo } = useFocusedCompanyInfo();
  return (
    <Page>
      <CompanyHeader onChange={setCompanyInfo} />
      {companyInfo.companyId ? <CompanyStructureList key={companyInfo.companyId} /> : null}
    </Page>
  );
}

function CompanyStructureList() {
  const { addressBookStore } = useStores();
  const entries = useLoaded<readonly AddressBookEntry[]>(() => addressBookStore.fetchAddressBook());
  return (
    <>
      <CompanySearchBar />
      <Spacer />
      <RefreshList load={entries} data={entries.data} rowKey="departmentId" renderRow={entryRow} />
    </>
  );
}

function entryRow({ item, last }: RowInfo<AddressBookEntry>) {
  const { projectId, departmentName, sum } = item;
  const open = () =>
    projectId ? navigate('ProjectAddressBook', { projectId, projectName: departmentName, sum }) : openDepartment(item);
  return (
    <GroupRow
      icon={projectId ? BuildingIcon : NetworkIcon}
      name={departmentName}
      sum={sum}
      last={last}
      onPress={open}
    />
  );
}
