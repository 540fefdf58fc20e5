import { Fragment } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { ImageGrid } from '~/components/media/ImageGrid';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { PersonStep } from '~/screens/Approval/shared/PersonStep';
import { TimelineEntry } from '~/screens/Approval/shared/TimelineEntry';
import { type ApprovalAssignment, getUrgeApproveList } from '~/services/Approval/approval';
import { primaryColor, warningColor } from '~/theme/colors';
import { formatDate } from '~/utils/date';
import { Section } from './Section';

const stateColors: Record<number, string> = {
  0: warningColor,
  1: '#FF6F18',
  2: '#008230',
  4: primaryColor,
  5: '#FF6F18',
  7: '#008230',
};

const timeOf = (value: ApprovalAssignment['gmtCreated']) =>
  value ? String(formatDate(value, 'YYYY-MM-DD HH:mm:ss')) : '';

/** The tasks that were assigned from an approval, with their answers; loaded again when `version` changes. */
export function ApprovalAssignmentList({ processId, version }: { processId: string; version: number }) {
  const { data: tasks, loading, reload } = useLoaded(() => getUrgeApproveList(processId), [processId, version]);
  const hasFailed = failureOf(loading);
  if (!tasks?.length && !hasFailed) return null;
  return (
    <Section title="指派&回复">
      {hasFailed && <RetryLine loading={loading} onRetry={reload} />}
      {tasks?.map((task, index) => {
        const isOpen = task.status === 1;
        const waited = task.waitingDay ? `已等待${task.waitingDay}天` : '';
        return (
          <Fragment key={task.id}>
            <TimelineEntry mark="ring" title="指派人" isActive>
              <PersonStep
                isFaint
                avatar={task.userAvatar}
                name={task.userName}
                state="已指派"
                stateColor={primaryColor}
                time={timeOf(task.gmtCreated)}
                words={task.detailName}
              />
            </TimelineEntry>
            <TimelineEntry mark="ring" title="办理人" isActive isLast={index === tasks.length - 1}>
              <PersonStep
                isFaint
                avatar={task.urgeUserAvatar}
                name={task.urgeUserName}
                state={isOpen ? '未完成' : '已完成'}
                stateColor={stateColors[task.status ?? -1]}
                time={isOpen ? waited : timeOf(task.gmtModified)}
                words={task.reply}
              >
                <ImageGrid imageUrls={task.url?.filter(Boolean)} imageSize={100} />
              </PersonStep>
            </TimelineEntry>
          </Fragment>
        );
      })}
    </Section>
  );
}
