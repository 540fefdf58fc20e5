import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { push } from '~/navigation/navigate';
import type { PersonPickerParams, PickedPerson } from '~/screens/Organization/PersonPicker/routes';
import type { CircleMoment, OperatorRequest } from '~/services/SiteCircle/siteCircle';
import type { CircleStore } from '~/stores/SiteCircle/CircleStore';
import { Cancelled, confirm } from '~/utils/feedback';

export interface Operator {
  value: string;
}

type Navigation = Pick<NavigationProp<ParamListBase>, 'addListener'>;

/** Does what the service lets the person do with a moment, after whatever has to be asked first. */
export const handleOperator =
  (store: CircleStore, navigation: Navigation) =>
  async (moment: CircleMoment, { value: code }: Operator) => {
    const { id: momentId, content } = moment;
    const request: OperatorRequest = { momentId, code };
    const type = 1;
    const projectId = content?.projectId ?? undefined;

    if (code === 'delete') {
      const what = content?.type === 1 ? '问题' : '内容';
      await confirm(`确认要删除该${what}么?`, '提示', { isDanger: true });
      await store.operatorMoment(request);
      store.setDeletedData(momentId);
      return;
    }
    if (code === 'replacement') {
      const { rectifierId, rectifierName } = content ?? {};
      const checkedList = rectifierId ? [{ userId: rectifierId, userName: rectifierName }] : undefined;
      Object.assign(request, await askForRectifier(navigation, { title: '更换整改人', checkedList, projectId, type }));
    }
    if (code === 'recanted' && content?.rectifierSelected !== 1) {
      await confirm('现场标为已整改的问题，需选择整改人后才能撤销成功', '', { confirm: '指派整改人' });
      Object.assign(request, await askForRectifier(navigation, { title: '指派整改人', projectId, type }));
    }
    await store.operatorMoment(request, () => store.getDetail(momentId));
  };

/** Who leaves the picker without an answer has cancelled: it never says so itself. */
async function askForRectifier(navigation: Navigation, params: PersonPickerParams): Promise<Partial<OperatorRequest>> {
  const people = await new Promise<PickedPerson[]>((resolve, reject) => {
    push('Organization', { ...params, hideNoSelect: false, confirm: resolve });
    const stop = navigation.addListener('focus', () => {
      stop();
      reject(new Cancelled());
    });
  });
  const userId = people[0]?.userId;
  return userId ? { newRectifierId: userId } : { rectifierSelected: 2 };
}
