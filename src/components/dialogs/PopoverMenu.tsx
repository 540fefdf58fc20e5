import Check from 'lucide-react-native/icons/check';
import {
  type ComponentType,
  createContext,
  type ReactNode,
  type Ref,
  useContext,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Image,
  type ImageSourcePropType,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { dividerColor, normalColor, primaryColor, whiteColor } from '~/theme/colors';
import { Text } from '../text/Text';
import { Popover } from './Popover';

export type PopoverValue = string | number | boolean | null | undefined;

export interface PopoverAction<Value extends PopoverValue = PopoverValue> {
  label: string;
  value?: Value;
  /** One of lucide-react-native/icons. */
  icon?: ComponentType<{ size?: number; color?: string }>;
  /** At the left. */
  image?: ImageSourcePropType;
  /** At the right. */
  rightIcon?: ImageSourcePropType;
  /** Is called in place of the menu's handlers, with the entry's position; answering false keeps the menu open. */
  // biome-ignore lint/suspicious/noConfusingVoidType: most handlers answer nothing
  onSelect?: (index: number) => boolean | void;
}

export interface PopoverMenuRef {
  /** Closes the menu. */
  onClosed(): void;
}

export interface PopoverMenuProps<Action extends PopoverAction> {
  ref?: Ref<PopoverMenuRef>;
  /** What opens the menu when tapped. */
  children?: ReactNode;
  /** The same for a mere text. */
  text?: string;
  actions?: readonly Action[] | null;
  /** Shown where there are no actions. */
  overlay?: ReactNode;
  onSelect?: (value: Action['value'], action: Action) => void;
  onAction?: (action: Action) => void;
  onOpen?: () => void;
  /** Marks the chosen entry with a tick. */
  selectedIcon?: boolean;
  /** What is chosen as the menu appears. */
  defaultValue?: PopoverValue;
  /** White on black. */
  black?: boolean;
  /** Entries show icon, label and value side by side. */
  wrap?: boolean;
  noDividing?: boolean;
  placement?: 'top' | 'bottom';
  labelStyle?: StyleProp<TextStyle>;
  /** Of every entry. */
  contentStyle?: StyleProp<ViewStyle>;
}

/** A menu, or a hint, that opens at the element it is wrapped around. */
export function PopoverMenu<Action extends PopoverAction>({
  ref,
  children,
  text,
  actions,
  overlay,
  onSelect,
  onAction,
  onOpen,
  defaultValue = '',
  black,
  placement,
  ...look
}: PopoverMenuProps<Action>) {
  const [isOpen, setOpen] = useState(false);
  const [selectedValue, setSelectedValue] = useState<PopoverValue>(defaultValue);
  const anchor = useRef<View>(null);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({ onClosed: close }));

  const open = () => {
    setOpen(true);
    onOpen?.();
  };
  const choose = (action: Action) => {
    setSelectedValue(action.value);
    onSelect?.(action.value, action);
    onAction?.(action);
  };

  return (
    <>
      <TouchableOpacity ref={anchor} onPress={open} hitSlop={8} accessibilityRole="button">
        {children ?? <Text>{text}</Text>}
      </TouchableOpacity>
      <Popover
        visible={isOpen}
        anchor={anchor}
        onClose={close}
        placement={placement}
        color={black ? 'rgb(0, 0, 0)' : whiteColor}
      >
        <CloseContext value={close}>
          {actions?.length ? (
            <ScrollView style={styles.list} bounces={false}>
              {actions.map((action, i) => (
                <PopoverItem
                  key={i}
                  onSelect={() => (action.onSelect ? action.onSelect(i) : choose(action))}
                  style={entryStyle({ ...look, black, isLast: i === actions.length - 1 })}
                >
                  <EntryContent
                    {...look}
                    black={black}
                    action={action}
                    isSelected={action.value !== undefined && action.value === selectedValue}
                  />
                </PopoverItem>
              ))}
            </ScrollView>
          ) : (
            overlay
          )}
        </CloseContext>
      </Popover>
    </>
  );
}

const CloseContext = createContext(() => {});

interface PopoverItemProps {
  // biome-ignore lint/suspicious/noConfusingVoidType: most handlers answer nothing
  onSelect?: () => boolean | void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** An entry that callers build themselves inside `overlay`; a tap closes the menu unless `onSelect` answers false. */
function PopoverItem({ onSelect, disabled, style, children }: PopoverItemProps) {
  const close = useContext(CloseContext);
  return (
    <TouchableOpacity
      style={style}
      disabled={disabled}
      onPress={() => onSelect?.() !== false && close()}
      accessibilityRole="menuitem"
    >
      {typeof children === 'string' ? <Text style={styles.itemText}>{children}</Text> : children}
    </TouchableOpacity>
  );
}

PopoverMenu.Item = PopoverItem;

type EntryLook = Pick<
  PopoverMenuProps<PopoverAction>,
  'selectedIcon' | 'black' | 'wrap' | 'noDividing' | 'labelStyle' | 'contentStyle'
>;

const entryStyle = ({ selectedIcon, black, noDividing, contentStyle, isLast }: EntryLook & { isLast: boolean }) => [
  styles.entry,
  isLast && styles.last,
  selectedIcon && styles.selectable,
  black && styles.black,
  noDividing && styles.undivided,
  contentStyle,
];

function EntryContent({
  action: { label, value, icon: Icon, image, rightIcon },
  isSelected,
  selectedIcon,
  black,
  wrap,
  labelStyle,
}: EntryLook & { action: PopoverAction; isSelected: boolean }) {
  const icon = Icon && <Icon size={20} color={black ? whiteColor : normalColor} />;
  if (wrap) {
    return (
      <>
        {icon}
        <Text style={[styles.wrapLabel, black && styles.blackLabel, labelStyle]}>{label}</Text>
        <Text style={black && styles.blackLabel}>{value}</Text>
      </>
    );
  }
  return (
    <>
      <View style={styles.left}>
        {image ? <Image source={image} style={styles.image} /> : null}
        {icon}
        <Text style={[styles.label, black && styles.blackLabel, isSelected && styles.selected, labelStyle]}>
          {label}
        </Text>
        {rightIcon ? <Image source={rightIcon} style={styles.rightIcon} /> : null}
      </View>
      {selectedIcon && <View style={styles.tick}>{isSelected && <Check size={24} color={primaryColor} />}</View>}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0 },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: 120,
    marginHorizontal: 8,
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderBottomColor: dividerColor,
  },
  last: { borderBottomWidth: 0 },
  selectable: { width: 150, paddingVertical: 12 },
  black: { borderBottomColor: 'rgba(255,255,255,0.12)' },
  undivided: { borderBottomWidth: 0, paddingVertical: 8 },
  left: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  image: { width: 24, height: 24 },
  label: { flexGrow: 1, flexShrink: 1, lineHeight: 16 },
  blackLabel: { color: whiteColor, textAlign: 'center' },
  selected: { color: primaryColor },
  rightIcon: { width: 9, height: 13 },
  tick: { width: 24, height: 24 },
  wrapLabel: { marginLeft: 4, marginRight: 10 },
  itemText: { padding: 12 },
});
