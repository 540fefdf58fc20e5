import { AttachmentSection } from '~/components/media/AttachmentList';
import { formatDate } from '~/utils/date';
import type { UploadedFile } from '~/utils/files';
import { Heading, Inset, TextBox } from '../parts/blocks';
import { InfoRows } from '../parts/Items';
import { type Fields, type List, listOf } from '../parts/values';

interface InjuryInsuranceRecord
  extends Fields<
    | 'projectName'
    | 'teamName'
    | 'workerName'
    | 'age'
    | 'gender'
    | 'phone'
    | 'idCard'
    | 'address'
    | 'dangerTime'
    | 'injuredPart'
    | 'accidentLocation'
    | 'accidentCategory'
    | 'accidentCause'
  > {
  accidentConfirmInfo?: List<UploadedFile>;
}

/** A worker's claim after an accident. */
export default function InjuryInsuranceView({ data }: { data?: InjuryInsuranceRecord | null }) {
  const claim = data ?? {};
  return (
    <>
      <Heading title="事故基本信息" />
      <InfoRows
        items={[
          ['项目名称', claim.projectName],
          ['班组', claim.teamName],
          ['发生事故人姓名', claim.workerName],
          ['年龄', claim.age],
          ['性别', claim.gender === 1 ? '男' : '女'],
          ['电话', claim.phone],
          ['身份证号', claim.idCard],
        ]}
      />
      <TextBox caption="住址" text={claim.address || '/'} />
      <InfoRows
        items={[
          ['出险时间', formatDate(claim.dangerTime)],
          ['受伤部位', claim.injuredPart || '/'],
          ['事故发生地点', claim.accidentLocation || '/'],
          ['事故类别', claim.accidentCategory || '/'],
        ]}
      />
      <TextBox caption="出险原因" text={claim.accidentCause} />
      <Heading title="工伤认定所需材料" />
      <Inset>
        <AttachmentSection label="工商认定凭证" value={listOf(claim.accidentConfirmInfo)} />
      </Inset>
    </>
  );
}
