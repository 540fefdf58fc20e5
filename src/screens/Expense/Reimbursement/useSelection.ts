import { useState } from 'react';

/** The chosen rows in the order in which they were ticked; also such as no list shows. */
export function useSelection<Row extends { id?: string }>(initial?: readonly Row[] | null) {
  const [selected, setSelected] = useState<readonly Row[]>(initial ?? []);
  const isSelected = ({ id }: Row) => selected.some((one) => one.id === id);
  const toggle = (row: Row) =>
    setSelected(isSelected(row) ? selected.filter(({ id }) => id !== row.id) : [...selected, row]);
  return { selected, setSelected, isSelected, toggle };
}
