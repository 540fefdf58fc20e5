import type { SiteProblem } from '~/services/Diary/diary';

const kindsFromTop = (problems: readonly SiteProblem[]) =>
  [...problems].sort((one, other) => (other.type ?? 0) - (one.type ?? 0));

/** What is still open, then what is put right. */
export const sectionsOf = (problems: readonly SiteProblem[] | null | undefined) =>
  [
    { title: '未整改问题', list: kindsFromTop((problems ?? []).filter(({ status }) => status === 0)) },
    { title: '已整改问题', list: kindsFromTop((problems ?? []).filter(({ status }) => status === 1)) },
  ].filter(({ list }) => list.length);
