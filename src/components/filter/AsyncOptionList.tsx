import { useEffect, useState } from 'react';
import type { LoadingFlag } from '../../framework/loading';
import { OptionList, type OptionListProps } from '../OptionList';
import { loadingProps } from './loadingProps';
import { useStateFrom } from './useStateFrom';

export interface AsyncOptionListProps<T, Params> extends Omit<OptionListProps<T>, 'list'> {
  api: (params: Params) => Promise<readonly T[] | null | undefined>;
  params: Params;
}

/** One record out of a list that is loaded when the editor opens, and again for other parameters. */
export function AsyncOptionList<T extends object, Params>({ api, params, ...rest }: AsyncOptionListProps<T, Params>) {
  const [asked] = useStateFrom(params);
  const [attempt, setAttempt] = useState(0);
  const [list, setList] = useState<readonly T[]>([]);
  const [loading, setLoading] = useState<LoadingFlag>(1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: screens write `api` anew each time they draw
  useEffect(() => {
    let isNewest = true;
    const settle = (flag: LoadingFlag, answer = list) => {
      if (!isNewest) return;
      setList(answer);
      setLoading(flag);
    };
    setLoading(1);
    api(asked).then(
      (answer) => settle(0, answer ?? []),
      (error) => settle(error ?? {}),
    );
    return () => {
      isNewest = false;
    };
  }, [asked, attempt]);

  return <OptionList emptyProps={loadingProps(loading, () => setAttempt(attempt + 1))} {...rest} list={list} />;
}
