import { reaction } from 'mobx';
import { Observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { withLoading } from '~/components/states/withLoading';
import { isPromise } from '~/framework/LoadingStore';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { OrganizationMember } from '~/services/organization';
import type { RootStore } from '~/stores/RootStore';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { PersonPickerList } from './PersonPickerList';
import type { PersonPickerParams } from './routes';

const pickedFields = ['avatar', 'orgName', 'phone', 'positionId', 'userId', 'userName', 'positionName', 'id'] as const;

/** What the picker tells of a person, and all that forms keep. */
export type PickedPerson = Pick<OrganizationMember, (typeof pickedFields)[number]>;

const paramsOf = ({ route }: ScreenProps<'Organization'>): PersonPickerParams => route.params;

/** Lets the person choose people for the screen that opened it. */
export default withLoading(
  // People who were given need no load, whatever became of an earlier one.
  ({ organizationStore }, props: ScreenProps<'Organization'>) =>
    paramsOf(props).userList?.length ? 0 : organizationStore.organizationUserListLoading,
  offerPeople,
  { keepsOwn: true },
)(function Organization(props) {
  const { organizationStore } = useStores();
  const { confirm, goBackKey = props.route.key, renderHeader, ...list } = paramsOf(props);
  const isAnswering = useRef(false);
  useOwnPeople(props);

  const answer = async (people: readonly OrganizationMember[]) => {
    const isOpen = props.navigation.getState().routes.some(({ key }) => key === props.route.key);
    if (!isOpen || isAnswering.current) return;
    const result = confirm?.(people.map(toPicked));
    if (isPromise(result)) {
      isAnswering.current = true;
      const isTaken = await result.then(
        () => true,
        () => false,
      );
      isAnswering.current = false;
      if (!isTaken) return;
    }
    if (result !== false) closeScreen(goBackKey && props.route.key, goBackKey);
  };

  return (
    <View style={styles.page}>
      {renderHeader && <Observer>{() => renderHeader(organizationStore)}</Observer>}
      <PersonPickerList {...list} confirm={answer} />
    </View>
  );
});

async function offerPeople({ organizationStore }: RootStore, props: ScreenProps<'Organization'>) {
  const { userList, checkedList, companyId, projectId, type } = paramsOf(props);
  if (userList?.length) organizationStore.setOrgData(userList);
  else await organizationStore.fetchOrganizationUserList({ companyId, projectId, type });
  // The list may belong to another picker by now.
  if (!props.navigation.isFocused()) return;
  const offered = new Set(organizationStore.organizationDataList.map(({ userId }) => userId));
  const ticked = Array.isArray(checkedList) ? checkedList : [];
  organizationStore.setUserList(ticked.filter(({ userId }) => offered.has(userId)));
}

/** A picker that was opened above this one leaves its people in the store; on returning, these are put back. */
function useOwnPeople({ navigation, route }: ScreenProps<'Organization'>) {
  const { organizationStore: store } = useStores();
  useEffect(() => {
    const read = () => ({ people: store.organizationDataList, ticked: store.checkedList });
    let own = read();
    const stopKeeping = reaction(read, (now) => {
      const { index, routes } = navigation.getState();
      if (routes[index].key === route.key) own = now;
    });
    const stopReturning = navigation.addListener('focus', () => {
      const { people, ticked } = own;
      store.setOrgData(people);
      store.setUserList(ticked);
    });
    return () => {
      stopKeeping();
      stopReturning();
    };
  }, [navigation, route.key, store]);
}

const toPicked = (person: OrganizationMember) =>
  Object.fromEntries(pickedFields.map((field) => [field, person[field]])) as unknown as PickedPerson;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
