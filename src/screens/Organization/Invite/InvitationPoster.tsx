import { type Ref, useImperativeHandle, useRef } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import headerPicture from '~/assets/invite/ic_invite_header_bg.png';
import { Row } from '~/components/layout/Row';
import { QrCode } from '~/components/media/QrCode';
import { Text } from '~/components/text/Text';
import { hostModule } from '~/native/host';
import { grayTextColor, normalColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import type { Invitation } from './invitations';

export interface InvitationPosterRef {
  /** Puts the poster among the phone's pictures. */
  toSave: () => Promise<void>;
}

type InvitationPosterProps = Invitation['poster'] & {
  ref?: Ref<InvitationPosterRef>;
  /** What the code leads to. */
  url: string;
};

/** The picture that people send or print. It lies unseen behind whatever covers it. */
export function InvitationPoster({ ref, title, pageTitle, steps, url }: InvitationPosterProps) {
  const { width } = useWindowDimensions();
  const page = useRef<View>(null);

  useImperativeHandle(ref, () => ({
    async toSave() {
      const picture = await captureRef(page, { format: 'jpg', quality: 0.9, result: 'base64' }).catch(() => '');
      if (picture) hostModule('ReactShareModule')?.navigateToSaveBaseString?.(picture);
      else Toast.show('图片没有生成，请重试');
    },
  }));

  return (
    <View
      ref={page}
      collapsable={false}
      style={[styles.page, { width }]}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
    >
      <Image source={headerPicture} style={[styles.picture, { width }]} />
      <Text style={styles.pageTitle}>{pageTitle}</Text>
      <View style={styles.box}>
        <Text style={styles.title}>{title}</Text>
        <QrCode value={url} size={220} />
      </View>
      {steps.map((line) => (
        <Row key={line[0]} style={styles.steps}>
          {line.map((step) => (
            <Text key={step} style={styles.step}>
              {step}
            </Text>
          ))}
        </Row>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    position: 'absolute',
    top: 0,
    left: 0,
    alignItems: 'center',
    paddingBottom: spaces.l,
    backgroundColor: '#F8F8F8',
  },
  picture: { position: 'absolute', top: 0, left: 0, height: 264 },
  pageTitle: { marginTop: 56, marginBottom: spaces.l, fontSize: 26, fontWeight: 'bold', color: whiteColor },
  box: {
    width: '93%',
    alignItems: 'center',
    marginBottom: spaces.m,
    padding: spaces.l,
    borderRadius: 12,
    backgroundColor: whiteColor,
  },
  title: { marginBottom: spaces.s, fontSize: 22, fontWeight: 'bold', color: normalColor, textAlign: 'center' },
  steps: { gap: spaces.edge, paddingTop: spaces.s },
  step: { fontSize: fontSizes.title, color: grayTextColor },
});
