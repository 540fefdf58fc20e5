import { FieldRow } from '../FieldRow';

/** In place of a field that can't be shown. */
export const UnavailableField = ({ label }: { label?: string }) => (
  <FieldRow label={label} placeholder="此项暂时无法显示" />
);
