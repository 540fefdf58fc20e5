import type { ReactNode } from 'react';
import { FocusStatusBar } from '~/components/headers/FocusStatusBar';
import { PrimaryBox } from '~/components/layout/PrimaryBox';
import { statusBarBlueColor } from '~/theme/colors';

/** The white body of a screen under the blue header. */
export const BluePage = ({ children }: { children: ReactNode }) => (
  <PrimaryBox>
    <FocusStatusBar barStyle="light-content" backgroundColor={statusBarBlueColor} />
    {children}
  </PrimaryBox>
);

/** Lines between the rows only. */
export const quietTable = { bordered: false, borderedVertical: true, borderColor: '#E1E1E1' } as const;
