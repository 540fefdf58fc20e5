/*
 * Fills in a visit, whether new or saved, in one form with two ways of opening it. A saved visit
 * is loaded before the form appears; a new one opens at once and gets its position when the phone
 * has found it. The form keeps what was typed apart from that position and joins the two into the
 * record that it shows, checks and sends. Saving and submitting differ in the store method they
 * call and in the check that comes before submitting.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TwoButtonBar } from '~/components/controls/TwoButtonBar';
import { FieldRow } from '~/components/form/FieldRow';
import InputRow from '~/components/form/fields/InputRow';
import TextareaField from '~/components/form/fields/TextareaField';
import { useLoaded } from '~/components/hooks/useLoaded';
import { useRunning } from '~/components/hooks/useRunning';
import { useSaving } from '~/components/hooks/useSaving';
import { useUnsavedWork } from '~/components/hooks/useUnsavedWork';
import { FormScrollView } from '~/components/layout/FormScrollView';
import { SectionCard } from '~/components/layout/SectionCard';
import { isEmptyRecord, LoadState } from '~/components/states/LoadState';
import { getCurrentLocation } from '~/native/NativeBridge';
import { push } from '~/navigation/navigate';
import type { ScreenProps } from '~/navigation/ScreenProps';
import type { VisitRecord } from '~/services/ClockIn/visit';
import { useStores } from '~/stores/useStores';
import { newBackgroundColor } from '~/theme/colors';
import { spaces } from '~/theme/sizes';
import { quietly } from '~/utils/quietly';
import { NumericInputRow } from './NumericInputRow';
import { VisitDraftStatus } from './VisitDraftStatus';
import { VisitOptionRow } from './VisitOptionRow';
import { VisitPhotoSlots } from './VisitPhotoSlots';
import { faultOf, firstPhotos, placeOf, visitTime } from './visitRules';

/** A visit to a company: a new one, whose entry photo has just been taken, or one that was saved before. */
export default function VisitDraft({ route }: ScreenProps<'VisitDraft'>) {
  const { params } = route;
  return params.status === VisitDraftStatus.EDIT ? (
    <SavedVisit id={params.id} onRefresh={params.onRefresh} />
  ) : (
    <NewVisit images={firstPhotos(params.newUploadedImages, params.beginTime)} onRefresh={params.onRefresh} />
  );
}

interface Opened {
  /**
   * Called after a save or a submit has succeeded, so that the screen which opened the visit can
   * load its list again.
   */
  onRefresh?: () => unknown;
}

function SavedVisit({ id, onRefresh }: Opened & { id: string }) {
  const { visitStore } = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(() => visitStore.fetchVisitDraftData(id), id);
  // The form may not mount before the data is there, as it reads its start once and would stay
  // empty. An empty record that has been loaded counts as gone, not as a blank visit.
  if (!isLoaded || !data || isEmptyRecord(data)) {
    return <LoadState loading={loading} onRefresh={reload} isGone={isLoaded} />;
  }
  // The key makes another id mount a new form; without it the state typed for the earlier visit
  // would remain.
  return <VisitForm key={id} start={data} place={placeOf(data, ' ')} onRefresh={onRefresh} />;
}

function NewVisit({ images, onRefresh }: Opened & Pick<VisitRecord, 'images'>) {
  // Made once, in the initializer: otherwise each render would move the visit date on to the
  // present moment.
  const [start] = useState<VisitRecord>(() => ({ visitDate: Date.now(), images }));
  const { data: found, loading, reload } = useLoaded(locate);
  // While loading is 1 the line says that the position is being looked for. In any other state
  // without a position it reports a failure, and only then is the retry handed to the form.
  const isLost = !found && loading !== 1;
  const place = found ? placeOf(found, ' ') : isLost ? '获取定位失败' : '正在定位...';
  return (
    <VisitForm
      start={start}
      position={found}
      place={place}
      onLocate={isLost ? reload : undefined}
      onRefresh={onRefresh}
    />
  );
}

/** Where the phone is; nothing when it can't tell. */
async function locate(): Promise<VisitRecord | undefined> {
  const { latitude, longitude, ...position } = await getCurrentLocation();
  // Only the three region names are picked, so whatever else the phone reports about the position
  // stays out of the request.
  const { province, city, area } = position as VisitRecord;
  // Without both coordinates the position counts as not found: an empty answer gives undefined,
  // and NewVisit then offers to try again.
  return latitude && longitude ? { province, city, area, lat: latitude, lng: longitude } : undefined;
}

interface VisitFormProps extends Opened {
  /**
   * Read as the form mounts; a later change of it has no effect.
   */
  start: VisitRecord;
  /** Where a new visit takes place, once that is known. */
  position?: VisitRecord;
  /**
   * Only for display. The position that is sent comes from the record.
   */
  place: string;
  /** Asks the phone again, after it couldn't tell. */
  onLocate?: () => void;
}

function VisitForm({ start, position, place, onLocate, onRefresh }: VisitFormProps) {
  const { visitStore } = useStores();
  const [typed, setTyped] = useState(start);
  // The position is spread last and so wins over what the visit started with, and as it isn't put
  // into the state, its arrival doesn't count as unsaved work. For a saved visit it is undefined,
  // which adds nothing and leaves the stored coordinates as they are.
  const record = { ...typed, ...position };
  const touch = useUnsavedWork();
  const [, run] = useRunning();
  const save = useSaving();

  // biome-ignore lint/correctness/useExhaustiveDependencies: as the form opens
  useEffect(() => {
    // Not awaited, so the form can be used before the options are there, or without them.
    quietly(visitStore.fetchVisitEnums());
    // The entry photo of a new visit can't be taken again.
    if (!start.id && start.images?.length) touch();
  }, []);

  // A function is given the state at the moment the update is applied, not the one of the last
  // render. The photos need this: two changes in quick succession both count, where a copy from
  // the render would let the second undo the first.
  const change = (fields: VisitRecord | ((before: VisitRecord) => VisitRecord)) => {
    touch();
    setTyped((before) => ({ ...before, ...(typeof fields === 'function' ? fields(before) : fields) }));
  };

  const chooseCompany = () =>
    push('VisitCompanyList', {
      // All three fields are replaced together, so the id or address of the company chosen before
      // can't stay with a new name. A typed { name: '新公司' } sets the id and the address to ''.
      onSelect: ({ id, name, address }) =>
        change({ visitCompanyName: name ?? '', visitCompanyId: id ?? '', address: address ?? '' }),
    });

  // A new label is stored only where the record already has a text for that code. A draft with the
  // text 有意向 that is changed to 无意向 gets both the new code and the new words, or it would go on
  // showing the old ones; a new visit carries just the code.
  return (
    <View style={styles.page}>
      <FormScrollView contentContainerStyle={styles.content}>
        <SectionCard>
          <FieldRow label="拜访日期" value={visitTime(record.visitDate)} placeholder="-" />
        </SectionCard>
        <SectionCard>
          <FieldRow
            label="企业名称"
            required
            hasArrow
            value={record.visitCompanyName || undefined}
            placeholder="拜访企业名称"
            onPress={chooseCompany}
          />
          <InputRow
            label="企业地址"
            required
            placeholder="请输入企业详细地址"
            value={record.address}
            onChange={(address) => change({ address: String(address ?? '') })}
          />
          <VisitOptionRow
            label="企业意向"
            placeholder="请选择企业意向"
            options="resultType"
            value={record.result}
            valueText={record.resultText}
            onChange={({ value, label }) =>
              change((before) => ({ result: value, ...(before.resultText && { resultText: label }) }))
            }
          />
          <InputRow
            label="联系人"
            required
            placeholder="请输入企业联系人"
            value={record.contactPerson}
            onChange={(contactPerson) => change({ contactPerson: String(contactPerson ?? '') })}
          />
          <VisitOptionRow
            label="职位"
            placeholder="请选择联系人职位"
            options="contactPost"
            value={record.contactPost}
            valueText={record.contactPostText}
            onChange={({ value, label }) =>
              change((before) => ({ contactPost: value, ...(before.contactPostText && { contactPostText: label }) }))
            }
          />
          <NumericInputRow
            label="联系电话"
            placeholder="请输入联系人电话"
            value={record.contactPhone}
            onChange={(contactPhone) => change({ contactPhone })}
          />
        </SectionCard>
        <SectionCard>
          <VisitPhotoSlots
            record={record}
            onChange={(next) => change(({ images }) => ({ images: next(images ?? []) }))}
          />
        </SectionCard>
        <SectionCard>
          <TextareaField
            label="工作总结"
            required
            numberOfLines={3}
            placeholder="请输入工作总结"
            value={record.summary}
            onChange={(summary) => change({ summary })}
          />
        </SectionCard>
        <SectionCard>
          <FieldRow label="定位" value={place} placeholder="-" info={onLocate && '点击重新定位'} onPress={onLocate} />
        </SectionCard>
      </FormScrollView>
      <TwoButtonBar
        leftText="保存"
        rightText="提交"
        onLeft={() =>
          run(() =>
            save({ send: () => visitStore.saveCompanyVisitRecord(record), done: '保存成功', onSaved: onRefresh }),
          )
        }
        onRight={() =>
          run(() =>
            save({
              // Only submitting is checked, so a visit that is half filled in can still be saved
              // as a draft.
              check: () => faultOf(record),
              // The check and the request use the record of the same render, so what is sent is
              // what was checked.
              send: () => visitStore.commitCompanyVisitRecord(record),
              done: '提交成功',
              onSaved: onRefresh,
            }),
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: newBackgroundColor },
  content: { paddingBottom: spaces.l },
});
