/*
 * Edits a single plan, but saves the schedule as a whole. The form starts with local times, taken
 * from the given plan or from defaults. On submit they are converted back to the stored UTC form,
 * the plan is put into a copy of the list, and the old and the new list are written together. The
 * editor closes only when the write reports success, so after a failure the input is still there.
 */
import type { PropsWithChildren } from 'react';
import { FormProvider, useForm } from 'react-hook-form';

import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import type { ZAVSchedulePlan } from '@/platform/telematicsSdk/types';
import type { NumberInputValue } from '@/ui/kit/forms/NumberInput';
import { useSend } from '@/ui/kit/requests/useSend';

import { PlanEditorLayout } from './PlanEditorLayout';
import { IsEnabledField, StartTimeField } from './planFields';
import { ZeltoTelematicsWeekDayConfig } from './ZeltoTelematicsWeekDayConfig';
import { getDefaultDriveValues } from '../getDefaultDriveValues';
import { convertScheduleFormTypeToDto } from '../planTimes';
import { type ScheduleKind, useWriteSchedule } from '../useWriteSchedule';

/** Times are local. Only charging plans have a duration, in minutes. */
export type ScheduleForm = ReturnType<typeof getDefaultDriveValues> & { duration: NumberInputValue | null };

interface ScheduleEditorProps extends PropsWithChildren {
  kind: ScheduleKind;
  texts: { title: string; editTitle: string; startTime: string };
  /** The schedule when the editor was opened. `item` and `index` are the edited plan in it. */
  plans: ZAVSchedulePlan[];
  item?: ZAVSchedulePlan;
  index?: number;
}

/** Adds or edits a plan. `children` are further fields, shown below the start time. */
export function ScheduleEditor({ kind, texts, plans, item, index, children }: ScheduleEditorProps) {
  const { close } = useSafeNavigation();
  const write = useWriteSchedule(kind);
  const form = useForm<ScheduleForm>({
    defaultValues: { ...getDefaultDriveValues(item), duration: item?.duration ?? null },
    mode: 'onTouched',
  });

  const { send, isSending } = useSend(async (values: ScheduleForm) => {
    const { startTimeUTC: startTime, weekDays } = convertScheduleFormTypeToDto(values);
    // Plans of other kinds get no `duration` key at all. A charging plan with an empty duration is
    // stored with 0.
    const plan = {
      startTime,
      isEnabled: values.isEnabled,
      weekDays,
      ...(kind === 'charges' && { duration: values.duration || 0 }),
    };
    // `index` is compared with `undefined` because 0, the first plan, is a valid position.
    const isNew = !item || index === undefined;
    // A new plan goes to the front, while an edited one keeps its place: with three plans and
    // `index` 1, only the second is exchanged. Both branches build a new array, so `plans` still
    // holds the old state for the write.
    const changed = isNew
      ? [plan, ...plans]
      : plans.map((other, position) => (position === index ? plan : other));
    if (await write(plans, changed)) close();
  });

  // The fields, including those in `children`, reach the form through this provider and not
  // through props.
  return (
    <FormProvider {...form}>
      <PlanEditorLayout
        title={item ? texts.editTitle : texts.title}
        isSending={isSending}
        onSubmit={() => void form.handleSubmit((values) => send(values))()}
      >
        <StartTimeField label={texts.startTime} />
        {children}
        <ZeltoTelematicsWeekDayConfig />
        <IsEnabledField />
      </PlanEditorLayout>
    </FormProvider>
  );
}
