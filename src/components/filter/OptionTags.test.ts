import { pickTag } from './OptionTags';

test.each([
  ['one at a time', false, ['甲'], ['甲']],
  ['the chosen one again', false, ['甲', '甲'], ['甲']],
  ['several in place of 全部', true, ['甲', '乙'], ['甲', '乙']],
  ['全部 in place of several', true, ['甲', '乙', '全部'], ['全部']],
  ['the last one taken back', true, ['甲', '甲'], []],
])('%s', (_, multi, taps, chosen) => {
  const tags = ['全部', '甲', '乙'].map((title) => ({ title, select: title === '全部' }));
  for (const title of taps) pickTag(tags, tags.find((tag) => tag.title === title) as (typeof tags)[0], multi);
  expect(tags.filter((tag) => tag.select).map((tag) => tag.title)).toEqual(chosen);
});
