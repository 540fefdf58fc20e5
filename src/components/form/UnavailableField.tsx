import { FieldRow } from './FieldRow';

/** In place of a field that can't be shown. */
export default function UnavailableField({ label }: { label?: string }) {
  return <FieldRow label={label} placeholder="此项暂时无法显示" />;
}
