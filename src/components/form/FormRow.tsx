import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { LabelledRow, type RowProps } from './LabelledRow';

export interface FormRowProps extends RowProps {
  /** After the label and the star. */
  titleExtra?: ReactNode;
  /** Centres the label; by itself it stands on the bottom line. */
  isLabelCenter?: boolean;
  valueStyle?: StyleProp<TextStyle>;
}

/** A `FieldRow` of less height that dims while it is pressed. */
export const FormRow = ({ titleExtra, isLabelCenter, ...row }: FormRowProps) => (
  <LabelledRow
    {...row}
    space={12}
    labelAlign={isLabelCenter ? 'center' : 'flex-end'}
    afterLabel={titleExtra}
    hasFeedback
  />
);
