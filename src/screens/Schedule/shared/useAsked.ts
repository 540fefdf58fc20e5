import { useRef, useState } from 'react';

/**
 * What a date sheet is open for. `turn` is the sheet's key: it begins afresh each time, but still has what was chosen
 * where that was refused.
 */
export function useAsked<Subject>() {
  const [asked, setAsked] = useState<{ subject: Subject; turn: number; isOpen: boolean }>();
  const refused = useRef<Subject>(undefined);

  return {
    asked,
    open: (subject: Subject) => {
      const isRepeated = refused.current === subject;
      refused.current = undefined;
      setAsked((last) => ({ subject, turn: (last?.turn ?? 0) + (isRepeated ? 0 : 1), isOpen: true }));
    },
    close: () => setAsked((last) => last && { ...last, isOpen: false }),
    /** Tells that what was chosen for it didn't hold. */
    refuse: (subject: Subject) => {
      refused.current = subject;
    },
  };
}
