/*
 * Shows dropdowns inside form inputs, accordions, and a scroll container with a spacer. The first
 * and third dropdowns share one topic, so a choice in the first also appears in the disabled
 * third; the year is held separately.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Accordion } from '@/ui/kit/accordion/Accordion';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Dropdown } from '@/ui/kit/dropdown/Dropdown';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { Spacer } from '@/ui/kit/forms/Spacer';
import { ScrollViewContainer } from '@/ui/kit/keyboard/ScrollViewContainer';

import { GallerySample } from '../GallerySample';

/**
 * Ids start at 1 because the form below tests the topic for truthiness: an id of 0 would keep the
 * required-field error on screen even after it was chosen. The second label is long to show
 * wrapping or cutting.
 */
const topics = [
  'Вопросы по эксплуатации автомобиля',
  'Запись на техническое обслуживание и ремонт у официального дилера',
  'Телематика',
  'Бонусная программа',
  'Работа приложения',
].map((name, index) => ({ id: index + 1, name }));
/**
 * Counts down from 2026 to 1987: index 0 gives 2026 and index 39 gives 2026 - 39 = 1987.
 */
const manyYears = Array.from({ length: 40 }, (_, index) => ({ year: 2026 - index }));

export function DropdownSection() {
  // Null means no choice yet, so the required-field error shows from the start and goes once an id
  // is set.
  const [topic, setTopic] = useState<number | null>(null);
  // The initial year must be one of the options to have a matching entry; 2000 is at index 26,
  // well down the list, so the dropdown opens with a selection far from the top.
  const [year, setYear] = useState<number | null>(2000);
  // InputBase passes its field props to renderControl, and spreading them first lets the
  // dropdown's own options follow. The state holds an id or a year, not the option object, which
  // is why returnValue is set along with valueField.
  return (
    <>
      <GallerySample title="Dropdown: with an error, with many options, disabled">
        <InputBase
          label="Тема обращения"
          value={topic}
          error={topic ? undefined : 'Это поле обязательное'}
          onChange={setTopic}
          renderControl={(field) => (
            <Dropdown {...field} options={topics} valueField="id" labelField="name" returnValue />
          )}
        />
        <InputBase
          label="Год выпуска"
          value={year}
          onChange={setYear}
          renderControl={(field) => (
            <Dropdown {...field} options={manyYears} valueField="year" labelField="year" returnValue />
          )}
        />
        <InputBase
          label="Тема обращения"
          value={topic}
          isDisabled
          renderControl={(field) => (
            <Dropdown {...field} options={topics} valueField="id" labelField="name" returnValue />
          )}
        />
      </GallerySample>
      <GallerySample title="Accordion">
        <Accordion label="Двигатель и трансмиссия">
          <Typography size={14}>Объём 1,6 л, мощность 113 л. с., автоматическая коробка передач</Typography>
        </Accordion>
        <Accordion label="Работы по техническому обслуживанию, запасные части и расходные материалы">
          <Typography size={14}>Замена масла и фильтров</Typography>
        </Accordion>
      </GallerySample>
      <GallerySample title="ScrollViewContainer with a Spacer" style={styles.body}>
        <ScrollViewContainer isFlex>
          <InputBase label="Имя" />
          <Spacer />
          <ButtonWithText text="Отправить" />
        </ScrollViewContainer>
      </GallerySample>
    </>
  );
}

/**
 * A fixed height bounds the scroll container, so there is a definite space for the spacer to work
 * within.
 */
const styles = StyleSheet.create({ body: { height: 240 } });
