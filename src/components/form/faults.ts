import { type RefObject, useState } from 'react';
import type { SchemaFormHandle } from './SchemaForm';

/** What keeps a form from being sent: the name of the field, and the words for the person. */
export type Fault = readonly [field: string, message: string];

/** The first check that fails. */
export function faultOf(checks: readonly (readonly [fails: unknown, ...fault: Fault])[]): Fault | undefined {
  const first = checks.find(([fails]) => fails);
  return first && [first[1], first[2]];
}

/** Marks the field that a check has found wrong, also one outside of the `SchemaForm` that lies in a `MarkedField`. */
export function useFaults(handle?: RefObject<SchemaFormHandle | null>) {
  const [fault, setFault] = useState<Fault>();
  return {
    /** For the `check` of a save: marks the field and hands back the words. Without a fault no field is marked. */
    mark(found?: Fault) {
      setFault(found && [...found]);
      handle?.current?.form.refuse(found?.[0]);
      return found?.[1];
    },
    /** The `refusal` of a `MarkedField`. */
    of: (field: string) => fault?.[0] === field && fault,
  };
}
