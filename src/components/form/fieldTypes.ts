import { later } from '../later';
import { FieldTypeRegistry } from './registry';

const pictures = later(() => import('./fields/PictureUploadField'));
const input = later(() => import('./fields/InputRow'));

/** Each loads when a form first shows it. */
Object.assign(FieldTypeRegistry, {
  default: input,
  singleInput: input,
  numberInput: later(() => import('./fields/NumberInputField')),
  moneyInput: later(() => import('./fields/MoneyInputField')),
  textarea: later(() => import('./fields/TextareaField')),
  select: later(() => import('./fields/SelectField')),
  checkbox: later(() => import('./fields/CheckboxSelectField')),
  radio: later(() => import('./fields/RadioField')),
  radioButton: later(() => import('./fields/RadioButtonField')),
  datePicker: later(() => import('./fields/DatePickerField')),
  makeUpDatePicker: later(() => import('./fields/MakeUpDatePickerField')),
  selectDate: later(() => import('./fields/DateSelectField')),
  selectTime: later(() => import('./fields/TimeSelectField')),
  singleText: later(() => import('./fields/DetailRow')),
  singleDetailText: later(() => import('./fields/DetailTextField')),
  personSelect: later(() => import('./fields/PersonSelectField')),
  selectProject: later(() => import('./fields/ProjectSelectField')),
  selectContract: later(() => import('./fields/ContractSelectField')),
  selectAddress: later(() => import('./fields/AddressSelectField')),
  journeySelect: later(() => import('./fields/JourneySelectField')),
  vehicleSelect: later(() => import('./fields/VehicleSelectField')),
  selectSupplier: later(() => import('./fields/SupplierSelectField')),
  supplierInput: later(() => import('./fields/SupplierInputField')),
  fileUpload: later(() => import('./fields/FileUploadField')),
  pictureUpload: pictures,
  imagePicker: pictures,
  card: later(() => import('./fields/CardField')),
  suiteCard: later(() => import('./fields/SuiteCardForm')),
  cardArray: later(() => import('./fields/CardArrayField')),
  certificateSuite: later(() => import('./fields/CertificateSuite')),
  rangePicker: later(() => import('./fields/RangePickerField')),
  EXPENSE: later(() => import('./fields/ExpenseField')),
  SPORADIC_EXPENSE: later(() => import('./fields/SporadicExpenseField')),
  invoiceForm: later(() => import('./fields/InvoiceFormField')),
  selectMaterial: later(() => import('./fields/EditableMaterialTable')),
  selectStockMaterial: later(() => import('./fields/StockMaterialField')),
  tableMaterialForm: later(() => import('./fields/MaterialTableForm')),
  selectMaterialForm: later(() => import('./fields/MaterialSelectForm')),
  enquiryMaterialEdit: later(() => import('./fields/EnquiryMaterialEditor')),
  repairForm: later(() => import('./fields/RepairFormField')),
});
