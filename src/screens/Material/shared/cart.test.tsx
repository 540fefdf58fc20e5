import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { tap } from '~/test/tap';
import { CartMaterialItem } from './CartMaterialItem';
import { MaterialNameCell } from './MaterialNameCell';

test.each([
  [{ addSource: 1, source: 2 }, {}, true],
  [{ origin: '2' }, {}, true],
  [{ addSource: 1 }, {}, false],
  [{ origin: 2 }, { hasTag: false }, false],
  [{ addSource: 2 }, { materialOrigin: 0 }, false],
])('%j with %j is marked as beyond the budget: %s', async (row, settings, isMarked) => {
  await openAlone(<MaterialNameCell data={{ materialName: '黄砂', ...row }} {...settings} />);
  await screen.findByText('黄砂');
  expect(Boolean(screen.queryByText('预算外'))).toBe(isMarked);
});

test('a material leaves the cart by the left button only', async () => {
  const onClose = jest.fn();
  await openAlone(<CartMaterialItem data={{ materialName: '黄砂' }} onClose={onClose} />);
  await fireEventAsync.press(await screen.findByLabelText('删除黄砂'));
  await tap('我再想想');
  expect(onClose).not.toHaveBeenCalled();
  await fireEventAsync.press(await screen.findByLabelText('删除黄砂'));
  await tap('删除');
  expect(onClose).toHaveBeenCalledTimes(1);
});
