import { waitForElementToBeRemoved } from '@testing-library/react-native';
import { useState } from 'react';
import { settings } from '~/settings';
import { act, fireEventAsync, openAlone, screen } from '~/test/openModule';
import { Toast } from '~/utils/feedback';
import { Text } from '../text/Text';
import { SlideModal } from './SlideModal';

const Steps = () => {
  const [step, setStep] = useState('');
  return (
    <>
      <SlideModal visible={step === 'dialog'}>
        <Text>确定作废？</Text>
      </SlideModal>
      <SlideModal visible={step === 'sheet'} animationType="slide">
        <Text onPress={() => setStep('dialog')}>作废</Text>
      </SlideModal>
      <Text onPress={() => setStep('sheet')}>更多</Text>
    </>
  );
};

test('on an iPhone a dialog chosen from a sheet waits until the sheet has gone', async () => {
  await openAlone(<Steps />);
  const animations = jest.replaceProperty(settings, 'animations', true);
  await fireEventAsync.press(screen.getByText('更多'));
  await fireEventAsync.press(screen.getByText('作废'));
  expect(screen.queryByText('确定作废？')).toBeNull();
  expect(await screen.findByText('确定作废？')).toBeTruthy();
  animations.restore();
});

test('a message said while a dialog is open is drawn once, inside it', async () => {
  await openAlone(
    <SlideModal visible>
      <Text>新增机械</Text>
    </SlideModal>,
  );
  await act(async () => Toast.show('请先填写名称', { duration: 50 }));
  expect(screen.getAllByText('请先填写名称')).toHaveLength(1);
  await waitForElementToBeRemoved(() => screen.getByText('请先填写名称'));
});
