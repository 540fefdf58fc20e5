/*
 * Loads a worker's base data, attendance months and settlements together, then shows two cards of
 * facts and a card with two tabs. The three answers arrive as one object, so a single LoadState
 * covers them all. Switching tabs only picks which of the loaded lists is drawn and sends nothing.
 * The team id narrows the months and settlements, while the base data is asked for by worker
 * alone.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { Row } from '~/components/layout/Row';
import { TitleContentRow } from '~/components/layout/TitleContentRow';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { DataTable } from '~/components/table/DataTable';
import { Text } from '~/components/text/Text';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';
import { workerAttendanceColumns, workerSettlementColumns } from './recordColumns';

/**
 * Each title is label, React key and state value at once, so the titles must differ. The first is
 * open at the start and stands for the settlements in the check that picks the table.
 */
const tabs = ['结算信息', '考勤信息'];

/** A labour worker's pay, with what he was paid and when he worked, month by month. */
export default function LabourWorkerDetail({ route: { params } }: ScreenProps<'LabourWorkerDetail'>) {
  const { labourServiceStore } = useStores();
  const { workerId, teamId } = params;
  // Held outside the loaded content, so a reload keeps the chosen tab.
  const [tab, setTab] = useState(tabs[0]);
  const { data, loading, reload } = useLoaded(async () => {
    // The three requests run side by side, and one failure rejects the whole load, so the page is
    // not built from part of the answers.
    const [info, months, settlements] = await Promise.all([
      labourServiceStore.fetchWorkerBaseInfo(workerId),
      labourServiceStore.fetchMonthAttendanceList({ workerId, teamId }),
      labourServiceStore.fetchMonthSettlementList({ workerId, teamId }),
    ]);
    return { info, months, settlements };
  }, [workerId, teamId]);

  // Only the base data decides whether the worker is gone; one without months or settlements still
  // gets his page, with empty tables. Before the first load ends there is no data, hence the
  // `data?.` here and the check inside.
  return (
    <LoadState loading={loading} onRefresh={reload} isGone={isEmptyRecord(data?.info)}>
      {() =>
        data && (
          <ScrollView contentContainerStyle={styles.page}>
            <Facts
              title="基本信息"
              rows={[
                ['工人姓名:', data.info.name],
                ['身份证号码:', data.info.idCard],
                ['手机号码:', data.info.contractorPhone],
                ['班组名称:', data.info.teamName],
              ]}
            />
            <Facts
              title="工资信息"
              rows={[
                ['计薪方式:', data.info.paymentMethod],
                ['工资标准:', data.info.wageStandard],
                ['工资卡卡号:', data.info.bankCard],
                ['开户行:', data.info.bank],
              ]}
            />
            <View style={styles.card}>
              <Row>
                {tabs.map((title) => (
                  <TouchableOpacity
                    key={title}
                    style={[styles.tab, title === tab && styles.chosen]}
                    onPress={() => setTab(title)}
                    accessibilityRole="tab"
                    accessibilityState={{ selected: title === tab }}
                  >
                    <Text style={styles.title}>{title}</Text>
                  </TouchableOpacity>
                ))}
              </Row>
              {tab === tabs[0] ? (
                <DataTable hasEmpty columns={workerSettlementColumns} dataSource={data.settlements} />
              ) : (
                <DataTable hasEmpty columns={workerAttendanceColumns} dataSource={data.months} />
              )}
            </View>
          </ScrollView>
        )
      }
    </LoadState>
  );
}

interface FactsProps {
  title: string;
  /**
   * Labels serve as React keys, so they must be unique within one card.
   */
  rows: readonly (readonly [label: string, value: string | number | null | undefined])[];
}

/**
 * Only null and undefined become a dash, because of `??`: a wage standard of 0 is shown as 0, and
 * an empty string stays empty.
 */
const Facts = ({ title, rows }: FactsProps) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
    </View>
    {rows.map(([label, value]) => (
      <TitleContentRow key={label} title={label} content={String(value ?? '-')} style={styles.fact} />
    ))}
  </View>
);

/**
 * Every tab carries the 2-wide bottom border, transparent until `chosen` colours it, so a switch
 * of tabs does not move the text. `chosen` has to come after `tab` in the style array to win.
 */
const styles = StyleSheet.create({
  page: { paddingBottom: spaces.l },
  card: {
    margin: spaces.edge,
    marginBottom: 0,
    padding: spaces.edge,
    borderRadius: 8,
    backgroundColor: whiteColor,
    overflow: 'hidden',
  },
  head: { marginBottom: spaces.s, paddingBottom: spaces.s, borderBottomWidth: 1, borderBottomColor: '#D7E6FD' },
  fact: { paddingHorizontal: 0, paddingVertical: spaces.xs },
  title: { fontSize: fontSizes.title, fontWeight: 'bold' },
  tab: {
    minHeight: touchSize,
    marginRight: spaces.l,
    marginBottom: spaces.s,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  chosen: { borderBottomColor: primaryColor },
});
