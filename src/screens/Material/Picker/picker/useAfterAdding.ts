import { reaction } from 'mobx';
import { useEffect } from 'react';
import { useStable } from '~/components/hooks/useStable';
import { usePicker } from './usePicker';

/** Calls back when new materials have joined the library, so that a list of it can show them. */
export function useAfterAdding(onAdded: () => unknown) {
  const store = usePicker();
  const tell = useStable(onAdded);
  useEffect(
    () =>
      reaction(
        () => store.additions,
        () => tell(),
      ),
    [store, tell],
  );
}
