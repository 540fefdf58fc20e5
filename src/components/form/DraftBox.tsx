import { useRoute } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { AppState, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { LoadingFlag } from '~/framework/loading';
import { holdWork } from '~/navigation/navigate';
import { getDraftBoxList } from '~/services/draftBox';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayTextColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';
import { formatDate } from '~/utils/date';
import { isSameId } from '~/utils/ids';
import { Button } from '../controls/Button';
import { CheckBox } from '../controls/CheckBox';
import { TwoButtonBar } from '../controls/TwoButtonBar';
import { HeaderWithCancelTitle } from '../dialogs/HeaderWithCancelTitle';
import { SheetPopWindow } from '../dialogs/SheetPopWindow';
import { RetryLine } from '../states/RetryLine';
import { Text } from '../text/Text';
import { DraftKeeper, type OfferedDraft } from './DraftKeeper';
import type { FormValues } from './types';
import { unsentDrafts } from './unsentDrafts';

export interface DraftBoxHandle {
  /** After every change: the form's values and whatever else is to be kept. */
  onChange(formInfo: FormValues): void;
  /** After the record was saved. */
  submit(): void;
  readonly draftId: string | undefined;
}

export interface DraftBoxProps {
  ref?: Ref<DraftBoxHandle>;
  /** Drafts are kept by this kind of form and the project. */
  formType?: string;
  projectId?: string;
  /** The person goes on with a draft. */
  onSelect?: (formInfo: FormValues) => void;
  /** Makes of a draft what `onSelect` gets. */
  beforeSelect?: (formInfo: FormValues) => FormValues;
  excludeKeys?: readonly string[];
}

/** Keeps an unfinished form and offers those kept earlier. */
export function DraftBox({ ref, formType, projectId, onSelect, beforeSelect, excludeKeys = [] }: DraftBoxProps) {
  const root = useStores();
  const [keeper] = useState(() => new DraftKeeper());
  // A form that closes with its showing ends when another company may be the current one again.
  const [company] = useState(() => root.getCompanyId());
  keeper.getOwner = async () => `${(await company) ?? ''}:${(await root.getUserId()) ?? ''}`;
  keeper.key = { type: formType, projectId };
  keeper.excludeKeys = excludeKeys;
  useImperativeHandle(
    ref,
    () => ({
      onChange: (formInfo) => keeper.change(formInfo),
      submit: () => keeper.submit(),
      get draftId() {
        return keeper.draftId;
      },
    }),
    [keeper],
  );
  const { key } = useRoute();
  useEffect(
    () =>
      holdWork({ screen: key, isThere: () => !keeper.isSubmitted, settle: (isSaved) => isSaved && keeper.submit() }),
    [key, keeper],
  );
  useEffect(() => {
    // In the background phones stop timers, and may end the app: its camera is enough.
    const app = AppState.addEventListener('change', (state) => state !== 'active' && keeper.leave());
    const close = keeper.open();
    return () => {
      app.remove();
      close();
    };
  }, [keeper]);

  const [drafts, setDrafts] = useState<readonly OfferedDraft[]>([]);
  const [selected, setSelected] = useState<OfferedDraft>();
  const [loading, setLoading] = useState<LoadingFlag>(1);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  const fetchDrafts = async (): Promise<OfferedDraft[]> => {
    const unsent = (await unsentDrafts.send(await keeper.getOwner())).filter(
      (draft) => draft.type === formType && isSameId(draft.projectId, projectId),
    );
    setLoading(1);
    const saved = await getDraftBoxList({ type: formType, projectId }).catch(() => undefined);
    setLoading(saved === undefined ? {} : 0);
    return [...unsent, ...(saved ?? []).filter(({ id }) => !unsent.some(({ savedAs }) => savedAs === id))];
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: for another kind of form or project
  useEffect(() => {
    let isCurrent = true;
    fetchDrafts().then((list) => {
      if (!isCurrent) return;
      setDrafts(list);
      setSelected(list[0]);
      if (list.length) setOpen(true);
    });
    return () => {
      isCurrent = false;
      setOpen(false);
    };
  }, [formType, projectId]);

  const retry = async () => {
    const list = await fetchDrafts();
    setDrafts(list);
    setSelected(list[0]);
  };

  const remove = () => {
    if (!selected) return;
    keeper.remove(selected);
    const rest = drafts.filter((draft) => draft !== selected);
    setDrafts(rest);
    setSelected(rest[rest.length - 1]);
  };

  const edit = () => {
    if (!selected) return;
    const formInfo = selected.formInfo ?? {};
    const settingAside = keeper.setAside(selected);
    onSelect?.(keeper.without(beforeSelect ? beforeSelect(formInfo) : formInfo));
    keeper.take(selected);
    close();
    settingAside?.then(fetchDrafts).then((list) => {
      setDrafts(list);
      setSelected(list.find(({ id }) => id === selected.id) ?? list[0]);
    });
  };

  return (
    <View>
      <Button bordered large onPress={() => setOpen(true)} style={styles.button} textStyle={styles.buttonText}>
        草稿箱
      </Button>
      {drafts.length > 0 && (
        <View style={styles.badge} pointerEvents="none">
          <Text style={styles.badgeText}>{drafts.length}</Text>
        </View>
      )}
      <SheetPopWindow isVisible={isOpen} dismissCallBack={close}>
        <HeaderWithCancelTitle title="草稿箱" dismissCallBack={close} />
        <ScrollView style={styles.list}>
          {!drafts.length && !loading && <Text style={styles.none}>暂无草稿</Text>}
          {drafts.map((draft) => (
            <DraftRow key={draft.id} draft={draft} isSelected={draft === selected} onPress={() => setSelected(draft)} />
          ))}
          <RetryLine loading={loading} onRetry={retry} />
        </ScrollView>
        <TwoButtonBar
          leftText="删除"
          rightText="编辑"
          onLeft={remove}
          onRight={edit}
          leftProps={{ bordered: true, disabled: !selected, style: styles.delete, textStyle: styles.dark }}
          rightProps={{ disabled: !selected }}
        />
      </SheetPopWindow>
    </View>
  );
}

interface DraftRowProps {
  draft: OfferedDraft;
  isSelected: boolean;
  onPress: () => void;
}

const DraftRow = ({ draft, isSelected, onPress }: DraftRowProps) => (
  <TouchableOpacity style={styles.row} onPress={onPress}>
    <CheckBox checked={isSelected} />
    <Text style={styles.saved}>
      该草稿保存于
      <Text style={styles.time}>
        {` ${formatDate(draft.gmtModified || draft.gmtCreated, 'YYYY-MM-DD HH:mm:ss') ?? ''}`}
      </Text>
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { marginRight: 12, borderColor: normalColor, borderRadius: 50 },
  buttonText: { fontWeight: 'bold', color: normalColor },
  badge: {
    position: 'absolute',
    top: -4,
    right: 8,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: dangerColor,
  },
  badgeText: { fontSize: fontSizes.small, color: whiteColor },
  list: { height: 240 },
  none: { marginTop: 100, textAlign: 'center', color: grayTextColor },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 52, paddingHorizontal: 16 },
  saved: { flexShrink: 1, marginLeft: 12 },
  time: { color: primaryColor },
  delete: { flex: 1, marginHorizontal: 8, borderRadius: 8, borderColor: normalColor },
  dark: { color: normalColor },
});
