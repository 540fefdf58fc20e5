import type { ReactNode } from 'react';
import type {
  FlexAlignType,
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TouchableOpacityProps,
  ViewStyle,
} from 'react-native';
import type { EmptyViewProps } from '../states/EmptyView';

export type ValueType = 'number' | 'int' | 'price' | 'date' | 'dateTime' | 'status';

/** A cell that reaches over the rows below it; they give 0 in its place. */
export interface CellSpan {
  children?: ReactNode;
  props?: {
    rowSpan?: number;
    colSpan?: number;
    /** Of all its rows, where these differ. */
    height?: number;
  };
}

// biome-ignore lint/suspicious/noExplicitAny: tables show records of every kind
export type AnyRow = any;

export interface TableColumn<Row = AnyRow> {
  title?: string | (() => ReactNode);
  /** The field of the row that the column shows. */
  dataIndex?: string | number;
  key?: string;
  width?: number;
  /** The cell's share of the free width, in place of `width`. */
  flex?: number;
  align?: FlexAlignType;
  /** Keeps the column at the left while the others scroll. */
  fixed?: boolean | 'left' | 'right';
  /** Makes this a heading over other columns. */
  children?: TableColumn<Row>[];
  titleStyle?: StyleProp<ViewStyle>;
  render?: (value: AnyRow, row: Row, index: number) => ReactNode | CellSpan;
  /** How texts and numbers are written: a type, or true for `dataType`. */
  format?: boolean | ValueType;
  dataType?: ValueType;
  formatConfig?: object;
  /** How many lines a text may take: 2 for true, any number for false. */
  ellipsis?: boolean | number;
  /** Shrinks a text to fit its cell. */
  adjust?: boolean;
  /** Shows a shortened text whole when it is pressed. */
  tooltips?: boolean;
  large?: boolean;
  style?: StyleProp<ViewStyle>;
  /** The person may hide the column. */
  hasFilter?: boolean;
  /** The column is listed among those that can be hidden, but stays. */
  fixedFilter?: boolean;
}

export type RowKey = string | number;

export interface RowSelection<Row = AnyRow> {
  selectedRowKeys?: readonly RowKey[];
  onChange?: (keys: RowKey[], rows?: readonly Row[]) => void;
  /** Called before `onChange` when the box of a single row is pressed. */
  onItemClick?: (row: Row, checked: boolean) => void;
}

/** Gives what a row does when it is pressed, or nothing. */
export type OnRow<Row = AnyRow> = (row: Row, index: number) => TouchableOpacityProps | null | undefined;

/** How the lines and texts of a table look. */
export interface TableLook {
  /** Lines between the columns. */
  bordered?: boolean;
  /** Lines between the rows; as `bordered` unless given. */
  borderedVertical?: boolean;
  borderColor?: string;
  hasSideBorder?: boolean;
  large?: boolean;
  rowHeight?: number;
  /** Whatever else the cells are drawn from: they are drawn again when it changes. */
  extraData?: unknown;
}

/** What is shown in place of a table without rows. */
export interface TableEmptyProps {
  hasEmpty?: boolean;
  emptyTitle?: ReactNode;
  emptyCode?: string;
  emptySource?: ImageSourcePropType;
  emptyImgStyle?: StyleProp<ImageStyle>;
  emptyProps?: EmptyViewProps;
}

/** What every table takes. */
export interface TableProps<Row = AnyRow> extends TableLook, TableEmptyProps {
  columns: readonly TableColumn<Row>[];
  dataSource?: readonly Row[];
  rowKey?: string | ((row: Row, index: number) => RowKey);
  onRow?: OnRow<Row>;
  /** Tints every second row. */
  zebra?: boolean;
  hasHeader?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Columns that all have a width may scroll sideways. */
  scrollX?: boolean;
  /** The rows scroll in the height that the table gets, and only those near the view are drawn. */
  scrollY?: boolean;
  onEndReached?: () => void;
  onRefresh?: (() => void) | null;
  refreshing?: boolean | null;
  /** Keeps the columns as they are. */
  disabled?: boolean;
}
