import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FooterButton } from '~/components/controls/FooterButton';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { Chevron } from '~/components/layout/Chevron';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { PickedPerson } from '~/screens/Organization/PersonPicker/routes';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { refuse } from '~/utils/feedback';

/** Makes a task of an approval that has passed. */
export default function TaskAssignment({ route: { params } }: ScreenProps<'TaskAssignment'>) {
  const { processId, onRefresh } = params;
  const { approvalDetailStore, taskStore } = useStores();
  const { projectId } = useFormProject();
  const [person, setPerson] = useState<PickedPerson>();
  const [detailName, setDetail] = useState('');
  const noteChange = useUnsavedWork();
  const save = useSaving();

  // The task carries the approval's lines: what hasn't come by then is asked for again.
  const approval = useLoaded(() => approvalDetailStore.fetchApprovalDetail(processId), processId);

  const choose = () =>
    navigate('Organization', {
      confirm: ([picked]) => {
        setPerson(picked);
        noteChange();
      },
    });

  const assign = () =>
    save({
      check: () => (detailName && person?.orgName ? undefined : '请完善评论信息'),
      send: async () => {
        const { header, itemContent } = approval.data ?? (await approvalDetailStore.fetchApprovalDetail(processId));
        if (!header) refuse('未能读取审批内容，请稍后再试');
        await taskStore.addTask({
          projectId: header.inputData?.project?.projectId ?? projectId,
          outId: processId,
          detailName,
          userId: person?.userId ?? '',
          userName: person?.orgName,
          userMobile: person?.phone,
          itemContent,
        });
      },
      done: '指派成功',
      onSaved: onRefresh,
    });

  return (
    <View style={styles.page}>
      <FormScrollView keyboardDismissMode="on-drag" style={styles.page}>
        <TouchableOpacity style={styles.person} onPress={choose} accessibilityRole="button">
          <Text style={styles.label}>责任人</Text>
          {person?.orgName ? (
            <Text style={styles.name} numberOfLines={1}>
              {person.orgName}
            </Text>
          ) : null}
          <Chevron color={primaryColor} />
        </TouchableOpacity>
        <View style={styles.line} />
        <Text style={[styles.label, styles.caption]}>任务描述：</Text>
        <AppTextInput
          multiline
          maxLength={100}
          value={detailName}
          onChangeText={(text) => {
            setDetail(text);
            noteChange();
          }}
          placeholder="请填写任务描述（最多输入100字）"
          placeholderTextColor="#CFD0D5"
          accessibilityLabel="任务描述"
          style={styles.detail}
        />
        <View style={styles.line} />
      </FormScrollView>
      <FooterButton text="确认指派" onPress={assign} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  person: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: spaces.s, paddingHorizontal: spaces.m },
  label: { flex: 1, fontSize: fontSizes.body },
  name: {
    maxWidth: '60%',
    paddingHorizontal: spaces.s,
    borderRadius: 3,
    fontSize: fontSizes.body,
    lineHeight: 28,
    fontWeight: 'bold',
    color: primaryColor,
    backgroundColor: '#E8F0FC',
  },
  line: { height: 1, marginHorizontal: spaces.m, backgroundColor: '#E8F0FC' },
  caption: { paddingTop: spaces.m, paddingHorizontal: spaces.m },
  detail: { minHeight: 209, padding: spaces.m, textAlignVertical: 'top' },
});
