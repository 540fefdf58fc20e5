import { useState } from 'react';
import { fireEvent, openAlone, screen, waitFor } from '~/test/openModule';
import { tap } from '~/test/tap';
import { Cancelled } from '~/utils/feedback';
import { type RectifyReply, RectifyReplyModal, type RectifyReplyModalProps } from './RectifyReplyModal';

const Reply = ({ onConfirm }: Pick<RectifyReplyModalProps, 'onConfirm'>) => {
  const [visible, setVisible] = useState(true);
  return <RectifyReplyModal visible={visible} onCancel={() => setVisible(false)} onConfirm={onConfirm} />;
};

const input = () => screen.getByPlaceholderText('请输入整改回复');

test('quick replies join what was typed, and a refused reply stays for the next try', async () => {
  const sent: RectifyReply[] = [];
  await openAlone(
    <Reply
      onConfirm={async (reply) => {
        sent.push(reply);
        if (sent.length === 1) throw new Cancelled('服务繁忙');
      }}
    />,
  );
  await screen.findByText('快捷回复 (点击选中)');
  fireEvent.changeText(input(), '钢筋已重绑');
  await tap('整改已完成');
  await tap('确定');
  const content = '钢筋已重绑 整改已完成';
  expect(input().props.value).toBe(content);
  await tap('确定');
  await waitFor(() => expect(input().props.value).toBe(''));
  expect(sent).toEqual([
    { content, pictures: [] },
    { content, pictures: [] },
  ]);

  fireEvent.changeText(input(), '字'.repeat(93));
  await tap('我知道了，下次会注意');
  await tap('整改已完成');
  expect(input().props.value).toBe(`${'字'.repeat(93)} 整改已完成`);
});
