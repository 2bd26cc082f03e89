/*
 * Shows the text inputs of the kit in two ways: bound to a real form, and as loose fields driven
 * by plain state. The form keeps its values to itself. The loose fields share one text state, so
 * typing in one changes its neighbours, while the search samples have a state of their own.
 */
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { emailValidationRule, passwordValidationRule } from '@/services/constants/validationRules';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { emailFieldSettings } from '@/ui/kit/forms/emailFieldSettings';
import { FormField } from '@/ui/kit/forms/FormField';
import { Input } from '@/ui/kit/forms/Input';
import { InputBase } from '@/ui/kit/forms/InputBase';
import { NameInput } from '@/ui/kit/forms/NameInput';
import { phoneFieldSettings } from '@/ui/kit/forms/phoneFieldSettings';
import { SearchInput } from '@/ui/kit/forms/SearchInput';
import { Textarea } from '@/ui/kit/forms/Textarea';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';
import { IconEnum } from '@/ui/theme/icons';
import { useThemedStyles } from '@/ui/theme/useThemedStyles';

import { GallerySample } from '../GallerySample';

/**
 * Too long for one line under a field on a phone, so the sample shows how an error wraps.
 */
const LONG_ERROR =
  'Пользователь с такими данными уже существует. Проверьте номер телефона или восстановите доступ к своему профилю';

/**
 * Owns its form, so typing here renders neither the loose fields below nor their state again. Each
 * field is tied to the form by `control` and a `name` that must be a key of `defaultValues`. The
 * button runs the validation rules first; when they pass, the submit handler does nothing, and
 * when they fail, the errors appear in the fields.
 */
function SampleForm() {
  // With `onTouched` a field is first validated when it loses focus, and after that on each
  // change. The types of the fields are inferred from `defaultValues`, so `price` needs the cast:
  // a bare `null` would give it a type that accepts no number.
  const { control, setValue, handleSubmit } = useForm({
    mode: 'onTouched',
    defaultValues: {
      name: '',
      phone: '',
      email: '',
      password: '',
      price: null as number | null,
      comment: '',
    },
  });
  return (
    <>
      <NameInput control={control} setValue={setValue} />
      <FormField hasStar control={control} name="phone" label="Телефон" {...phoneFieldSettings} />
      <FormField
        control={control}
        name="email"
        rules={emailValidationRule}
        label="Электронная почта"
        returnKeyType="next"
        {...emailFieldSettings}
      />
      <FormField
        control={control}
        name="password"
        rules={passwordValidationRule}
        label="Пароль"
        type="password"
        maxLength={20}
        autoComplete="new-password"
        returnKeyType="next"
      />
      <FormField
        control={control}
        name="price"
        label="Цена до"
        renderControl={(field) => (
          <Input {...field} type="money" options={{ precision: 0, unit: '₽' }} keyboardType="number-pad" />
        )}
      />
      <FormField
        control={control}
        name="comment"
        label="Комментарий"
        component={(field) => <Textarea {...field} />}
      />
      <ButtonWithText
        text="Отправить"
        style={sharedLayoutStyles.mt24}
        onPress={handleSubmit(() => undefined)}
      />
    </>
  );
}

/**
 * Most samples differ by one or two props on the same value, so that the states can be compared.
 * The "Empty" field and the one with the long label get neither value nor handler from here.
 */
export function TextFieldsSection() {
  const themedStyles = useThemedStyles();
  // Shared by the fields that spread `common` and by the Textarea. Pressing the glyph labelled
  // "Clear" sets it to an empty string and so empties all of them together.
  const [text, setText] = useState('Алексей');
  // Separate from `text`. Pressing the sample that acts as a button stores "Opened", which then
  // appears both in the first search field and in the caption under the samples.
  const [search, setSearch] = useState('');
  // Spread first in each field, so a prop written after it wins over it.
  const common = { value: text, onChange: setText };
  return (
    <>
      <GallerySample title="A form">
        <SampleForm />
      </GallerySample>
      <GallerySample title="InputBase: states">
        <InputBase label="Empty" />
        <InputBase {...common} label="With a value" />
        <InputBase {...common} label="Described" description="Это имя увидят другие владельцы" />
        <InputBase {...common} label="With an error" error={LONG_ERROR} />
        <InputBase {...common} label="With a warning" error="Проверьте написание" isWarning />
        <InputBase {...common} label="Confirmed" isConfirmed />
        <InputBase {...common} label="Disabled" isDisabled />
        <InputBase
          {...common}
          label="With a glyph that can be pressed"
          icon={IconEnum.Cross}
          iconLabel="Clear"
          onIconClick={() => setText('')}
        />
        <InputBase
          label="Марка, модель и комплектация автомобиля, который вы хотите сдать в трейд-ин"
          icon={IconEnum.ChevronRight}
        />
        <InputBase {...common} label="Several lines" multiline isFixedHeight={false} isMaxHeight />
      </GallerySample>
      <View style={[styles.ground, themedStyles.primary400BG]}>
        <InputBase {...common} label="On a coloured ground" isWhite icon={IconEnum.Search} />
        <InputBase {...common} label="With an error" isWhite error="Проверьте написание" />
      </View>
      <GallerySample title="Textarea">
        <Textarea label="Комментарий" value={text} error="Это поле обязательное" onChange={setText} />
      </GallerySample>
      <GallerySample title="SearchInput: in use, loading, as a button" style={sharedLayoutStyles.gap12}>
        <SearchInput value={search} onChange={setSearch} onButtonPress={() => setSearch('')} />
        <SearchInput value="Колодки" isLoading />
        <SearchInput isDisabled onPress={() => setSearch('Opened')} />
        <Typography size={12}>{search}</Typography>
      </GallerySample>
    </>
  );
}

/**
 * The padding leaves a coloured frame around the `isWhite` fields, which are meant for such a
 * ground.
 */
const styles = StyleSheet.create({ ground: { marginBottom: 24, padding: 16, borderRadius: 16 } });
