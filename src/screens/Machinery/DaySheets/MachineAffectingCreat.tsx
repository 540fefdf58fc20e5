import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { useFormProject } from '~/components/hooks/useFormProject';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { MachineSheetRows } from '~/screens/Machinery/shared/MachineSheetRows';
import type { MachineRegisterSheet } from '~/services/Machinery/machinery';
import { useStores } from '~/stores/useStores';
import { Toast } from '~/utils/feedback';
import { quietly } from '~/utils/quietly';
import type { CardProps } from './DayScreen';
import { DayScreen } from './DayScreen';
import { faultOfMachine } from './rules';
import { SheetCard } from './SheetCard';

export default function MachineAffectingCreat({ route }: ScreenProps<'MachineAffectingCreat'>) {
  const { machineTeamStore } = useStores();
  const { projectId } = useFormProject(route.params);
  useEffect(() => quietly(machineTeamStore.fetchTimeRangeData({ projectId })), [machineTeamStore, projectId]);
  return <DayScreen savesDrafts create={() => machineTeamStore.machineRegister(projectId)} Card={MachineCard} />;
}

/** A draft is saved at every change. */
const MachineCard = observer(function MachineCard({ register, entry, index }: CardProps<MachineRegisterSheet>) {
  const { sheet } = entry;
  const isSubmitted = sheet.status === 1;
  const isFinal = isSubmitted && sheet.isReconciled;
  const save = (fields: MachineRegisterSheet) => {
    // The remark also loses its focus when its card locks or goes.
    if (entry.sheet.status || !register.entries.includes(entry)) return;
    if (Object.keys(fields).length) entry.change(fields);
    // Whoever only looks into the remark has changed nothing.
    if (entry.isUnsent) quietly(register.save(entry));
  };
  const submit = () => {
    const fault = faultOfMachine(entry.sheet);
    return fault ? Toast.show(fault) : register.submit(entry, { status: 1 });
  };
  return (
    <SheetCard
      isLocked={Boolean(sheet.status)}
      onSubmit={isSubmitted ? undefined : submit}
      onDelete={isFinal ? undefined : () => register.remove(entry)}
      onReopen={isSubmitted && !isFinal ? () => register.save(entry, { status: 0 }) : undefined}
    >
      <MachineSheetRows
        sheet={sheet}
        index={index}
        isEdit={!sheet.status}
        onChange={save}
        onLocalChange={(fields) => entry.change(fields)}
      />
    </SheetCard>
  );
});
