import type { ReactNode } from 'react';
import type { UploadedFile } from '~/utils/files';
import { Inset } from '../parts/blocks';
import { InfoRows, type Item, StackedItems } from '../parts/Items';
import type { Fields, List, Scalar } from '../parts/values';
import { ApprovalSectionTitle } from '../shared/ApprovalSectionTitle';
import { AttachmentPreviewList } from '../shared/AttachmentPreviewList';

export type LaborRecord = Fields<'supplierName' | 'contractName'>;

interface LaborSheetProps {
  data: LaborRecord;
  /** After supplier and contract. */
  basics: readonly Item[];
  /** Left out when it is empty. */
  freeText: readonly [label: string, text: Scalar];
  files?: readonly [title: string, list: List<UploadedFile>];
  /** The tables. */
  children?: ReactNode;
}

/** The frame of what teams declare and settle. */
export const LaborSheet = ({ data, basics, freeText: [label, text], files, children }: LaborSheetProps) => (
  <>
    <ApprovalSectionTitle title="基本信息" />
    <InfoRows items={[['供应商名称', data.supplierName], ['合同名称', data.contractName], ...basics]} />
    <Inset>
      <StackedItems items={[[label, text, !!text]]} />
    </Inset>
    {children}
    {files && (
      <>
        <ApprovalSectionTitle title={files[0]} />
        <AttachmentPreviewList list={files[1]} isShowSpace={false} />
      </>
    )}
  </>
);
