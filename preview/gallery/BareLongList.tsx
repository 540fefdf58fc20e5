import { FlatList } from 'react-native';
import { MaterialRow } from './MaterialRow';
import { materials } from './rows';

/** What `LongList` is measured against. */
export default function BareLongList() {
  return (
    <FlatList
      data={materials}
      keyExtractor={(material) => material.id}
      renderItem={({ item }) => <MaterialRow material={item} />}
    />
  );
}
