import Pencil from 'lucide-react-native/icons/pencil';
import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { StockQuantityInput } from './StockQuantityInput';

const pencils = () => screen.UNSAFE_queryAllByType(Pencil).length;

test('a pencil invites to type while an input is empty and left alone', async () => {
  await openAlone(
    <>
      <StockQuantityInput value={0} />
      <StockQuantityInput value="" placeholder="数量" />
    </>,
  );
  const input = screen.getByPlaceholderText('数量');
  expect(pencils()).toBe(1);
  await fireEventAsync(input, 'focus');
  expect(pencils()).toBe(0);
  await fireEventAsync(input, 'blur');
  expect(pencils()).toBe(1);
});

test('a disabled input takes nothing and does not invite to', async () => {
  await openAlone(<StockQuantityInput disabled value="" placeholder="数量" />);
  expect([screen.getByPlaceholderText('数量').props.editable, pencils()]).toEqual([false, 0]);
});
