import { useRoute } from '@react-navigation/native';
import { useRef } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import savePicture from '~/assets/ic_install.png';
import phonePicture from '~/assets/ic_phone.png';
import wechatPicture from '~/assets/ic_wechat.png';
import { useHere } from '~/components/hooks/useHere';
import type { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { QrCode } from '~/components/media/QrCode';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { NativeShare } from '~/native/NativeShare';
import { mayUse } from '~/native/rights';
import { replaceScreen } from '~/navigation/navigate';
import { useStores } from '~/stores/useStores';
import { grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { InvitationPoster, type InvitationPosterRef } from './InvitationPoster';
import type { Invitation } from './invitations';

interface InvitationCardProps {
  invitation: Invitation;
  token: ReturnType<typeof useLoaded<string>>;
  projectId?: string;
}

/** One way to bring people in: its code, and what can be done with it. */
export function InvitationCard({ invitation, token, projectId }: InvitationCardProps) {
  const { key } = useRoute();
  const { htmlHost, addressBookStore } = useStores();
  const [isRunning, run] = useRunning();
  const here = useHere();
  const poster = useRef<InvitationPosterRef>(null);
  const url = htmlHost && token.data ? `${htmlHost}${invitation.card(token.data).link}` : undefined;

  const save = async () => {
    if (await mayUse('isWritePermission')) await poster.current?.toSave();
  };
  const share = async () => {
    const fresh = await here(addressBookStore.fetchInvitationToken(projectId));
    if (!fresh) return;
    const { title, link, description } = invitation.card(fresh);
    NativeShare.shareWeb(title, link, description);
  };

  return (
    <View style={styles.card}>
      {url && <InvitationPoster ref={poster} url={url} {...invitation.poster} />}
      <View style={styles.content}>
        <Text style={styles.title}>{invitation.title}</Text>
        <Text style={styles.desc}>{invitation.desc}</Text>
        {url ? <QrCode value={url} size={CODE_SIZE} /> : <NoCode token={token} />}
        {invitation.hint && <Text style={styles.hint}>{invitation.hint}</Text>}
        <Divider style={styles.divider} />
        <Row style={styles.buttons}>
          <PictureButton text="保存图片" picture={savePicture} disabled={!url || isRunning} onPress={() => run(save)} />
          {invitation.hasPhone && (
            <PictureButton
              text="手机号码邀请"
              picture={phonePicture}
              onPress={() => replaceScreen(key, 'PhoneInvite', { projectId })}
            />
          )}
          <PictureButton text="分享到微信" picture={wechatPicture} onPress={() => run(share)} />
        </Row>
      </View>
    </View>
  );
}

/** Stands in the place of a code that is still loading, or could not be had. */
const NoCode = ({ token: { loading, reload } }: Pick<InvitationCardProps, 'token'>) => (
  <View style={styles.noCode}>
    {/* An answer without a code is a failure too. */}
    <RetryLine loading={loading || {}} onRetry={reload} />
  </View>
);

interface PictureButtonProps {
  text: string;
  picture: ImageSourcePropType;
  disabled?: boolean;
  onPress: () => void;
}

const PictureButton = ({ text, picture, disabled, onPress }: PictureButtonProps) => (
  <TouchableOpacity
    style={[styles.button, disabled && styles.disabled]}
    disabled={disabled}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Image source={picture} style={styles.picture} />
    <Text style={styles.caption}>{text}</Text>
  </TouchableOpacity>
);

const CODE_SIZE = 240;

const styles = StyleSheet.create({
  card: { borderRadius: 12, overflow: 'hidden' },
  // Hides the poster behind it.
  content: { alignItems: 'center', paddingTop: spaces.l, backgroundColor: whiteColor },
  title: { marginHorizontal: spaces.m, fontSize: 19, fontWeight: 'bold', color: normalColor, textAlign: 'center' },
  desc: {
    marginVertical: spaces.edge,
    marginHorizontal: spaces.m,
    fontSize: fontSizes.body,
    lineHeight: 22,
    color: grayTextColor,
    textAlign: 'center',
  },
  noCode: { width: CODE_SIZE, height: CODE_SIZE, alignItems: 'center', justifyContent: 'center' },
  hint: {
    marginHorizontal: spaces.m,
    fontSize: fontSizes.note,
    fontWeight: 'bold',
    color: primaryColor,
    textAlign: 'center',
  },
  divider: { marginTop: spaces.l },
  buttons: { alignSelf: 'stretch', justifyContent: 'space-evenly', paddingVertical: spaces.m },
  button: { minWidth: 88, alignItems: 'center', gap: spaces.s },
  disabled: { opacity: 0.4 },
  picture: { width: 60, height: 60 },
  caption: { fontSize: fontSizes.note, fontWeight: 'bold', color: normalColor },
});
