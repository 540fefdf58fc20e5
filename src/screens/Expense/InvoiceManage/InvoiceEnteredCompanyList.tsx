import { CompanyList } from './CompanyList';

export default function InvoiceEnteredCompanyList() {
  return <CompanyList isHandled />;
}
