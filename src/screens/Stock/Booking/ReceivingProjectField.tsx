import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { navigate } from '~/navigation/navigate';
import type { StockProject } from '~/services/Stock/stock';

type ReceivingProjectFieldProps = FieldComponentProps<StockProject> &
  Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children'> & {
    /** The project that sends the material, which isn't offered. */
    projectId?: string;
  };

export default function ReceivingProjectField({ value, onChange, projectId, ...row }: ReceivingProjectFieldProps) {
  const onSelectProject = ({ projectId, projectName }: StockProject) => onChange?.({ projectId, projectName });
  return (
    <FieldRow
      {...row}
      hasArrow
      value={value?.projectName}
      onPress={() => navigate('WarehouseProjectList', { projectId, onSelectProject })}
    />
  );
}
