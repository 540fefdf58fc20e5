import type { SafetyCheckRouteParams } from '~/screens/Safety/Check/routes';
import type { SafetyCheckTask } from '~/services/Safety/safety';
import { fileUrl } from '../../service/data/files';
import { checkItems } from '../../service/data/safetyChecks';
import { safety } from '../../service/Safety/safety';
import { handBack, type Samples } from '../types';

const today = safety['POST /office/checkItem/todoList/v1']({ projectId: 'p1' }, { companyId: 'c1' }) as {
  todoList: SafetyCheckTask[];
  otherList: SafetyCheckTask[];
};
const taskOf = (status: number) => today.todoList.find((task) => task.status === status) as SafetyCheckTask;
const [scaffold] = checkItems.filter({ templateId: 't-scaffold' });

export const safetyCheck: Samples<SafetyCheckRouteParams> = {
  AllTasks: {},
  OtherQuestion: [{ onRefresh: handBack }, { syncData: { urls: [{ url: fileUrl('刚拍的照片.jpg') }] } }],
  SafetyCheckAgain: { topInfo: taskOf(3), onRefresh: handBack },
  SafetyCheckDetail: { topInfo: taskOf(1) },
  SafetyCheckList: [{}, { projectId: 'p2' }, { projectId: 'p4' }],
  SafetyCheckQualified: { topInfo: taskOf(0), onRefresh: handBack },
  SafetyCheckUnQualified: [{ topInfo: taskOf(0), onRefresh: handBack }, { topInfo: taskOf(3) }],
  SafetyCheckWaitRectify: [{ topInfo: taskOf(2), onRefresh: handBack }, { topInfo: today.otherList[0] }],
  TasksDetail: { topInfo: { id: scaffold.checks[1].id } },
  TasksList: { id: scaffold.id, name: scaffold.name ?? '' },
};
