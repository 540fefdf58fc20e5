import { useState } from 'react';
import { write } from '~/test/fill';
import { act, openAlone, screen } from '~/test/openModule';
import { tap } from '~/test/tap';
import ContactPhoneRow from '../fields/ContactPhoneRow';
import type { FormValues } from '../types';
import BuyerInfoRow, { type BuyerInfoRowProps } from './BuyerInfoRow';
import SupplierAccountRow, { type SupplierAccountRowProps } from './SupplierAccountRow';

let value: FormValues | null | undefined;
let setValue: (next: FormValues) => void;

/** Shows a row of a record that code can change too. */
async function openRow(Component: typeof ContactPhoneRow, props: BuyerInfoRowProps & SupplierAccountRowProps) {
  function Field() {
    const [record, setRecord] = useState(props.value);
    value = record;
    setValue = setRecord;
    return <Component {...props} value={record} onChange={setRecord} />;
  }
  await openAlone(<Field />);
}

test('contact and number change one member each, and the number keeps digits only', async () => {
  await openRow(ContactPhoneRow, { value: { id: 7, contactPhone: '138' } });
  await write('联系人', '张建国');
  await write('电话', '138 5710 1234-5');
  expect(value).toEqual({ id: 7, contactName: '张建国', contactPhone: '13857101234' });
  expect(screen.getByLabelText('电话').props).toMatchObject({ value: '13857101234', maxLength: 11 });
});

const account = [
  { dataKey: 'cashBankAccount', label: '银行账号', required: true, comConfig: { placeholder: '请输入银行账号' } },
  { dataKey: 'cashBank', label: '开户银行' },
];

test('what was typed in a closed sheet is there again, and saving leaves a newer voucher alone', async () => {
  await openRow(SupplierAccountRow, { value: { cashVoucher: ['旧.jpg'] }, columns: account });
  await tap('请输入');
  await write('开户银行', '工商银行');
  await tap('保存');
  expect(await screen.findByPlaceholderText('请输入银行账号')).toBeTruthy();
  await tap('取消');
  expect(value).toEqual({ cashVoucher: ['旧.jpg'] });

  await act(async () => setValue({ cashVoucher: ['新.jpg'], cashBankAccount: '6222' }));
  await tap('6222');
  expect((await screen.findByLabelText('开户银行')).props.value).toBe('工商银行');
  expect(screen.getByLabelText('银行账号').props.value).toBe('6222');
  await tap('保存');
  expect(value).toEqual({ cashVoucher: ['新.jpg'], cashBankAccount: '6222', cashBank: '工商银行' });
  expect(screen.queryByText('供应商账户信息')).toBeNull();
});

test('a person picked over the sheet is in it afterwards, and is named by the record', async () => {
  const columns = [
    { dataKey: 'deliveryAllAddress', label: '送货地址' },
    { dataKey: 'callUserInfo', type: 'personSelect', label: '叫料人', comConfig: { multi: false } },
  ];
  await openRow(BuyerInfoRow, {
    label: '送货至',
    columns,
    value: { deliveryAllAddress: '北门', callUserName: '旧人' },
  });
  await tap('北门');
  await write('送货地址', '南门');
  await tap('叫料人');
  expect(screen.queryByText('购货商信息')).toBeNull();
  await tap('林晓燕');
  expect((await screen.findByLabelText('送货地址')).props.value).toBe('南门');
  expect(screen.getByText('林晓燕')).toBeTruthy();
  await tap('保存');
  expect(value).toMatchObject({ deliveryAllAddress: '南门', callUserName: '林晓燕', callUserId: 'u2' });
});

test('rows that are only read open nothing', async () => {
  await openAlone(
    <>
      <BuyerInfoRow label="送货至" hasArrow={false} columns={account} value={{ deliveryAllAddress: '北门' }} />
      <SupplierAccountRow preview columns={account} value={{ cashBank: '工商银行' }} />
    </>,
  );
  await tap('北门');
  await tap('工商银行');
  expect(screen.queryByText('取消')).toBeNull();
});
