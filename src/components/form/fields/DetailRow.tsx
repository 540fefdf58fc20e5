import { memo } from 'react';
import { FieldRow, type FieldRowProps } from '../FieldRow';

/** A value that is only read. It is drawn again only when a property changes. */
const DetailRow = memo(function DetailRow(row: FieldRowProps) {
  return <FieldRow isDetail inline placeholder="-" {...row} />;
});

export default DetailRow;

/** The same, by the name that tables of such rows use. */
export const PureDetailRow = DetailRow;
