/*
 * Loads the supervision settings and shows them as switches, one section for the company and one
 * for its projects. A tap sends the whole row back with its state turned over, 1 to 0 and anything
 * else to 1, and gives the store `reload` to go with it. The switches are drawn from the loaded
 * rows alone, so they move when a new answer arrives and stay as they are when an edit fails.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { SwitchToggle } from '~/components/controls/SwitchToggle';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { Divider } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { EmptyView } from '~/components/states/EmptyView';
import { LoadState } from '~/components/states/LoadState';
import { RetryLine } from '~/components/states/RetryLine';
import { Text } from '~/components/text/Text';
import { useCurrentPlace } from '~/screens/Supervision/shared/useCurrentPlace';
import type { SuperviseConfigRow } from '~/services/Supervision/supervise';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';

/** What managers see on the home pages of the company and of its projects. */
export default function SuperviseSetting() {
  const { superviseStore } = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(
    () => superviseStore.fetchSuperviseSetting(),
    useCurrentPlace(),
  );
  // Only the function that runs an edit is needed here, not the first value of the pair.
  const [, run] = useRunning();

  // A switch shows what the service says of it, never what was tapped.
  const toggle = (row: SuperviseConfigRow) =>
    run(() => superviseStore.fetchSuperviseEdit({ ...row, state: row.state === 1 ? 0 : 1 }, reload));
  // Serves the company's rows and those of each project. Without rows the result is undefined,
  // which React draws as nothing. The index stands in as key only where a row has no code.
  const switches = (rows?: readonly SuperviseConfigRow[] | null) =>
    rows?.map((row, i) => <SwitchRow key={row.code ?? i} row={row} onPress={() => toggle(row)} />);

  // Kept apart because both returns below need it, the one before the settings are loaded and the
  // one after.
  const statusBar = <FocusStatusBar barStyle="light-content" backgroundColor={primaryColor} />;
  // Until there are settings, `LoadState` takes the whole page and offers `reload`. Afterwards the
  // switches stay in place during later loads, and `RetryLine` above them takes over, except while
  // `loading` is 1.
  if (!isLoaded) {
    return (
      <>
        {statusBar}
        <LoadState loading={loading} onRefresh={reload} />
      </>
    );
  }
  // Either part may be missing, null or empty, and then its section is left out together with its
  // title. The empty view appears only when both parts have nothing.
  const { companyConfig, projectConfig } = data ?? {};
  return (
    <>
      {statusBar}
      <ScrollView style={styles.page} contentContainerStyle={styles.sections}>
        {loading !== 1 && <RetryLine loading={loading} onRetry={reload} />}
        {!companyConfig?.length && !projectConfig?.length && <EmptyView title="暂无监管项" />}
        {companyConfig?.length ? (
          <View style={styles.section}>
            <Text style={styles.title}>公司首页监管设置</Text>
            <Divider />
            {switches(companyConfig)}
          </View>
        ) : null}
        {projectConfig?.length ? (
          <View style={styles.section}>
            <Text style={styles.title}>项目首页监管设置</Text>
            <Divider />
            {projectConfig.map(({ projectId, projectName, bizList }) => (
              <View key={projectId}>
                <Text style={styles.title}>{projectName}</Text>
                {switches(bizList)}
              </View>
            ))}
          </View>
        ) : null}
      </ScrollView>
    </>
  );
}

/**
 * The switch is controlled: it is on only when the state is 1, so a missing state reads as off.
 * The value it reports on a tap is ignored, since `toggle` works out the new state from the row.
 * The label beside it is a separate text, so the title is given to the switch as well, for screen
 * readers.
 */
const SwitchRow = ({ row: { title, state }, onPress }: { row: SuperviseConfigRow; onPress: () => void }) => (
  <>
    <Row style={styles.row}>
      <Text style={styles.label}>{title}</Text>
      <SwitchToggle
        value={state === 1}
        onValueChange={onPress}
        accessibilityLabel={title ?? ''}
        style={styles.toggle}
      />
    </Row>
    <Divider />
  </>
);

/**
 * `title` styles the headings of the sections and also the project names within them. `label`
 * takes the free width, which puts the switches in line at the right edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  sections: { gap: spaces.edge, paddingVertical: spaces.edge },
  section: { paddingHorizontal: spaces.edge, backgroundColor: whiteColor },
  title: { paddingVertical: spaces.edge, fontSize: fontSizes.title, fontWeight: 'bold' },
  row: { minHeight: 52, alignItems: 'center', gap: spaces.edge },
  toggle: { alignSelf: 'center' },
  label: { flex: 1, fontSize: fontSizes.title },
});
