import CheckIcon from 'lucide-react-native/icons/check';
import PencilIcon from 'lucide-react-native/icons/pencil';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SheetPopWindow } from '~/components/dialogs/SheetPopWindow';
import { useScreenSize } from '~/components/hooks/useScreenSize';
import { TabView } from '~/components/layout/TabView';
import { UnderlineTabBar } from '~/components/layout/UnderlineTabBar';
import { Text } from '~/components/text/Text';
import { type CurrentData, WatermarkCategoryTable, type WatermarkTemplate } from '~/stores/SiteCircle/watermarks';
import { dividerColor, grayColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { WatermarkPreview } from './WatermarkPreview';

interface WatermarkTemplatePickerProps {
  visible: boolean;
  /** The chosen one. */
  data: Partial<WatermarkTemplate>;
  currentData: CurrentData;
  onChange: (template: WatermarkTemplate) => void;
  onEdit: (template: WatermarkTemplate) => void;
  onCancel: () => void;
}

/** Offers the watermarks by category. */
export function WatermarkTemplatePicker({ visible, onCancel, data, ...tile }: WatermarkTemplatePickerProps) {
  const { height } = useScreenSize();
  const category = WatermarkCategoryTable.findLastIndex(({ title }) => title === data.parentName);
  return (
    <SheetPopWindow
      isVisible={visible}
      notSetOnDismiss
      dismissCallBack={onCancel}
      appendViewStyles={[styles.sheet, { height: height / 2 }]}
    >
      <TabView
        initialPage={Math.max(0, category)}
        style={{ height: height / 2 }}
        textStyle={styles.tab}
        activeTextStyle={styles.activeTab}
        renderTabBar={(bar) => (
          <UnderlineTabBar {...bar} isLeft hideBorder underlineWidth={20} underlineStyle={styles.underline} />
        )}
        pages={WatermarkCategoryTable.map(({ title, children }) => ({
          heading: title,
          content: (
            <ScrollView contentContainerStyle={styles.grid}>
              {children.map((template) => (
                <TemplateTile
                  key={template.name}
                  template={template}
                  isChosen={template.name === data.name}
                  {...tile}
                />
              ))}
            </ScrollView>
          ),
        }))}
      />
    </SheetPopWindow>
  );
}

type TileProps = Pick<WatermarkTemplatePickerProps, 'currentData' | 'onChange' | 'onEdit'> & {
  template: WatermarkTemplate;
  isChosen: boolean;
};

const TemplateTile = ({ template, isChosen, currentData, onChange, onEdit }: TileProps) => (
  <View style={styles.tile}>
    <TouchableOpacity
      style={[styles.frame, isChosen && styles.chosen]}
      onPress={() => onChange(template)}
      accessibilityRole="button"
      accessibilityLabel={template.title}
      accessibilityState={{ selected: isChosen }}
    >
      <WatermarkPreview data={template} currentData={currentData} />
    </TouchableOpacity>
    {isChosen && template.edit !== false ? (
      <TouchableOpacity style={styles.edit} onPress={() => onEdit(template)} accessibilityRole="button">
        <PencilIcon size={14} color={whiteColor} />
        <Text style={styles.editText}>编辑</Text>
      </TouchableOpacity>
    ) : null}
    {isChosen && (
      <View style={styles.badge}>
        <CheckIcon size={12} color={whiteColor} />
      </View>
    )}
    <Text numberOfLines={1} style={styles.title}>
      {template.title}
    </Text>
  </View>
);

const FRAME = 164;

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, overflow: 'hidden' },
  tab: { fontWeight: 'bold', color: grayColor },
  activeTab: { fontWeight: 'bold', color: normalColor },
  underline: { height: 4, borderRadius: 2 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: spaces.s },
  tile: { width: '50%', padding: spaces.s },
  frame: {
    height: FRAME,
    padding: spaces.xs,
    borderWidth: 1.5,
    borderColor: dividerColor,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#A9B4C2',
  },
  chosen: { borderColor: primaryColor },
  edit: {
    position: 'absolute',
    top: spaces.s + FRAME / 2 - 22,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spaces.xs,
    height: 44,
    paddingHorizontal: spaces.m,
    borderRadius: 22,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  editText: { fontSize: fontSizes.body, color: whiteColor },
  badge: {
    position: 'absolute',
    top: spaces.s + FRAME - 20,
    right: spaces.s,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
    backgroundColor: primaryColor,
  },
  title: { marginTop: spaces.xs, fontSize: fontSizes.note, textAlign: 'center' },
});
