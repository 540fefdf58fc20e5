import { useState } from 'react';
import { PagedListStore } from '~/framework/PagedListStore';

/** A list like this one for one screen alone: it starts empty, and changes no other screen's rows. */
export function useOwnList<Row>(like: PagedListStore<Row>) {
  const [own] = useState(() => new PagedListStore<Row>(like.getListApi, like.root, like.getInitParams));
  return own;
}
