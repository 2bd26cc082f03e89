/*
 * Opens the action modal with different option sets and logs what each call returns. Pressing a
 * button passes its options to the modal hook, waits for the promise, and appends the name and
 * result to the text below the buttons.
 */
import { useState } from 'react';
import { TextInput } from 'react-native';

import type { ActionModalOptions } from '@/ui/kit/actionModal/actionModalTypes';
import { useActionCallback } from '@/ui/kit/actionModal/useActionCallback';
import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonStyleVariantEnum } from '@/ui/kit/buttons/buttonStyleVariants';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

import { GallerySample } from '../GallerySample';

/**
 * Forty lines, numbered from 1, give the modal more text than a small screen can show at once.
 */
const longText = Array.from({ length: 40 }, (_, line) => `Line ${line + 1} of a long explanation`).join('\n');

/**
 * The key is the button's text, its React key and the prefix in the log, so adding an entry adds a
 * button. Some entries describe the modal with fields, others supply a render function for the
 * body.
 */
const dialogs: Record<string, ActionModalOptions> = {
  'Success notice': { title: 'Заявка отправлена', text: 'Менеджер дилера скоро свяжется с вами' },
  'Error with a question': {
    variant: 'error',
    title: 'Что-то пошло не так',
    text: 'The request has not reached the dealer',
    hyperText: 'Call the dealer',
    // Does nothing itself, so pressing the link text changes no state in this section.
    onHyperTextPress: () => undefined,
    buttonText: 'Try again',
    cancelText: 'Cancel',
  },
  'Loading, no face': { isIconDisabled: true, title: 'Payment', buttonText: 'Pay', isLoading: true },
  'Long text': { title: 'Terms', text: longText, buttonText: 'Accept' },
  'Option menu': {
    // Each button passes its own type, 'edit' or 'delete', to the hide callback.
    render: ({ handleModalHide }) =>
      ['edit', 'delete'].map((type) => (
        <ButtonWithText
          key={type}
          text={type}
          styleVariant={ButtonStyleVariantEnum.White}
          onPress={() => handleModalHide(type)}
        />
      )),
  },
  'With a field': {
    // The field is uncontrolled and its text is not read, so what is typed does not reach the log
    // through this code.
    render: ({ handleClose }) => (
      <>
        <TextInput accessibilityLabel="Comment" placeholder="Comment" style={{ height: 56 }} />
        <ButtonWithText text="Send" onPress={handleClose} />
      </>
    ),
  },
};

export function DialogsSection() {
  const { showActionModal } = useActionCallback();
  const [results, setResults] = useState<readonly string[]>([]);

  // The updater form matters because the append runs after the await: a results array captured at
  // the press could be out of date by then. JSON.stringify makes the type visible, so the string
  // edit is logged with quotes.
  const ask = async (name: string, options: ActionModalOptions) => {
    const result = await showActionModal(options);
    setResults((earlier) => [...earlier, `${name}: ${JSON.stringify(result)}`]);
  };

  return (
    <GallerySample title="The action modal and its results" style={sharedLayoutStyles.gap8}>
      {Object.entries(dialogs).map(([name, options]) => (
        <ButtonWithText
          key={name}
          text={name}
          styleVariant={ButtonStyleVariantEnum.SecondaryBlack}
          onPress={() => void ask(name, options)}
        />
      ))}
      <Typography size={14} testID="DIALOG_RESULTS">
        {results.join('\n')}
      </Typography>
    </GallerySample>
  );
}
