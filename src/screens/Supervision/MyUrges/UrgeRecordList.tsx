/*
 * Draws urges as cards, for the tabs as well as for the search. The upper part is the same for
 * all; the lower one depends on the status of the urge itself and not on the list it is in, so a
 * mixed list works too. An open urge shows how long it has waited and a button to call, a finished
 * one its times, reply and pictures. The list keeps no state: the load is handed on whole to
 * `RefreshList`.
 */
import BuildingIcon from 'lucide-react-native/icons/building-2';
import PhoneIcon from 'lucide-react-native/icons/phone';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Loaded } from '~/components/hooks/useLoaded';
import { ThinLine } from '~/components/layout/Dividers';
import { Row } from '~/components/layout/Row';
import { RefreshList } from '~/components/lists/RefreshList';
import { Avatar } from '~/components/media/Avatar';
import { handlePreviewImage } from '~/components/media/previews';
import { EmptyView } from '~/components/states/EmptyView';
import { Text } from '~/components/text/Text';
import { NO_NUMBER } from '~/screens/Supervision/shared/useCalling';
import type { MyUrge } from '~/services/Supervision/exception';
import { grayTextColor, newBackgroundColor, primaryColor, successColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { dial } from '~/utils/dial';

/**
 * Any other status, a missing one included, is drawn as still waiting.
 */
const FINISHED = 2;

/** Urges with whom they went to, and how they were answered. */
export const UrgeRecordList = ({ load }: { load: Loaded<readonly MyUrge[]> }) => (
  <RefreshList
    load={load}
    data={load.data}
    style={styles.list}
    ListEmptyComponent={<EmptyView title="暂无数据" />}
    renderRow={({ item }) => (
      <View style={styles.card}>
        <Row style={styles.line}>
          <Text style={styles.kind}>{item.exceptionName || '-'}</Text>
          {item.projectName ? (
            <Row style={styles.project}>
              <BuildingIcon size={14} color={grayTextColor} />
              <Text style={styles.note} numberOfLines={1}>
                {item.projectName}
              </Text>
            </Row>
          ) : null}
        </Row>
        <Row style={styles.line}>
          <Text style={styles.detail}>{item.detailName || '-'}</Text>
          <Text style={styles.affiliated} numberOfLines={1}>
            {item.affiliatedInfo}
          </Text>
        </Row>
        <ThinLine />
        {item.status === FINISHED ? <Answer urge={item} /> : <Waiting urge={item} />}
      </View>
    )}
  />
);

/**
 * Leaves out the seconds: 2026-12-24 09:12:30 becomes 2026-12-24 09:12. Without a result there is
 * a dash. `String` matters to `Line`, which wraps only strings in its text style.
 */
const minuteOf = (time: MyUrge['gmtCreated']) => String(formatDate(time, 'YYYY-MM-DD HH:mm') || '-');

/**
 * The days may come as a negative number, so the sign is dropped: -3 reads 已等待3天. The check is for
 * a number and not for truth, so 0 stays 0 and only a missing value becomes a dash. The button
 * stays even without a mobile number, as `dial` is also given the notice for that case. Without a
 * name it reads 打电话.
 */
const Waiting = ({ urge: { waitingDay, gmtCreated, userName, userMobile } }: { urge: MyUrge }) => (
  <Row style={styles.line}>
    <View style={styles.times}>
      <Text style={styles.text}>{`已等待${typeof waitingDay === 'number' ? Math.abs(waitingDay) : '-'}天`}</Text>
      <Text style={styles.note}>{`催办时间 ${minuteOf(gmtCreated)}`}</Text>
    </View>
    <TouchableOpacity
      style={styles.call}
      hitSlop={4}
      onPress={() => dial(userMobile, NO_NUMBER)}
      accessibilityRole="button"
    >
      <Text style={styles.callText} numberOfLines={1}>
        {userName || '打电话'}
      </Text>
      <PhoneIcon size={14} color={primaryColor} />
    </TouchableOpacity>
  </Row>
);

/**
 * The completion time is the time of the last change, `gmtModified`. Lines for the reply and the
 * pictures are left out when there are none. Only the first picture is drawn; from two on, their
 * number lies over its corner, and a tap hands the whole list to the preview. `url?.length` is
 * tested with a ternary because a bare 0 left by `&&` would be drawn as text outside a `Text`,
 * which React Native doesn't allow.
 */
const Answer = ({ urge: { gmtCreated, gmtModified, userName, reply, url } }: { urge: MyUrge }) => (
  <View style={styles.times}>
    <Line label="催办时间" end={<Text style={styles.note}>{`责任人:${userName ?? ''}`}</Text>}>
      {minuteOf(gmtCreated)}
    </Line>
    <Line label="完成时间" end={<Text style={styles.done}>· 已完成</Text>}>
      {minuteOf(gmtModified)}
    </Line>
    {reply ? <Line label="答复内容">{reply}</Line> : null}
    {url?.length ? (
      <Line label="附件">
        <TouchableOpacity onPress={() => handlePreviewImage(url)} accessibilityRole="button" accessibilityLabel="附件">
          <Avatar src={url[0]} style={styles.picture} />
          {url.length > 1 && <Text style={styles.number}>{url.length}</Text>}
        </TouchableOpacity>
      </Line>
    ) : null}
  </View>
);

/**
 * A string has to sit in a `Text`, so it is wrapped here, while elements such as the picture go in
 * as they are. Pass text as one string: several pieces side by side arrive as an array and would
 * not be wrapped. The value takes the free width, which moves `end` to the right edge.
 */
const Line = ({ label, end, children }: { label: string; end?: ReactNode; children: ReactNode }) => (
  <Row style={styles.pair}>
    <Text style={styles.label}>{label}</Text>
    {typeof children === 'string' ? <Text style={styles.value}>{children}</Text> : children}
    {end}
  </Row>
);

/**
 * The limits on `project` and `call` keep a long project or person name from pushing out the text
 * beside it. `number` is placed absolutely, so it covers the picture's corner without taking room.
 */
const styles = StyleSheet.create({
  list: { backgroundColor: newBackgroundColor },
  card: { gap: spaces.s, marginTop: spaces.s, padding: spaces.edge, backgroundColor: whiteColor },
  line: { alignItems: 'center', gap: spaces.edge },
  kind: { flex: 1, fontSize: fontSizes.title, fontWeight: 'bold' },
  project: { maxWidth: '50%', alignItems: 'center', gap: spaces.xs },
  detail: { flex: 2, fontSize: fontSizes.body, fontWeight: 'bold' },
  affiliated: { flex: 1, fontSize: fontSizes.note, textAlign: 'right', color: grayTextColor },
  times: { flex: 1, gap: spaces.xs },
  text: { fontSize: fontSizes.body },
  note: { flexShrink: 1, fontSize: fontSizes.note, color: grayTextColor },
  call: {
    maxWidth: '45%',
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    paddingHorizontal: spaces.edge,
    borderWidth: 1,
    borderColor: primaryColor,
    borderRadius: 6,
  },
  callText: { flexShrink: 1, fontSize: fontSizes.body, color: primaryColor },
  pair: { gap: spaces.s },
  label: { width: 56, fontSize: fontSizes.note, lineHeight: 20, textAlign: 'right', color: grayTextColor },
  value: { flex: 1, fontSize: fontSizes.note, lineHeight: 20 },
  done: { fontSize: fontSizes.note, color: successColor },
  picture: { width: 64, height: 64 },
  number: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    minWidth: 20,
    fontSize: fontSizes.small,
    lineHeight: 18,
    textAlign: 'center',
    color: whiteColor,
    backgroundColor: '#00000099',
  },
});
