import dayjs from 'dayjs';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Circle from 'lucide-react-native/icons/circle';
import CircleDot from 'lucide-react-native/icons/circle-dot';
import type { ComponentType, ReactNode } from 'react';
import { useState } from 'react';
import type { KeyboardTypeOptions, StyleProp, TextStyle } from 'react-native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { AppTextInput } from '../../../components/controls/AppTextInput';
import { FieldHint } from '../../../components/form/FieldHint';
import type { PictureUploadFieldProps } from '../../../components/form/fields/PictureUploadField';
import PictureUploadField from '../../../components/form/fields/PictureUploadField';
import { DateRangeSheet } from '../../../components/pickers/DateRangeSheet';
import { Text } from '../../../components/text/Text';
import type { PagedListStore } from '../../../framework/PagedListStore';
import { navigate } from '../../../navigation/navigate';
import type { RouteName } from '../../../navigation/RouteParams';
import type {
  DaySheet,
  Figure,
  MachineRegisterSheet,
  PickedMachine,
  SheetPicture,
} from '../../../services/machineTeam';
import { dangerColor, grayColor, grayTextColor, normalColor, noteColor, primaryColor } from '../../../theme/colors';
import { fontSizes, spaces, touchSize } from '../../../theme/sizes';
import { formatDate } from '../../../utils/date';
import type { UploadedFile } from '../../../utils/files';
import { addressOf } from '../../../utils/files';
import { isGiven } from './sheetRules';

interface LineProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  isEdit?: boolean;
  required?: boolean;
  hiddenBottowLine?: boolean;
  leftWidth?: number;
  /** Puts the content under the title. */
  vertical?: boolean;
}

const SheetTitle = ({ title = '备注', titleStyle, isEdit, required, leftWidth }: LineProps) => (
  <Text style={[styles.title, isEdit && styles.dark, { minWidth: leftWidth }, titleStyle]}>
    {title}
    {isEdit && required ? <Text style={styles.red}>*</Text> : null}
  </Text>
);

/** One ruled line of a paper register. */
export const SheetLine = ({ children, ...line }: LineProps & { children?: ReactNode }) => (
  <View style={[styles.line, line.vertical ? styles.stacked : styles.inline, !line.hiddenBottowLine && styles.ruled]}>
    <SheetTitle {...line} />
    {children}
  </View>
);

interface SelectRowProps extends LineProps {
  showData?: string | null;
  numberOfLines?: number;
  /** Without it the row can't be tapped yet. */
  onSelect?: () => void;
  spaceBetween?: boolean;
  showSelect?: boolean;
  emptyMark?: string;
  /** Stands at the right end. */
  children?: ReactNode;
}

export function SheetSelectRow({
  showData,
  numberOfLines = 1,
  onSelect,
  spaceBetween,
  showSelect = true,
  required = true,
  emptyMark = '---',
  children,
  ...line
}: SelectRowProps) {
  return (
    <SheetLine {...line} required={required}>
      {line.isEdit ? (
        <TouchableOpacity
          style={[styles.select, spaceBetween && styles.atEnd, !onSelect && styles.faded]}
          disabled={!onSelect}
          onPress={() => {
            onSelect?.();
          }}
          accessibilityRole="button"
          accessibilityLabel={line.title}
        >
          <Text
            style={[styles.choice, !showData && styles.link]}
            numberOfLines={showData?.split('\n').length ?? 1}
            ellipsizeMode="middle"
          >
            {showData || '请选择 '}
          </Text>
          {(showSelect || !showData) && <ChevronDown size={16} color={primaryColor} />}
        </TouchableOpacity>
      ) : (
        <Text style={[styles.value, spaceBetween && styles.right]} numberOfLines={numberOfLines}>
          {showData || emptyMark}
        </Text>
      )}
      {children}
    </SheetLine>
  );
}

interface SupplierRowProps {
  itemData: DaySheet;
  isEdit?: boolean;
  index?: number;
  /** Where the chooser returns to. */
  route?: RouteName;
  onChange?: (supplier: Pick<DaySheet, 'supplierId' | 'supplierName'>) => void;
}

export function SheetSupplierRow({
  itemData,
  isEdit,
  index,
  route = 'MachineAffectingCreat',
  onChange,
}: SupplierRowProps) {
  const choose = () =>
    navigate('SupplierList', {
      route,
      allType: true,
      projectId: itemData.projectId ?? undefined,
      supplierId: itemData.supplierId ?? undefined,
      onSelect: ({ supplierId, supplierName }) => onChange?.({ supplierId, supplierName }),
    });
  return (
    <SheetSelectRow title="供应商" isEdit={isEdit} showData={itemData.supplierName} numberOfLines={3} onSelect={choose}>
      {index !== undefined && <Text style={styles.number}>{`NO.${index + 1}`}</Text>}
    </SheetSelectRow>
  );
}

interface MachineRowProps {
  itemData: DaySheet;
  machine: PickedMachine;
  isEdit?: boolean;
  historyStore?: PagedListStore<PickedMachine>;
  onChange?: (machine: PickedMachine) => void;
}

export function SheetMachineRow({ itemData, machine, isEdit, historyStore, onChange }: MachineRowProps) {
  const { supplierId, projectId, jobDate } = itemData;
  const choose = supplierId
    ? () =>
        navigate('ChooseMachineryList', {
          projectId: projectId ?? undefined,
          supplierId,
          historyStore,
          onSelect: onChange,
        })
    : undefined;
  const name = machine.materialName && `${machine.materialName}(${machine.specification || '--'})`;
  return (
    <SheetSelectRow title="品名" isEdit={isEdit} showData={name} numberOfLines={0} onSelect={choose}>
      <Text style={styles.note}>{String(formatDate(jobDate, 'YYYY/MM/DD') ?? '')}</Text>
    </SheetSelectRow>
  );
}

export interface SheetValue {
  title?: string;
  showData?: Figure;
  unit?: string;
  /** Explains the title. */
  info?: string;
  editable?: boolean;
  placeholder?: string;
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  onChange?: (text: string) => void;
  onBlur?: () => void;
}

interface InputRowProps extends LineProps, SheetValue {
  spaceBetween?: boolean;
  emptyMark?: string;
}

export function SheetInputRow({
  showData,
  unit,
  info,
  editable = true,
  placeholder = '请输入',
  keyboardType,
  maxLength,
  onChange,
  onBlur,
  spaceBetween,
  emptyMark = '--',
  ...line
}: InputRowProps) {
  const look = [line.vertical ? styles.block : styles.value, spaceBetween && styles.right];
  return (
    <SheetLine {...line}>
      {info ? <FieldHint text={info} /> : null}
      {line.isEdit ? (
        <>
          <AppTextInput
            style={[look, styles.input]}
            value={String(showData ?? '')}
            multiline={line.vertical}
            returnKeyType="done"
            accessibilityLabel={line.title ?? '备注'}
            onChangeText={onChange}
            {...{ editable, placeholder, keyboardType, maxLength, onBlur }}
          />
          {unit ? <Text style={styles.note}>{unit}</Text> : null}
        </>
      ) : (
        <Text style={look}>{isGiven(showData) ? `${showData}${unit ?? ''}` : emptyMark}</Text>
      )}
    </SheetLine>
  );
}

export const SheetDualInputRow = ({
  isEdit,
  left,
  right,
}: {
  isEdit?: boolean;
  left: SheetValue;
  right: SheetValue;
}) => (
  <View style={[styles.halves, styles.ruled]}>
    <View style={[styles.half, styles.divided]}>
      <SheetInputRow {...left} isEdit={isEdit} hiddenBottowLine spaceBetween />
    </View>
    <View style={styles.half}>
      <SheetInputRow {...right} isEdit={isEdit} hiddenBottowLine spaceBetween emptyMark={`--${right.unit ?? ''}`} />
    </View>
  </View>
);

interface RadioRowProps extends LineProps {
  list: readonly { id: number; label: string }[];
  selectId?: number;
  onChange?: (id: number) => void;
}

export const SheetRadioRow = ({ list, selectId, onChange, ...line }: RadioRowProps) => (
  <SheetLine {...line}>
    {line.isEdit ? (
      <View style={[styles.select, styles.atEnd]}>
        {list.map(({ id, label }) => (
          <TouchableOpacity
            key={id}
            style={styles.option}
            onPress={() => onChange?.(id)}
            accessibilityRole="radio"
            aria-checked={id === selectId}
          >
            {id === selectId ? <CircleDot size={18} color={primaryColor} /> : <Circle size={18} color={grayColor} />}
            <Text style={styles.choice}>{label}</Text>
          </TouchableOpacity>
        ))}
      </View>
    ) : (
      <Text style={[styles.value, styles.right]}>{list.find(({ id }) => id === selectId)?.label}</Text>
    )}
  </SheetLine>
);

interface Span {
  startDate?: string | null;
  endDate?: string | null;
}

export function SheetDateRangeRow({
  showData: { startDate, endDate },
  onChange,
  ...line
}: LineProps & { showData: Span; onChange?: (span: Span) => void }) {
  const [isOpen, setOpen] = useState(false);
  const today = dayjs().format('YYYY-MM-DD');
  return (
    <>
      <SheetSelectRow
        {...line}
        required={false}
        spaceBetween
        emptyMark="--"
        showData={startDate && endDate && `${startDate}  ~  ${endDate}`}
        onSelect={() => setOpen(true)}
      />
      {isOpen && (
        <DateRangeSheet
          visible
          title="选择日期"
          type="day"
          startDate={startDate || today}
          endDate={endDate || today}
          onClose={() => setOpen(false)}
          onSubmit={(start, end) => {
            setOpen(false);
            onChange?.({ startDate: start, endDate: end });
          }}
        />
      )}
    </>
  );
}

interface PhotoRowProps
  extends LineProps,
    Pick<PictureUploadFieldProps, 'onlyWater' | 'needOriginal' | 'photoHelpView' | 'photoHelpTitle' | 'max'> {
  imgList?: readonly SheetPicture[] | null;
  oriImgList?: readonly SheetPicture[] | null;
  onChangeImg?: (pictures: UploadedFile[], originals: UploadedFile[]) => void;
  /** Puts a text of several lines above the pictures. */
  hasText?: boolean;
  textContent?: string | null;
  onChangeText?: (text: string) => void;
  placeholder?: string;
  /** Stands between title and pictures. */
  children?: ReactNode;
}

const asFiles = (pictures?: readonly (SheetPicture | { url?: string })[] | null) =>
  (pictures ?? [])
    .filter(addressOf)
    .map((one) => (typeof one === 'string' ? { name: one, url: one } : one) as UploadedFile);

export function SheetPhotoTextRow({
  imgList,
  oriImgList,
  onChangeImg,
  onlyWater,
  needOriginal,
  photoHelpView,
  photoHelpTitle,
  max,
  hasText,
  textContent,
  onChangeText,
  placeholder = '请输入',
  children,
  ...line
}: PhotoRowProps) {
  const pictures = asFiles(imgList);
  return (
    <SheetLine {...line} vertical>
      {children}
      {hasText && line.isEdit && (
        <AppTextInput
          multiline
          style={[styles.block, styles.input]}
          value={textContent ?? ''}
          accessibilityLabel={line.title}
          {...{ placeholder, onChangeText }}
        />
      )}
      {hasText && !line.isEdit && <Text style={styles.block}>{textContent || '--'}</Text>}
      {line.isEdit || pictures.length ? (
        <PictureUploadField
          noBorder
          imageSize={56}
          style={styles.pictures}
          preview={!line.isEdit}
          value={pictures}
          oriValue={asFiles(oriImgList)}
          onChange={(changed, originals) => onChangeImg?.(asFiles(changed), asFiles(originals))}
          {...{ onlyWater, needOriginal, photoHelpView, photoHelpTitle, max }}
        />
      ) : null}
    </SheetLine>
  );
}

interface VoucherRowProps {
  itemData: Pick<MachineRegisterSheet, 'settlementFile'>;
  isEdit?: boolean;
  onChange?: (fields: { settlementFile: string[] }) => void;
}

export const SheetVoucherRow = ({ itemData: { settlementFile }, isEdit, onChange }: VoucherRowProps) =>
  isEdit || settlementFile?.some(Boolean) ? (
    <SheetPhotoTextRow
      title="凭证"
      isEdit={isEdit}
      imgList={settlementFile}
      onChangeImg={(files) => onChange?.({ settlementFile: files.map(({ url }) => url) })}
    >
      {isEdit && <Text style={styles.note}>请上传纸质登记凭证</Text>}
    </SheetPhotoTextRow>
  ) : (
    <SheetInputRow title="凭证" emptyMark="无" />
  );

export const SheetRegistrantRow = ({ creatorName }: Pick<DaySheet, 'creatorName'>) => (
  <SheetInputRow title="登记人" showData={creatorName} />
);

export const SheetCompanyTitle = ({ name }: { name?: string }) => <Text style={styles.company}>{name}</Text>;

/** The frame around the rows; the last row's rule closes it. */
export const SheetGrid = ({ children }: { children: ReactNode }) => <View style={styles.grid}>{children}</View>;

export interface SheetAction {
  icon: ComponentType<{ size?: number; color?: string }>;
  title: string;
  onClick: () => void;
}

export const SheetActionBar = ({ buttonList }: { buttonList: readonly SheetAction[] }) => (
  <View style={styles.halves}>
    {buttonList.map(({ icon: Icon, title, onClick }) => (
      <TouchableOpacity key={title} style={styles.action} onPress={onClick} accessibilityRole="button">
        <Icon size={20} color={normalColor} />
        <Text style={styles.actionTitle}>{title}</Text>
      </TouchableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: { borderWidth: 1, borderBottomWidth: 0, borderColor: grayTextColor },
  line: { minHeight: touchSize, paddingHorizontal: spaces.s, gap: spaces.xs },
  inline: { flexDirection: 'row', alignItems: 'center' },
  stacked: { paddingVertical: spaces.edge },
  ruled: { borderBottomWidth: 1, borderColor: grayTextColor },
  halves: { flexDirection: 'row' },
  half: { flex: 1 },
  divided: { borderRightWidth: 1, borderColor: grayTextColor },
  title: { marginRight: spaces.xs, fontSize: fontSizes.body, color: grayTextColor },
  dark: { color: normalColor },
  red: { color: dangerColor },
  link: { color: primaryColor },
  faded: { opacity: 0.4 },
  value: {
    flex: 1,
    minWidth: 0,
    paddingVertical: spaces.s,
    fontSize: fontSizes.body,
    fontWeight: 'bold',
    color: normalColor,
  },
  block: { fontSize: fontSizes.body, fontWeight: 'bold', color: normalColor },
  input: { minHeight: touchSize, paddingHorizontal: 0, fontWeight: 'normal' },
  right: { textAlign: 'right' },
  select: { flex: 1, minHeight: touchSize, flexDirection: 'row', alignItems: 'center' },
  atEnd: { justifyContent: 'flex-end' },
  choice: { flexShrink: 1, fontSize: fontSizes.body, color: normalColor },
  option: { minHeight: touchSize, flexDirection: 'row', alignItems: 'center', gap: spaces.xs, marginLeft: spaces.m },
  number: { fontSize: fontSizes.body, fontWeight: 'bold', color: dangerColor },
  note: { fontSize: fontSizes.note, color: noteColor },
  pictures: { paddingHorizontal: 0, paddingVertical: 0, backgroundColor: 'transparent' },
  company: { paddingBottom: spaces.edge, textAlign: 'center', fontSize: fontSizes.title, fontWeight: '500' },
  action: { flex: 1, alignItems: 'center', gap: spaces.xs, paddingBottom: spaces.edge, paddingTop: spaces.xs },
  actionTitle: { fontSize: fontSizes.note, fontWeight: 'bold' },
});
