import type { InvoiceAccessory } from '~/services/Expense/invoice';
import type { UploadedFile } from '~/utils/files';

/** An attachment of a first-generation invoice as the kit shows it. */
export const toFile = (accessory: InvoiceAccessory): UploadedFile => ({
  name: accessory.contractAccessoryName ?? '',
  url: accessory.contractAccessoryRealUrl || accessory.contractAccessoryUrl || '',
});
