import { byInitial, initialOf } from './initials';

test.each([
  ['王伟', 'W'],
  ['阿卜杜热合曼·买买提', 'A'],
  ['张三', 'Z'],
  ['罗木生', 'L'],
  ['荣华', 'R'],
  ['孙小军', 'S'],
  ['曾祥林', 'Z'],
  ['Ivan', 'I'],
  ['', '#'],
  [null, '#'],
  ['·张', '#'],
])('%s stands under %s', (name, letter) => {
  expect(initialOf(name)).toBe(letter);
});

test('rows stand under their letters, those without one last', () => {
  const rows = ['张三', '', '李四', '刘一', 'Ivan'].map((name) => ({ name }));
  expect(byInitial(rows).map(({ title, data }) => [title, ...data.map(({ name }) => name)])).toEqual([
    ['I', 'Ivan'],
    ['L', '李四', '刘一'],
    ['Z', '张三'],
    ['#', ''],
  ]);
});
