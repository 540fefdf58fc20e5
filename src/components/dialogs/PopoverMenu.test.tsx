import { useRef } from 'react';
import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { Text } from '../text/Text';
import { PopoverMenu, type PopoverMenuRef } from './PopoverMenu';

const tap = async (text: string) => fireEventAsync.press(await screen.findByText(text));

test('a choice is told to the menu and marked when it opens again', async () => {
  const onSelect = jest.fn();
  const actions = [
    { label: '全部', value: '' },
    { label: '审批中', value: 0 },
  ];
  await openAlone(<PopoverMenu text="筛选" labelStyle={{}} selectedIcon actions={actions} onSelect={onSelect} />);
  await tap('筛选');
  await tap('审批中');
  expect(onSelect).toHaveBeenCalledWith(0, actions[1]);
  expect(screen.queryByText('审批中')).toBeNull();

  await tap('筛选');
  expect(screen.getByText('审批中')).toHaveStyle({ color: '#3A79EF' });
  expect(screen.getByText('全部')).not.toHaveStyle({ color: '#3A79EF' });
});

test("an entry's own handler takes the place of the menu's, and can keep the menu open", async () => {
  const onSelect = jest.fn();
  const own = jest.fn((): boolean | undefined => false);
  await openAlone(
    <PopoverMenu text="更多" actions={[{ label: '评论' }, { label: '转审', onSelect: own }]} onAction={onSelect} />,
  );
  await tap('更多');
  await tap('转审');
  expect(own).toHaveBeenCalledWith(1);
  expect(onSelect).not.toHaveBeenCalled();

  own.mockReturnValue(undefined);
  await tap('转审');
  expect(screen.queryByText('转审')).toBeNull();
});

test('without entries it shows its overlay, until it is closed from outside', async () => {
  const Hint = () => {
    const menu = useRef<PopoverMenuRef>(null);
    return (
      <>
        <PopoverMenu ref={menu} text="说明" actions={[]} overlay={<Text>请填写全称</Text>} />
        <Text onPress={() => menu.current?.onClosed()}>够了</Text>
      </>
    );
  };
  await openAlone(<Hint />);
  await tap('说明');
  expect(screen.getByText('请填写全称')).toBeTruthy();
  await tap('够了');
  expect(screen.queryByText('请填写全称')).toBeNull();
});
