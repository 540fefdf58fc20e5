import { useEffect } from 'react';
import type { LoadingFlag } from '~/framework/loading';
import { OptionList } from '../lists/OptionList';
import { loadingProps } from './loadingProps';

/** What a screen may say about a list whose records lie in a store. */
export interface StoreListProps<T> {
  projectId?: string;
  type?: number;
  /** Offered in place of what the service knows. */
  userList?: readonly T[];
  placeholder?: string;
  value?: T | string;
  /** Gets the record, or only what identifies it when `isObject` is false. */
  onChange?: (value?: T | string) => void;
  isObject?: boolean;
}

interface StoreOptionListProps<T> extends StoreListProps<T> {
  list: readonly T[];
  loading: LoadingFlag;
  load: () => void;
  setList: (list: readonly T[]) => void;
  labelKey: keyof T & string;
  rowKey: keyof T & string;
}

/** One record out of a store's list, which other screens see as well. */
export function StoreOptionList<T extends object>({
  list,
  loading,
  load,
  setList,
  labelKey,
  rowKey,
  projectId,
  type,
  userList,
  placeholder,
  value,
  onChange,
  isObject = true,
}: StoreOptionListProps<T>) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: loaded once for each project and type
  useEffect(() => {
    if (userList?.length) setList(userList);
    else load();
  }, [projectId, type]);

  return (
    <OptionList
      list={list}
      labelKey={labelKey}
      rowKey={rowKey}
      placeholder={placeholder}
      value={value && typeof value !== 'object' ? ({ [rowKey]: value } as T) : (value as T)}
      onChange={(record) => onChange?.(isObject ? record : (record?.[rowKey] as string | undefined))}
      emptyProps={loadingProps(loading, load)}
    />
  );
}
