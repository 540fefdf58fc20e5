import { useRef } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { LoadState } from '~/components/states/LoadState';
import { closeScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { getOrganizationList, type OrganizationMember } from '~/services/Organization/organization';
import { UrgePersonPicker } from './UrgePersonPicker';

/** Lets the person choose who is to see to something that nobody is known to be responsible for. */
export default function Contacts({ route: { key, params } }: ScreenProps<'Contacts'>) {
  const { data, isLoaded, loading, reload } = useLoaded(() => getOrganizationList());
  const hasAnswered = useRef(false);

  const answer = (tell?: (people: readonly OrganizationMember[]) => unknown) => (person?: OrganizationMember) => {
    if (hasAnswered.current) return;
    hasAnswered.current = true;
    if (person) tell?.([person]);
    closeScreen(key);
  };

  if (!isLoaded) return <LoadState loading={loading} onRefresh={reload} />;
  return (
    <UrgePersonPicker
      userList={data ?? []}
      hideUrge={params.hideUrge}
      call={answer(params.call)}
      urged={answer(params.urged)}
      cancel={answer()}
    />
  );
}
