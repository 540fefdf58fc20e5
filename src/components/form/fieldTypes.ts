import { lazy } from 'react';
import { FieldTypeRegistry } from './registry';

const pictures = lazy(() => import('./fields/PictureUploadField'));
const input = lazy(() => import('./fields/InputRow'));

/** Each loads when a form first shows it. */
Object.assign(FieldTypeRegistry, {
  default: input,
  singleInput: input,
  numberInput: lazy(() => import('./fields/NumberInputField')),
  moneyInput: lazy(() => import('./fields/MoneyInputField')),
  textarea: lazy(() => import('./fields/TextareaField')),
  select: lazy(() => import('./fields/SelectField')),
  checkbox: lazy(() => import('./fields/CheckboxSelectField')),
  radio: lazy(() => import('./fields/RadioField')),
  radioButton: lazy(() => import('./fields/RadioButtonField')),
  datePicker: lazy(() => import('./fields/DatePickerField')),
  makeUpDatePicker: lazy(() => import('./fields/MakeUpDatePickerField')),
  selectDate: lazy(() => import('./fields/DateSelectField')),
  selectTime: lazy(() => import('./fields/TimeSelectField')),
  singleText: lazy(() => import('./fields/DetailRow')),
  singleDetailText: lazy(() => import('./fields/DetailTextField')),
  personSelect: lazy(() => import('./fields/PersonSelectField')),
  selectProject: lazy(() => import('./fields/ProjectSelectField')),
  selectContract: lazy(() => import('./fields/ContractSelectField')),
  selectAddress: lazy(() => import('./fields/AddressSelectField')),
  journeySelect: lazy(() => import('./fields/JourneySelectField')),
  vehicleSelect: lazy(() => import('./fields/VehicleSelectField')),
  selectSupplier: lazy(() => import('./fields/SupplierSelectField')),
  supplierInput: lazy(() => import('./fields/SupplierInputField')),
  fileUpload: lazy(() => import('./fields/FileUploadField')),
  pictureUpload: pictures,
  imagePicker: pictures,
  card: lazy(() => import('./fields/CardField')),
  suiteCard: lazy(() => import('./fields/SuiteCardForm')),
  cardArray: lazy(() => import('./fields/CardArrayField')),
  certificateSuite: lazy(() => import('./fields/CertificateSuite')),
  rangePicker: lazy(() => import('./fields/RangePickerField')),
  EXPENSE: lazy(() => import('./fields/ExpenseField')),
  SPORADIC_EXPENSE: lazy(() => import('./fields/SporadicExpenseField')),
  invoiceForm: lazy(() => import('./fields/InvoiceFormField')),
  selectMaterial: lazy(() => import('./fields/EditableMaterialTable')),
  selectStockMaterial: lazy(() => import('./fields/StockMaterialField')),
  tableMaterialForm: lazy(() => import('./fields/MaterialTableForm')),
  selectMaterialForm: lazy(() => import('./fields/MaterialSelectForm')),
  enquiryMaterialEdit: lazy(() => import('./fields/EnquiryMaterialEditor')),
  repairForm: lazy(() => import('./fields/RepairFormField')),
});
