/** A record's own values in the order of its keys. */
export const getObjectValues = <Value>(record: Readonly<Record<string, Value>>) => Object.values(record);

/** Whether a value says nothing; 0 and false do say something. */
export const isEmpty = (value: unknown) => value === undefined || value === null || value === '';

/** What is known, with what the answer has to say about it: a null or a missing field in an answer is no value. */
export function overlaid<Known extends object, Answer extends object>(known: Known, answer: Answer | null | undefined) {
  const said = Object.entries(answer ?? {}).filter(([, value]) => value !== null && value !== undefined);
  return { ...known, ...Object.fromEntries(said) } as Known & Answer;
}

/** Of several lists in an answer the first that has rows. */
export const firstFilled = <Row>(...lists: (readonly Row[] | null | undefined)[]): readonly Row[] =>
  lists.find((list) => list?.length) ?? [];
