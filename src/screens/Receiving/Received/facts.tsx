import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableOpacity, View } from 'react-native';
import { Row } from '~/components/layout/Row';
import { PictureTile, thumbnailOf } from '~/components/media/PictureTile';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { PhotoCountLabel } from '~/screens/Receiving/shared/PhotoCountLabel';
import type { MaterialRow } from '~/services/Material/material';
import { grayColor, grayTextColor } from '~/theme/colors';
import { fontSizes, spaces, touchSize } from '~/theme/sizes';

interface FactProps {
  label: string;
  value?: string | null;
  valueStyle?: StyleProp<TextStyle>;
}

export const Fact = ({ label, value, valueStyle }: FactProps) => (
  <Row style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={[styles.value, valueStyle]}>{value || '-'}</Text>
  </Row>
);

/** Which material a list is about. */
export const MaterialFacts = ({
  record: { materialName, specification, receiptCount, unit },
}: {
  record: MaterialRow;
}) => (
  <View>
    <Fact label="材料名称" value={materialName} />
    <Fact label="材料规格" value={specification} />
    <Fact label="收料总量" value={`${receiptCount ?? ''}${unit ?? ''}`} valueStyle={styles.total} />
  </View>
);

const THUMBNAIL = 50;

/** Counts pictures, and shows them when it is tapped. */
export function CollapsibleImageRow({ label, value }: { label: string; value?: readonly string[] | null }) {
  const [isOpen, setOpen] = useState(false);
  if (!value?.length) return null;
  const Arrow = isOpen ? ChevronUp : ChevronDown;
  const show = (startIndex: number) =>
    navigate('PreviewImage', { images: value.map((url) => ({ url })), title: '图片查看', startIndex });
  return (
    <View>
      <TouchableOpacity
        style={styles.line}
        onPress={() => setOpen(!isOpen)}
        accessibilityRole="button"
        aria-expanded={isOpen}
      >
        <PhotoCountLabel title={label} count={value.length} style={styles.label} />
        <Arrow size={18} color={grayColor} />
      </TouchableOpacity>
      {isOpen && (
        <Row style={styles.pictures}>
          {value.map((url, index) => (
            <PictureTile key={index} src={thumbnailOf(url, THUMBNAIL)} size={THUMBNAIL} onPress={() => show(index)} />
          ))}
        </Row>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spaces.m,
    minHeight: touchSize,
    paddingHorizontal: spaces.edge,
    paddingVertical: spaces.xs,
  },
  label: { fontSize: fontSizes.body, color: grayTextColor },
  value: { flex: 1, textAlign: 'right', fontSize: fontSizes.body },
  total: { fontWeight: 'bold', color: '#6C5CE7' },
  pictures: { flexWrap: 'wrap', gap: spaces.s, paddingHorizontal: spaces.edge, paddingBottom: spaces.s },
});
