import { CompanyList } from './CompanyList';

export default function InvoicePendingCompanyList() {
  return <CompanyList isHandled={false} />;
}
