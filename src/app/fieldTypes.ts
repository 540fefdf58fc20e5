import { FieldTypeRegistry } from '~/components/form/registry';
import { later } from '~/framework/later';

const pictures = later(() => import('~/components/form/fields/PictureUploadField'));
const input = later(() => import('~/components/form/fields/InputRow'));

/** Each loads when a form first shows it. */
Object.assign(FieldTypeRegistry, {
  default: input,
  singleInput: input,
  numberInput: later(() => import('~/components/form/fields/NumberInputField')),
  moneyInput: later(() => import('~/components/form/fields/MoneyInputField')),
  textarea: later(() => import('~/components/form/fields/TextareaField')),
  select: later(() => import('~/components/form/fields/SelectField')),
  checkbox: later(() => import('~/components/form/fields/CheckboxSelectField')),
  radio: later(() => import('~/components/form/fields/RadioField')),
  radioButton: later(() => import('~/components/form/fields/RadioButtonField')),
  datePicker: later(() => import('~/components/form/fields/DatePickerField')),
  makeUpDatePicker: later(() => import('~/components/form/fields/MakeUpDatePickerField')),
  selectDate: later(() => import('~/components/form/fields/DateSelectField')),
  selectTime: later(() => import('~/components/form/fields/TimeSelectField')),
  singleText: later(() => import('~/components/form/fields/DetailRow')),
  singleDetailText: later(() => import('~/components/form/fields/DetailTextField')),
  personSelect: later(() => import('~/components/form/business/PersonSelectField')),
  selectProject: later(() => import('~/components/form/business/ProjectSelectField')),
  selectContract: later(() => import('~/components/form/business/ContractSelectField')),
  selectAddress: later(() => import('~/components/form/business/AddressSelectField')),
  journeySelect: later(() => import('~/components/form/fields/JourneySelectField')),
  vehicleSelect: later(() => import('~/components/form/fields/VehicleSelectField')),
  selectSupplier: later(() => import('~/components/form/business/SupplierSelectField')),
  supplierInput: later(() => import('~/components/form/business/SupplierInputField')),
  fileUpload: later(() => import('~/components/form/fields/FileUploadField')),
  pictureUpload: pictures,
  imagePicker: pictures,
  card: later(() => import('~/components/form/fields/CardField')),
  suiteCard: later(() => import('~/components/form/fields/SuiteCardForm')),
  cardArray: later(() => import('~/components/form/fields/CardArrayField')),
  certificateSuite: later(() => import('~/components/form/fields/CertificateSuite')),
  rangePicker: later(() => import('~/components/form/fields/RangePickerField')),
  EXPENSE: later(() => import('~/screens/Expense/Reimbursement/shared/ExpenseField')),
  SPORADIC_EXPENSE: later(() => import('~/screens/Expense/Reimbursement/shared/SporadicExpenseField')),
  invoiceForm: later(() => import('~/screens/Expense/Invoice/shared/InvoiceFormField')),
  selectMaterial: later(() => import('~/screens/Material/shared/EditableMaterialTable')),
  selectStockMaterial: later(() => import('~/screens/Material/shared/StockMaterialField')),
  tableMaterialForm: later(() => import('~/screens/Material/shared/MaterialTableForm')),
  selectMaterialForm: later(() => import('~/screens/Material/shared/MaterialSelectForm')),
  enquiryMaterialEdit: later(() => import('~/screens/Inquiry/shared/EnquiryMaterialEditor')),
  repairForm: later(() => import('~/screens/Machinery/ScaffoldLease/shared/RepairFormField')),
});
