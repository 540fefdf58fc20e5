import CheckListRow, { type CheckListRowProps } from '~/components/form/fields/CheckListRow';
import { evaluations } from './logOptions';

/** How the work of the day went. */
const DiaryEvaluationField = (props: Omit<CheckListRowProps, 'list'>) => <CheckListRow {...props} list={evaluations} />;

export default DiaryEvaluationField;
