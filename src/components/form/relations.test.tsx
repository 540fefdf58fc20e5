import { openForm } from '~/test/openForm';
import { act, fireEventAsync, screen } from '~/test/openModule';
import { getEffects } from './relations';
import type { FieldRelationConfig, FormFieldSchema } from './types';

const project = { id: 7, name: '人才公寓', manager: { phone: '138' } };
const none = { props: {}, isHidden: false, isReset: false };

test.each<[string, FieldRelationConfig, object, object, object]>([
  [
    '"touch" keeps the first message',
    { a: { prev: 'touch', prevMsg: '先选甲' }, b: { prev: 'touch', prevMsg: '先选乙', props: { x: true } } },
    {},
    {},
    { ...none, touchMessage: '先选甲', props: { x: undefined } },
  ],
  [
    '"hidden" ends the run',
    { a: { prev: 'touch', prevMsg: '先选甲' }, b: { prev: 'hidden' }, c: { props: { x: true } } },
    { c: 1 },
    {},
    { ...none, isHidden: true },
  ],
  ['a member is taken over', { a: { defaultValue: 'id' } }, { a: project }, {}, { ...none, taken: { value: 7 } }],
  [
    'a member given by key',
    { a: { defaultValue: { key: 'name' } } },
    { a: project },
    {},
    { ...none, taken: { value: '人才公寓' } },
  ],
  ['the whole value', { a: { defaultValue: true } }, { a: project }, {}, { ...none, taken: { value: project } }],
  [
    'a value that is no record',
    { a: { defaultValue: 'id' } },
    { a: '文本' },
    {},
    { ...none, taken: { value: '文本' } },
  ],
  [
    'an emptied source clears',
    { a: { defaultValue: 'id' } },
    {},
    { a: project },
    { ...none, taken: { value: undefined } },
  ],
  ['a source that never was does not', { a: { defaultValue: 'id' } }, {}, {}, none],
  ['another value resets', { a: { init: true } }, { a: 2 }, { a: 1 }, { ...none, isReset: true }],
  ['a first value does not', { a: { init: true } }, { a: 2 }, {}, none],
  ['nor does an equal one', { a: { init: true } }, { a: { ...project } }, { a: project }, none],
  [
    'properties come from paths',
    { 's.a': { props: { all: true, phone: 'manager.phone' } } },
    { s: { a: project } },
    {},
    { ...none, props: { all: project, phone: '138' } },
  ],
])('%s', (_, config, values, before, effects) => {
  expect(getEffects(config, values, before)).toEqual(effects);
});

test('a field waits for its source, takes from it and starts afresh with another', async () => {
  const place: FormFieldSchema = {
    dataKey: 'place',
    label: '施工部位',
    relations: ['project'],
    relationConfig: { project: { prev: 'touch', prevMsg: '请先选择项目', init: true, props: { unit: 'name' } } },
  };
  const { form } = await openForm([
    { dataKey: 'project', component: () => null },
    place,
    { dataKey: 'nowhere', relations: ['x'] },
  ]);
  await fireEventAsync(screen.getByText('施工部位'), 'responderRelease');
  expect(screen.getByText('请先选择项目')).toBeTruthy();

  await act(() => form.setFieldsValue({ project }));
  expect(screen.getByText(' 人才公寓')).toBeTruthy();
  await fireEventAsync.changeText(screen.getByLabelText('施工部位'), '三层');
  await act(() => form.setFieldsValue({ project: { id: 8, name: '幼儿园' } }));
  expect(form.getFieldValue('place')).toBeUndefined();
  expect(screen.getByLabelText('施工部位').props.value).toBe('');
});

test('a draft brings its own value, and fields given anew leave what was typed', async () => {
  const items = (): FormFieldSchema[] => [
    { dataKey: 'project', component: () => null },
    {
      dataKey: 'place',
      label: '施工部位',
      relations: ['project'],
      relationConfig: { project: { init: true, defaultValue: 'name' } },
    },
  ];
  const { form, rerender } = await openForm(items(), { data: { project } });
  expect(form.getFieldValue('place')).toBe('人才公寓');
  await fireEventAsync.changeText(screen.getByLabelText('施工部位'), '三层');
  await rerender({ formItems: items() });
  expect(form.getFieldValue('place')).toBe('三层');

  await act(() => form.setFieldsValue({ project: { id: 8, name: '幼儿园' }, place: '屋面' }));
  expect(form.getFieldValue('place')).toBe('屋面');
  await act(() => form.setFieldsValue({ project }));
  expect(form.getFieldValue('place')).toBe('人才公寓');
});
