import { type IObservableValue, observable, runInAction } from 'mobx';
import { memo, useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionBar } from '~/components/controls/ActionBar';
import { useObserved } from '~/components/hooks/useObserved';
import { DataList, type RowInfo } from '~/components/lists/DataList';
import { SearchEntryBar } from '~/components/search/SearchEntryBar';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import type { Press } from '~/screens/Common/Search/routes';
import type { OrganizationMember } from '~/services/Organization/organization';
import { dangerColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { UrgePersonRow } from './UrgePersonRow';

type Choice = IObservableValue<OrganizationMember | undefined>;
type Answer = (person?: OrganizationMember) => void;

interface UrgePersonPickerProps {
  userList: readonly OrganizationMember[];
  call: Answer;
  urged: Answer;
  cancel: Answer;
  hideUrge?: boolean;
}

export function UrgePersonPicker({ userList, ...answers }: UrgePersonPickerProps) {
  const [choice] = useState<Choice>(() => observable.box(undefined, { deep: false }));

  const renderRow = useCallback(
    ({ item }: RowInfo<OrganizationMember>, searchValue?: string, press?: Press) => {
      const tap = (person: OrganizationMember) =>
        runInAction(() => choice.set(choice.get()?.userId === person.userId ? undefined : person));
      return <ChoiceRow choice={choice} person={item} searchValue={searchValue} onPress={press ? press(tap) : tap} />;
    },
    [choice],
  );

  return (
    <View style={styles.page}>
      <Text style={styles.notice}>此记录无处理人员，请选择人员再进行催办</Text>
      <SearchEntryBar
        text="请输入责任人姓名"
        data={userList}
        rowKey="userId"
        filterFuc={isFound}
        renderItem={renderRow}
      />
      <DataList
        data={userList}
        rowKey="userId"
        renderRow={renderRow}
        ListEmptyComponent={<EmptyView title="暂无数据" />}
        style={styles.list}
      />
      <Answers choice={choice} {...answers} />
    </View>
  );
}

interface ChoiceRowProps {
  choice: Choice;
  person: OrganizationMember;
  searchValue?: string;
  onPress: (person: OrganizationMember) => void;
}

/** Drawn again only when this person is ticked or no longer. */
const ChoiceRow = memo(function ChoiceRow({ choice, person, ...row }: ChoiceRowProps) {
  const checked = useObserved(() => choice.get()?.userId === person.userId);
  return <UrgePersonRow {...row} data={person} hasChecked checked={checked} />;
});

function Answers({
  choice,
  call,
  urged,
  cancel,
  hideUrge,
}: Omit<UrgePersonPickerProps, 'userList'> & { choice: Choice }) {
  const person = useObserved(() => choice.get());
  return (
    <ActionBar
      disabled={!person}
      actions={[
        { text: '打电话', onPress: () => call(person), isMain: hideUrge },
        !hideUrge && { text: '催促处理', onPress: () => urged(person), isMain: true },
        { text: '取消', onPress: () => cancel(), isMain: false },
      ]}
    />
  );
}

const isFound = ({ orgName, positionName }: OrganizationMember, text: string) =>
  orgName?.includes(text) || positionName?.includes(text);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  notice: { padding: spaces.edge, fontSize: fontSizes.note, color: dangerColor, textAlign: 'center' },
  list: { flex: 1 },
});
