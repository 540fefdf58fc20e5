import { observer } from 'mobx-react-lite';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import headerPicture from '~/assets/invite/ic_invite_header_bg.png';
import { HeaderButtons } from '~/components/headers/HeaderButtons';
import { besideArrow, NavigationBar } from '~/components/headers/NavigationBar';
import { useFormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { isAndroid } from '~/native/platform';
import { onBack } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { InvitationCard } from './InvitationCard';
import { invitationsInto } from './invitations';

/** Brings people into a project, or recommends the app. */
export default observer(function InviteIndex({ navigation, route }: ScreenProps<'InviteIndex'>) {
  const stores = useStores();
  const { projectId, projectName } = useFormProject(route.params);
  const token = useLoaded(() => stores.addressBookStore.fetchInvitationToken(projectId), projectId);

  return (
    <View style={styles.page}>
      <Image source={headerPicture} style={styles.picture} />
      <NavigationBar
        title="邀请加入"
        titleColor={whiteColor}
        leftButton={HeaderButtons.getLeftBackButtonWithText(() => onBack(navigation), whiteColor)}
        contentStyle={isAndroid() && besideArrow}
        statusBar={{ barStyle: 'light-content', backgroundColor: primaryColor }}
      />
      <TabView
        textStyle={styles.heading}
        activeTextStyle={styles.activeHeading}
        renderTabBar={(bar) => (
          <UnderlineTabBar {...bar} transparent underlineWidth={60} underlineStyle={styles.underline} />
        )}
        pages={invitationsInto(projectName, stores.orgName).map((invitation) => ({
          heading: invitation.heading,
          content: (
            <ScrollView contentContainerStyle={styles.content}>
              <InvitationCard invitation={invitation} token={token} projectId={projectId} />
            </ScrollView>
          ),
        }))}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#F8F8F8' },
  picture: { position: 'absolute', top: 0, width: '100%', height: 264 },
  heading: { fontSize: 18, color: 'rgba(255,255,255,0.5)' },
  activeHeading: { fontSize: 22, fontWeight: 'bold', color: whiteColor },
  underline: { height: 4, backgroundColor: whiteColor },
  content: { padding: spaces.edge, paddingTop: spaces.m },
});
