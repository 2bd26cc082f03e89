import { Fragment, useState } from 'react';
import { View } from 'react-native';

import type { UserJobLogStatusEnum } from '@/api/users/enumerations';
import { useLocale } from '@/services/locale/useLocale';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { PlainDivider } from '@/ui/kit/cards/PlainDivider';
import { CheckboxWithLabel } from '@/ui/kit/choices/CheckboxWithLabel';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { Title } from '@/ui/text/Title';

import { BASE_JOB_FILTERS } from './queries';

interface JobStatusFilterProps {
  statuses: readonly UserJobLogStatusEnum[];
  /** Called only by the button. Closing the dialog in another way discards the changes. */
  onApply: (statuses: readonly UserJobLogStatusEnum[]) => void;
}

export function JobStatusFilter({ statuses, onApply }: JobStatusFilterProps) {
  const { common, jobs } = useLocale().translations;
  const [ticked, setTicked] = useState(statuses);
  const tick = (changed: UserJobLogStatusEnum, isTicked: boolean) =>
    setTicked(BASE_JOB_FILTERS.filter((status) => (status === changed ? isTicked : ticked.includes(status))));

  return (
    <View style={sharedLayoutStyles.gap16}>
      <Title level={6} fontWeight={600} style={sharedLayoutStyles.mb8}>
        {jobs.modalTitle}
      </Title>
      {BASE_JOB_FILTERS.map((status, index) => (
        <Fragment key={status}>
          {index > 0 && <PlainDivider />}
          <CheckboxWithLabel
            text={jobs.statuses[status]}
            isChecked={ticked.includes(status)}
            onPress={(isTicked) => tick(status, isTicked)}
          />
        </Fragment>
      ))}
      <ButtonWithText text={common.close} style={sharedLayoutStyles.mt8} onPress={() => onApply(ticked)} />
    </View>
  );
}
