import type { ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import type { Loaded } from '~/components/hooks/useLoaded';
import { SectionGap } from '~/components/layout/Dividers';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { LoadState } from '~/components/states/LoadState';
import { Text } from '~/components/text/Text';
import { primaryColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

interface ExceptionFrameProps {
  /** Explains the kind of exception. */
  topText?: string;
  load: Loaded;
  children: () => ReactNode;
}

/** The page of one kind of exception: what is loaded can be loaded anew by pulling it down. */
export const ExceptionFrame = ({ topText, load: { loading, isLoaded, reload }, children }: ExceptionFrameProps) => (
  <PrimaryBox>
    <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />
    {topText ? (
      <>
        <Text style={styles.text}>{topText}</Text>
        <SectionGap style={styles.band} />
      </>
    ) : null}
    {isLoaded ? (
      <ScrollView refreshControl={<RefreshControl refreshing={loading === 1} onRefresh={reload} />}>
        {children()}
      </ScrollView>
    ) : (
      <LoadState loading={loading} onRefresh={reload} />
    )}
  </PrimaryBox>
);

const styles = StyleSheet.create({
  text: { margin: spaces.m, fontSize: fontSizes.body },
  band: { height: 10, backgroundColor: '#E9EBED' },
});
