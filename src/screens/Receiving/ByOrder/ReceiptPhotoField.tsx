import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import PictureUploadField, { type PictureUploadFieldProps } from '~/components/form/fields/PictureUploadField';
import type { FieldComponentProps, FormValues } from '~/components/form/types';
import { useLateChange } from '~/components/hooks/useLateChange';
import { Text } from '~/components/text/Text';
import { normalColor } from '~/theme/colors';
import { fontSizes, touchSize } from '~/theme/sizes';

interface ReceiptPhotoFieldProps
  extends FieldComponentProps<FormValues | null>,
    Pick<PictureUploadFieldProps, 'onlyWater' | 'needOriginal' | 'photoHelpTitle' | 'photoHelpView'>,
    Omit<FormRowProps, 'value' | 'label' | 'errors' | 'children'> {
  /** Where the value holds the photos, their copies without watermark, and the text. */
  photoKey?: string;
  uriPhotoKey?: string;
  inputKey?: string;
  hasText?: boolean;
}

/** Photos of a delivery, perhaps under some words about them. */
export function ReceiptPhotoField({
  value,
  onChange,
  photoKey = 'deliverWatermarkImages',
  uriPhotoKey,
  inputKey = 'receiptRemark',
  hasText,
  placeholder,
  onlyWater,
  needOriginal,
  photoHelpTitle,
  photoHelpView,
  ...row
}: ReceiptPhotoFieldProps) {
  const change = useLateChange(value ?? {}, (next) => onChange?.(next));
  const text = value?.[inputKey] ?? '';
  const hasOnlyText = row.isDetail && text && !value?.[photoKey]?.length;
  return (
    <FormRow {...row} inline={false}>
      <View style={styles.content}>
        {hasText && !row.isDetail && (
          <AppTextInput
            multiline
            returnKeyType="done"
            style={[styles.text, styles.input]}
            value={text}
            placeholder={placeholder}
            accessibilityLabel={row.label}
            onChangeText={(typed) => change((now) => ({ ...now, [inputKey]: typed }))}
          />
        )}
        {hasText && row.isDetail && text ? <Text style={styles.text}>{text}</Text> : null}
        {!hasOnlyText && (
          <PictureUploadField
            preview={row.isDetail}
            imageSize={65}
            value={value?.[photoKey]}
            oriValue={uriPhotoKey && value?.[uriPhotoKey]}
            onChange={(photos, plain) =>
              change((now) => ({ ...now, [photoKey]: photos, ...(uriPhotoKey && { [uriPhotoKey]: plain }) }))
            }
            {...{ onlyWater, needOriginal, photoHelpTitle, photoHelpView }}
          />
        )}
      </View>
    </FormRow>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  text: { fontSize: fontSizes.body, color: normalColor },
  input: { minHeight: touchSize },
});
