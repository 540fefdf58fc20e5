/** A firm that the company buys from, leases from or lets work, as lists and pickers pass it. */
export interface SupplierRecord {
  supplierId: string;
  supplierName?: string | null;
  /** 1 lessors, 2 subcontractors, 3 labour, 4 material, 5 others. */
  supplierType?: number | null;
  /** 1 when nobody may choose it. */
  disableStatus?: number | null;
  contactsInfo?: readonly { contactUser?: string; contactPhone?: string }[] | null;
  /** The first of its contacts. */
  contactUser?: string | null;
  contactPhone?: string | null;
  companyId?: string | null;
}
