import type { ComponentType } from 'react';
import { later } from '~/framework/later';
import { addressText, type Fields, joined, type List, listOf } from '../parts/values';
import { ViewOnItsWay } from './detailsOnTheirWay';
import {
  Checkbox,
  Choice,
  ContractUpload,
  Default,
  FileUpload,
  PictureUpload,
  Radio,
  RangerPicker,
  SelectContract,
} from './displays';
import { type DisplayProps, ListItemDetail } from './ListItemDetail';

const namesOf = (people: List<Fields<'orgName' | 'userName'>>) =>
  joined(
    listOf(people).map((person) => person.orgName || person.userName),
    '，',
  );

/** By a field's type, what shows its value without letting anyone change it. */
export const DisplayFieldRegistry: Readonly<Record<string, ComponentType<DisplayProps>>> = {
  default: ListItemDetail,
  rangePicker: RangerPicker,
  pictureUpload: PictureUpload,
  imagePicker: PictureUpload,
  personSelect: Default(namesOf),
  radio: Radio,
  select: Choice,
  radioButton: Choice,
  selectContract: SelectContract,
  selectProject: Default('projectName'),
  selectAddress: Default(addressText),
  checkbox: Checkbox,
  contractUpload: ContractUpload,
  fileUpload: FileUpload,
  selectSupplier: Default('supplierName'),
  supplierInput: Default('supplierName'),
  showEnquiryMaterialForm: later<DisplayProps>(() => import('./EnquiryMaterialForm'), ViewOnItsWay),
  materialList: later<DisplayProps>(() => import('../purchasing/MaterialListDetail'), ViewOnItsWay),
};
