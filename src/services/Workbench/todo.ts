export { getHomeCountDay as getMyFinishTaskList, getHomeCountDay as getMyWaitingTaskList } from './home';
