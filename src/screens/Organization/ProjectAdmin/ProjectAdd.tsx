import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import scanIcon from '~/assets/home/ic_home_scan.png';
import { Button } from '~/components/controls/Button';
import { FooterButton } from '~/components/controls/FooterButton';
import { ConfirmDialog } from '~/components/dialogs/ConfirmDialog';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { besideArrow, NavigationBar } from '~/components/headers/NavigationBar';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { SectionGap } from '~/components/layout/Dividers';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { Row } from '~/components/layout/Row';
import { Text } from '~/components/text/Text';
import { hostModule } from '~/native/host';
import { isAndroid, isIOS } from '~/native/platform';
import { isFirstScreen, leaveGuards, onBack, replaceScreen } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useInvitationScan } from '~/screens/Common/Scanner/shared/useInvitationScan';
import type { ProjectBrief } from '~/services/Organization/projectAdmin';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

import { ProjectFormRow } from './ProjectFormRow';
import { type PickedRegion, ProjectRegionSheet } from './ProjectRegionSheet';

const noValues = { companyName: '', projectName: '', contacts: '', street: '' };

/** Creates a project from a short form, or joins one by its code; the workspace then moves to it. */
export default observer(function ProjectAdd({ navigation, route }: ScreenProps<'ProjectAdd'>) {
  const stores = useStores();
  const [values, setValues] = useState(noValues);
  const [region, setRegion] = useState<PickedRegion>();
  const [isPicking, setPicking] = useState(false);

  const enter = (project: ProjectBrief) => {
    stores.changeProjectVersionProject(project);
    replaceScreen(route.key, 'PersonalProject');
    if (!isIOS()) hostModule('StorageModule')?.notifyAfterEmptyProjectEvent?.();
  };
  const { invitation, ...joining } = useInvitationScan({
    refusal: '请扫描Vorrim项目邀请二维码',
    onJoined: enter,
  });

  const noteChange = useUnsavedWork();
  const save = useSaving();
  const create = () => {
    const [province, city, area] = region ?? [];
    return save({
      check: () => (values.projectName.trim() ? undefined : '请完善项目信息'),
      send: () =>
        stores.projectManagerStore.createProject({
          userId: stores.userId,
          ...values,
          provinceCode: province?.code,
          cityCode: city?.code,
          areaCode: area?.code,
        }),
      needsAnswer: true,
      done: '添加成功',
      next: (project) => project && enter(project),
    });
  };

  const back = () => {
    if (!isIOS() || !isFirstScreen(navigation)) return onBack(navigation);
    leaveGuards.get(route.key)?.(() => hostModule('NavigationModule')?.navigateExitLogin?.());
  };
  const field = (name: keyof typeof noValues) => ({
    value: values[name],
    onChangeText: (text: string) => {
      noteChange();
      setValues((last) => ({ ...last, [name]: text }));
    },
  });

  return (
    <View style={styles.page}>
      <NavigationBar
        title="添加项目"
        titleColor="#121212"
        leftButton={HeaderButtons.getLeftBackButtonWithText(back)}
        contentStyle={isAndroid() && besideArrow}
        style={styles.header}
        statusBar={{ barStyle: 'dark-content', backgroundColor: whiteColor }}
      />
      <FormScrollView>
        <SectionGap />
        <ProjectFormRow label="公司名" placeholder="请输入公司名称" {...field('companyName')} />
        <ProjectFormRow label="项目名称" required placeholder="请输入项目名称" {...field('projectName')} />
        <ProjectFormRow label="联系人" placeholder="请输入联系人姓名" {...field('contacts')} />
        <ProjectFormRow
          label="所在省市"
          placeholder="请选择"
          value={region?.map((one) => one?.name).join('')}
          onPress={() => setPicking(true)}
        />
        <ProjectFormRow label="详细地址" placeholder="请输入" {...field('street')} />
        <View style={styles.buttons}>
          <FooterButton
            transparentBackground
            text="确认"
            disabled={stores.projectManagerStore.createProjectLoading === 1}
            onPress={create}
          />
          <View style={styles.scan}>
            <Button block bordered large rounded onPress={joining.scan}>
              <Row style={styles.scanContent}>
                <Image source={scanIcon} style={styles.scanIcon} />
                <Text style={styles.scanText}>扫码加入项目</Text>
              </Row>
            </Button>
          </View>
        </View>
        <SafeAreaView edges={['bottom']} />
      </FormScrollView>

      <ProjectRegionSheet
        visible={isPicking}
        title="选择地区"
        onClosePicker={() => setPicking(false)}
        onSelectPicker={(...picked) => {
          noteChange();
          setRegion(picked);
          setPicking(false);
        }}
      />
      <ConfirmDialog
        visible={invitation.isOpen}
        title={`确定加入${invitation.projectName}`}
        leftText="取消"
        rightText="确定"
        onLeftClick={joining.close}
        onRightClick={joining.join}
        onClose={joining.close}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: whiteColor },
  header: { backgroundColor: whiteColor },
  buttons: { marginTop: 20, paddingBottom: spaces.l },
  scan: { paddingHorizontal: spaces.edge },
  scanContent: { alignItems: 'center', gap: spaces.s },
  scanIcon: { width: 22, height: 22, tintColor: primaryColor },
  scanText: { fontSize: fontSizes.title, fontWeight: 'bold', color: primaryColor },
});
