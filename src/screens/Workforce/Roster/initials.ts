import type { ListSection } from '~/components/lists/SectionedList';

/** The first characters of each letter in the order of pinyin. */
const borders = [...'阿八嚓哒妸发旮哈讥咔垃妈拏噢妑七呥仨他穵夕丫帀'];
const letters = [...'ABCDEFGHJKLMNOPQRSTWXYZ'];
const OTHERS = '#';
/** Said otherwise as surnames. */
const surnames: Record<string, string> = { 曾: 'Z', 单: 'S', 解: 'X', 仇: 'Q', 区: 'O', 覃: 'Q', 查: 'Z' };

const compare = (() => {
  const plain = (a: string, b: string) => (a < b ? -1 : a > b ? 1 : 0);
  if (typeof Intl === 'undefined' || !Intl.Collator) return plain;
  return new Intl.Collator('zh-Hans-CN-u-co-pinyin').compare;
})();

/** Not every phone can order Chinese by pinyin. */
const knowsPinyin = borders.every((border, i) => i === 0 || compare(borders[i - 1], border) < 0);

/** The letter that a name begins with when it is spoken, or "#". */
export function initialOf(name: string | null | undefined) {
  const first = name?.trim()[0] ?? '';
  if (/[a-z]/i.test(first)) return first.toUpperCase();
  if (!knowsPinyin || !/\p{Script=Han}/u.test(first)) return OTHERS;
  return surnames[first] ?? letters[borders.findLastIndex((border) => compare(border, first) <= 0)] ?? OTHERS;
}

/** Rows in the order of their names, one section for each first letter; the others come last. */
export function byInitial<Row extends { name?: string | null }>(rows: readonly Row[]): ListSection<Row>[] {
  const sections = new Map<string, Row[]>();
  for (const row of [...rows].sort((a, b) => compare(a.name ?? '', b.name ?? ''))) {
    const initial = initialOf(row.name);
    const section = sections.get(initial);
    if (section) section.push(row);
    else sections.set(initial, [row]);
  }
  return [...letters, 'I', 'U', 'V', OTHERS]
    .sort((a, b) => (a === OTHERS ? 1 : b === OTHERS ? -1 : a < b ? -1 : 1))
    .flatMap((title) => ({ title, data: sections.get(title) ?? [] }))
    .filter(({ data }) => data.length);
}
