import { StyleSheet, View } from 'react-native';
import { AppTextInput } from '~/components/controls/AppTextInput';
import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { ImageUploader } from '~/components/media/ImageUploader';
import type { DiaryContent } from '~/services/Diary/diary';
import { placeholderTextColor } from '~/theme/colors';
import { fontSizes } from '~/theme/sizes';

interface DiaryContentFieldProps
  extends FieldComponentProps<DiaryContent | null>,
    Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children'> {}

/** What was built on a day, in words and pictures. */
export default function DiaryContentField({ value, onChange, ...row }: DiaryContentFieldProps) {
  return (
    <View>
      <FieldRow {...row} inline={false} noBorder>
        <AppTextInput
          multiline
          maxLength={1000}
          style={styles.text}
          placeholder="请输入"
          placeholderTextColor={placeholderTextColor}
          accessibilityLabel={row.label}
          value={value?.content ?? ''}
          onChangeText={(content) => onChange?.({ ...value, content })}
        />
      </FieldRow>
      <ImageUploader
        noBorder
        imageSize={78}
        value={value?.photos}
        onChange={(photos) => onChange?.({ ...value, photos })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { width: '100%', minHeight: 100, fontSize: fontSizes.body, lineHeight: 22, textAlignVertical: 'top' },
});
