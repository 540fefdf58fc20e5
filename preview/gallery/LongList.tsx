import { useState } from 'react';
import { PagedListView } from '~/components/lists/PagedListView';
import { PagedListStore } from '~/framework/PagedListStore';
import { MaterialRow } from './MaterialRow';
import { type Material, materials } from './rows';

/** Every row loaded at once, to be compared with the same rows in a bare list. */
export default function LongList() {
  const [store] = useState(
    () => new PagedListStore<Material>(async () => ({ records: materials, total: materials.length, pages: 1 })),
  );
  return <PagedListView store={store} renderRow={({ item }) => <MaterialRow material={item} />} />;
}
