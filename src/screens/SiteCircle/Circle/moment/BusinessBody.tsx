import { DataTable } from '~/components/table/DataTable';
import { FormatValue } from '~/components/text/FormatValue';
import { businessOrigins } from './businessOrigins';
import { HeaderText, MomentHeader, type MomentPartProps } from './MomentHeader';

/** A business record as a table of one row. */
export function BusinessBody({ origin, ...part }: MomentPartProps & { origin: string }) {
  const { title, status, columns, rows } = businessOrigins[origin];
  const { publisher } = part.data;
  const content = part.data.content ?? {};
  return (
    <>
      <MomentHeader {...part} person={publisher ?? {}}>
        <HeaderText text={typeof title === 'string' ? title : title(content)} />
        {status && content[status.field] != null ? (
          <FormatValue type="tag" value={content[status.field]} values={status.types} />
        ) : null}
      </MomentHeader>
      <DataTable
        columns={typeof columns === 'function' ? columns(content) : columns}
        dataSource={rows?.(content) ?? [content]}
        borderColor="#E5E5E5"
      />
    </>
  );
}
