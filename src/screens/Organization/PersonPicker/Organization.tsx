import { Observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import { isPromise } from '~/framework/LoadingStore';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { OrganizationMember } from '~/services/Organization/organization';
import { OrganizationStore } from '~/stores/Organization/OrganizationStore';
import { useStores } from '~/stores/useStores';
import { whiteColor } from '~/theme/colors';
import { isSameId } from '~/utils/ids';
import { PersonPickerList } from './PersonPickerList';
import type { PersonPickerParams } from './routes';

const pickedFields = ['avatar', 'orgName', 'phone', 'positionId', 'userId', 'userName', 'positionName', 'id'] as const;

/** What the picker tells of a person, and all that forms keep. */
export type PickedPerson = Pick<OrganizationMember, (typeof pickedFields)[number]>;

/** Lets the person choose people for the screen that opened it. */
export default function Organization({ route, navigation }: ScreenProps<'Organization'>) {
  const root = useStores();
  const [store] = useState(() => new OrganizationStore(root));
  const params: PersonPickerParams = route.params;
  const { confirm, goBackKey = route.key, renderHeader, userList, checkedList, ...rest } = params;
  const { companyId, projectId, type, ...list } = rest;
  const isAnswering = useRef(false);

  const { isLoaded, loading, reload } = useLoaded(async () => {
    if (userList?.length) store.setOrgData(userList);
    else await store.fetchOrganizationUserList({ companyId, projectId, type });
    const ticked = Array.isArray(checkedList) ? checkedList : [];
    store.setUserList(
      ticked.flatMap((person) => {
        // Who is signed in is known from the host.
        const offered = store.organizationDataList.find(({ userId }) => isSameId(userId, person.userId));
        return offered ? { ...person, userId: offered.userId } : [];
      }),
    );
  }, [userList, checkedList, companyId, projectId, type]);
  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;

  const answer = async (people: readonly OrganizationMember[]) => {
    const isOpen = navigation.getState().routes.some(({ key }) => key === route.key);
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
    if (result !== false) closeScreen(goBackKey && route.key, goBackKey);
  };

  return (
    <View style={styles.page}>
      {renderHeader && <Observer>{() => renderHeader(store)}</Observer>}
      <PersonPickerList {...list} organizationStore={store} confirm={answer} />
    </View>
  );
}

const toPicked = (person: OrganizationMember) =>
  Object.fromEntries(pickedFields.map((field) => [field, person[field]])) as unknown as PickedPerson;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: whiteColor } });
