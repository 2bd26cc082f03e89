/*
 * Shows one plan as a card with its time, days and on/off switch, and with controls to edit,
 * delete, start or stop it. The operations are passed in, and the boolean they resolve with tells
 * whether they succeeded. The only state kept here is the brief check mark after a start or stop;
 * everything else follows the props. `isDisabled` blocks running, deleting and the switch, while
 * `isDeleteDisabled` blocks just the last two.
 */
import { type PropsWithChildren, useState } from 'react';
import { useDebouncedCallback } from 'use-debounce';

import { UXTapZone } from '@/services/constants/layout';
import { useLocale } from '@/services/locale/useLocale';
import { ActivityIndicator } from '@/ui/kit/basics/ActivityIndicator';
import { StyledTouchableOpacity } from '@/ui/kit/basics/StyledTouchableOpacity';
import { Typography } from '@/ui/kit/basics/Typography';
import { IconEnum } from '@/ui/theme/icons';

import { FrequencyRow, PlanCard, PlanSwitch, usePlanTimeTexts } from './planCardParts';
import { CardTitleRow } from '../../lists/CardTitleRow';
import type { PlanTime } from '../planTimes';

/**
 * How long the check mark stays, counted from the latest success.
 */
const SUCCESS_MARK_MS = 3000;

/** Shows its own errors, and resolves with whether the car has executed it. */
type Operation<Arguments extends unknown[] = []> = (...args: Arguments) => Promise<boolean>;

interface RunProps {
  /** Another plan is running or being saved. */
  isDisabled: boolean;
  /**
   * Decides whether the button stops or starts the plan, and its icon and label with it.
   */
  isActive?: boolean;
  isActivating?: boolean;
  /**
   * Without the operation for the current state, no button is shown: a plan with `activate` but no
   * `deactivate` loses it while active.
   */
  activate?: Operation;
  deactivate?: Operation;
}

export interface ConfigListItemProps extends PropsWithChildren<RunProps> {
  item: PlanTime & { name?: string; isEnabled: boolean };
  /** The on/off switch is being saved. */
  isLoading: boolean;
  isDeleting: boolean;
  /** Disables deleting and the switch. */
  isDeleteDisabled?: boolean;
  removeAlertTitle: string;
  removeAlertDescription: string;
  onEditPress: () => void;
  /**
   * The value given to the switch stays `item.isEnabled` until the caller passes a changed item,
   * so a failed change leaves it as it was.
   */
  changeState: Operation<[isEnabled: boolean]>;
  deleteConfigItem: Operation;
}

/** The card of a planned departure or a preparation plan. The switch shows the state in the car. */
export function ZeltoTelematicsConfigListItem(props: ConfigListItemProps) {
  const { item, isLoading, isDeleting, removeAlertTitle, removeAlertDescription, children } = props;
  const { time, frequency } = usePlanTimeTexts(item);
  const isLocked = props.isDisabled || !!props.isDeleteDisabled;
  // Serves as the fallback for a missing title, and is placed below the title row only if the plan
  // has a name. An unnamed plan thus doesn't show its time twice.
  const timeRow = (
    <FrequencyRow frequency={frequency}>
      <Typography
        icon={IconEnum.Time}
        size={20}
        colorVariant={item.isEnabled ? 'primary400' : 'SecondaryText'}
      />
      <Typography fontWeight={600} colorVariant={item.isEnabled ? 'PrimaryText' : 'SecondaryText'}>
        {time}
      </Typography>
    </FrequencyRow>
  );

  return (
    <PlanCard>
      <CardTitleRow
        title={item.name ?? ''}
        fallback={timeRow}
        subject={item.name || time}
        removeAlertTitle={removeAlertTitle}
        removeAlertDescription={removeAlertDescription}
        isDeleting={isDeleting}
        isDeleteDisabled={isLocked}
        deleteColorVariant={isLocked ? 'SecondaryText' : undefined}
        onEdit={props.onEditPress}
        onDelete={props.deleteConfigItem}
      >
        <RunButton {...props} />
      </CardTitleRow>
      {!!item.name && timeRow}
      {children}
      <PlanSwitch
        value={!!item.isEnabled}
        isLoading={isLoading}
        disabled={isLocked || isLoading}
        onValueChange={(isEnabled) => void props.changeState(isEnabled)}
      />
    </PlanCard>
  );
}

/** Starts or stops the plan now. Shows a check mark briefly after a success. */
function RunButton({ isDisabled, isActive, isActivating, activate, deactivate }: RunProps) {
  const { startNow, stopNow } = useLocale().translations.screenReader;
  const [isMarked, setIsMarked] = useState(false);
  // Each call restarts the wait: after successes at 0 and 2 seconds, the mark disappears at 5
  // seconds, not at 3.
  const unmarkLater = useDebouncedCallback(() => setIsMarked(false), SUCCESS_MARK_MS);
  const operation = isActive ? deactivate : activate;

  // The early returns must stay below the hooks, since React needs the same hooks in each render.
  // The spinner replaces the button, so the plan can't be pressed again meanwhile.
  if (isActivating)
    return <ActivityIndicator size={24} colorVariant={isActive ? 'secondary500' : 'primary400'} />;
  if (!operation) return null;

  const run = async () => {
    // After a failure the normal icon simply stays.
    if (!(await operation())) return;
    setIsMarked(true);
    unmarkLater();
  };

  // The check mark replaces only the icon: the label and the action still follow `isActive`, and
  // the button can be pressed while the mark is shown.
  return (
    <StyledTouchableOpacity
      accessibilityLabel={isActive ? stopNow : startNow}
      activeOpacity={0.3}
      disabled={isDisabled}
      hitSlop={UXTapZone}
      onPress={() => void run()}
    >
      {isMarked ? (
        <Typography icon={IconEnum.Mark} size={24} colorVariant="green200" />
      ) : (
        <Typography
          icon={isActive ? IconEnum.Cross16 : IconEnum.TurnOn}
          size={24}
          colorVariant={isDisabled ? 'SecondaryText' : 'primary400'}
        />
      )}
    </StyledTouchableOpacity>
  );
}
