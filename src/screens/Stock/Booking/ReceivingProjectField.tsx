import { FieldRow, type FieldRowProps } from '~/components/form/FieldRow';
import type { FieldComponentProps } from '~/components/form/types';
import { navigate } from '~/navigation/navigate';
import type { StockProject } from '~/services/warehouse';

type ReceivingProjectFieldProps = FieldComponentProps<StockProject> &
  Omit<FieldRowProps, 'value' | 'label' | 'errors' | 'children'>;

export default function ReceivingProjectField({ value, onChange, ...row }: ReceivingProjectFieldProps) {
  const onSelectProject = ({ projectId, projectName }: StockProject) => onChange?.({ projectId, projectName });
  return (
    <FieldRow
      {...row}
      hasArrow
      value={value?.projectName}
      onPress={() => navigate('WarehouseProjectList', { onSelectProject })}
    />
  );
}
