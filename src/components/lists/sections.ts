/** Sections as the platform's list needs them: none missing, and each with its rows, be it none. */
export const wholeSections = <Section extends { data: readonly unknown[] }>(
  sections: readonly (Section | null | undefined)[] | null | undefined,
) => (sections ?? []).flatMap((section) => (section ? [section.data ? section : { ...section, data: [] }] : []));
