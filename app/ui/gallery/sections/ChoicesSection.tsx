/*
 * Shows checkboxes, radios, a switcher and option groups in their normal, error, disabled and
 * reversed looks. Most of the live single controls read and write one shared boolean, so pressing
 * one changes the others too. The checkbox group has its own list of chosen ids, and the radio
 * groups are given no change handler.
 */
import { useState } from 'react';

import { Typography } from '@/ui/kit/basics/Typography';
import { Checkbox } from '@/ui/kit/choices/Checkbox';
import { CheckboxGroup } from '@/ui/kit/choices/CheckboxGroup';
import { CheckboxWithLabel } from '@/ui/kit/choices/CheckboxWithLabel';
import { Radio } from '@/ui/kit/choices/Radio';
import { RadioGroup } from '@/ui/kit/choices/RadioGroup';
import { RadioWithLabel } from '@/ui/kit/choices/RadioWithLabel';
import { SwitcherWithIcon } from '@/ui/kit/choices/SwitcherWithIcon';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';

import { GallerySample } from '../GallerySample';

/**
 * Long enough to wrap on a phone, which shows how the box or circle lines up with several lines of
 * text.
 */
const LONG_TEXT =
  'Даю согласие на обработку персональных данных и получение рекламных сообщений от официальных дилеров';

/**
 * The label sits one level down on purpose of the sample: the group below names it with the dotted
 * path heating.name, so renaming either key means changing that path too.
 */
const seats = [
  { id: 1, heating: { name: 'Подогрев передних сидений' } },
  { id: 2, heating: { name: 'Подогрев руля' } },
  { id: 3, heating: { name: 'Обдув лобового стекла' } },
];
/**
 * The value is the array index, so the three reasons get 0, 1 and 2. The column group selects 1,
 * 'Оскорбление', and the row group disables 2, 'Мошенничество'; reordering the labels moves both.
 */
const reasons = ['Спам', 'Оскорбление', 'Мошенничество'].map((label, value) => ({ value, label }));

export function ChoicesSection() {
  // Starts as true so that the linked controls first appear in their chosen look.
  const [isOn, setIsOn] = useState(true);
  // Holds option ids, not positions: the initial [2] stands for 'Подогрев руля'. The sample's
  // title joins them, so choosing id 3 as well would read '2, 3' if it is added at the end.
  const [chosen, setChosen] = useState<number[]>([2]);
  // Bundles the value with its setter for spreading into the live checkboxes. The disabled ones do
  // not get it and keep a fixed look, whatever the shared boolean is.
  const tick = { value: isOn, onChange: setIsOn };
  // The plain radios flip the boolean on each click, so here a second click turns a radio off
  // again. The checkbox group's error text is constant and does not depend on how many options are
  // chosen.
  return (
    <>
      <GallerySample title="Checkbox: as it is, with an error, disabled, reversed">
        <Checkbox {...tick} label="Показывать мой автомобиль" />
        <Checkbox {...tick} error="Это поле обязательное" containerStyle={sharedLayoutStyles.mb24}>
          <Typography size={14}>{LONG_TEXT}</Typography>
        </Checkbox>
        <Checkbox value label="Disabled" isDisabled />
        <Checkbox label="Disabled" isDisabled />
        <Checkbox {...tick} label="Reversed" isReverse />
      </GallerySample>
      <GallerySample title="Radio: as it is, disabled, reversed" style={sharedLayoutStyles.gap12}>
        <Radio value={isOn} label="Радио" onClick={() => setIsOn(!isOn)} />
        <Radio value label="Disabled" isDisabled />
        <Radio label="Disabled" isDisabled />
        <Radio value={isOn} label="Reversed" isReverse onClick={() => setIsOn(!isOn)} />
      </GallerySample>
      <GallerySample
        title="RadioWithLabel: as it is, with an error, disabled"
        style={sharedLayoutStyles.gap12}
      >
        <RadioWithLabel checked={isOn} value={!isOn} text={LONG_TEXT} onChange={setIsOn} />
        <RadioWithLabel checked={isOn} value={!isOn} text="With an error" isError onChange={setIsOn} />
        <RadioWithLabel checked value text="Disabled" isDisabled />
        <RadioWithLabel checked={false} value text="Disabled with an error" isDisabled isError />
      </GallerySample>
      <GallerySample title="CheckboxWithLabel" style={sharedLayoutStyles.gap12}>
        <CheckboxWithLabel isChecked={isOn} text="Автоплатёж" onPress={setIsOn} />
        <CheckboxWithLabel text="Off at first" />
      </GallerySample>
      <GallerySample title="SwitcherWithIcon" style={sharedLayoutStyles.gap12}>
        <SwitcherWithIcon
          icon={IconEnum.AirPurification}
          text="Очистка воздуха"
          fontWeight={600}
          value={isOn}
          onValueChange={setIsOn}
        />
        <SwitcherWithIcon icon={IconEnum.Alarm} text="Loading" isLoading value={isOn} />
        <SwitcherWithIcon icon={IconEnum.Alarm} text="Disabled" disabled value />
        <SwitcherWithIcon icon={IconEnum.Alarm} text="Disabled" disabled value={false} />
      </GallerySample>
      <GallerySample title={`CheckboxGroup: ${chosen.join(', ')}`}>
        <CheckboxGroup
          label="Обогрев"
          options={seats}
          valueField="id"
          labelField="heating.name"
          value={chosen}
          onChange={setChosen}
          error="Выберите хотя бы один вариант"
        />
      </GallerySample>
      <GallerySample title="RadioGroup: column, row">
        <RadioGroup label="Причина" options={reasons} value={1} />
        <RadioGroup
          label="Причина"
          options={reasons}
          disabledFunc={({ value }) => value === 2}
          isRow
          error="Это поле обязательное"
        />
      </GallerySample>
    </>
  );
}
