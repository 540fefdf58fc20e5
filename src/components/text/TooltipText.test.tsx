import { fireEventAsync, openAlone, screen } from '~/test/openModule';
import { TooltipText } from './TooltipText';

test('a pressed text shows itself whole until it is left', async () => {
  await openAlone(<TooltipText numberOfLines={1}>C30 泵送混凝土，含外加剂及运输</TooltipText>);
  await fireEventAsync.press(await screen.findByText(/^C30/));
  const [cut, whole] = screen.getAllByText(/^C30/).map((text) => text.props.numberOfLines);
  expect([cut, whole]).toEqual([1, undefined]);
  await fireEventAsync.press(screen.getByLabelText('关闭'));
  expect(screen.getAllByText(/^C30/)).toHaveLength(1);
});
