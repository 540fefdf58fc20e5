import { useFollowing } from '../hooks/useFollowing';
import { useLoaded } from '../hooks/useLoaded';
import { OptionList, type OptionListProps } from '../lists/OptionList';
import { loadingProps } from './loadingProps';

interface AsyncOptionListProps<T, Params> extends Omit<OptionListProps<T>, 'list'> {
  api: (params: Params) => Promise<readonly T[] | null | undefined>;
  params: Params;
}

/** One record out of a list that is loaded when the editor opens, and again for other parameters. */
export function AsyncOptionList<T extends object, Params>({ api, params, ...rest }: AsyncOptionListProps<T, Params>) {
  const [asked] = useFollowing(params);
  const { data, loading, reload } = useLoaded(() => api(asked), asked);
  return <OptionList emptyProps={loadingProps(loading, reload)} {...rest} list={data} />;
}
