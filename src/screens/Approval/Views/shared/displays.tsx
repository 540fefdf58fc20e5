import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type FieldOption, isSame } from '~/components/form/fields/options';
import { valueAt } from '~/components/form/names';
import { PictureTile } from '~/components/media/PictureTile';
import { type ContractAttachment, handlePreviewImage } from '~/components/media/previews';
import { Text } from '~/components/text/Text';
import { noteColor } from '~/theme/colors';
import { addressOf, type UploadedFile } from '~/utils/files';
import { FileLinks } from '../parts/FileLinks';
import { isRecord, type List, listOf } from '../parts/values';
import { type DisplayFormat, type DisplayProps, ListItemDetail, type ListItemDetailProps } from './ListItemDetail';

type Option = { label?: string | null; value?: unknown };

export const Default = (format?: DisplayFormat) => (props: ListItemDetailProps) => (
  <ListItemDetail format={format} {...props} />
);

export const SelectContract = Default('contractName');

const labelsOf = (options: List<Option>, chosen: readonly unknown[]) =>
  listOf(options)
    .filter((option) => chosen.includes(option.value))
    .map((option) => option.label);

export const Radio = ({ data, value }: DisplayProps) => (
  <ListItemDetail data={data} value={labelsOf(data?.comConfig?.options, [value])} />
);

/** What the applicant's field showed: the option's label, or a value that the options lack as it is. */
export function Choice({ data, value }: DisplayProps) {
  const chosen = listOf<FieldOption>(data?.comConfig?.options).find((option) => isSame(option.value, value));
  return (
    <ListItemDetail data={data} value={chosen ? chosen.label : isRecord(value) ? valueAt(value, ['name']) : value} />
  );
}

export function Checkbox({ data, value }: DisplayProps) {
  const options = data?.comConfig?.options;
  return <ListItemDetail data={data} value={Array.isArray(value) && options ? labelsOf(options, value) : value} />;
}

export function RangerPicker({ data, value }: DisplayProps) {
  // As the applicant's field calls them where the template doesn't.
  const { label1 = '开始时间', label2 = '结束时间', isCalculate, totalTitle = '时长' } = data?.comConfig ?? {};
  return (
    <>
      <ListItemDetail data={{ label: label1 }} value={value?.startTime} />
      <ListItemDetail data={{ label: label2 }} value={value?.endTime} />
      {isCalculate ? <ListItemDetail data={{ label: totalTitle }} value={value?.duration} /> : null}
    </>
  );
}

export function PictureUpload({ data, value }: DisplayProps) {
  const urls = listOf<string | UploadedFile>(value).flatMap((picture) => addressOf(picture) || []);
  return (
    <Beside label={data?.label}>
      <View style={styles.pictures}>
        {urls.map((url, index) => (
          <PictureTile key={index} src={url} size={40} onPress={() => handlePreviewImage(urls, index)} />
        ))}
      </View>
    </Beside>
  );
}

export const FileUpload = ({ data, value }: DisplayProps) => (
  <Beside label={data?.label}>
    <FileLinks files={value} />
  </Beside>
);

export const ContractUpload = ({ data, value }: DisplayProps) => (
  <FileUpload
    data={data}
    value={listOf<ContractAttachment>(value).map((file) => ({
      name: file.contractAccessoryName,
      url: file.contractAccessoryUrl,
    }))}
  />
);

const Beside = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View style={styles.beside}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.entries}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  beside: { flexDirection: 'row' },
  label: { width: 150, paddingVertical: 13, fontSize: 13, color: noteColor },
  entries: { flex: 1 },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 8 },
});
