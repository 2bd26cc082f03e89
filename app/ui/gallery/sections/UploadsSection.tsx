/*
 * Shows the file picker in four configurations and the page loader in a timed run. Each picker
 * sample keeps its own value and prints it. The loader is mounted by a button, animates by itself
 * and asks its parent to unmount it at the end.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { Typography } from '@/ui/kit/basics/Typography';
import { ButtonWithText } from '@/ui/kit/buttons/ButtonWithText';
import { Avatar } from '@/ui/media/images/Avatar';
import { Filepicker, type FilepickerProps } from '@/ui/media/uploads/Filepicker';
import { PageLoader } from '@/ui/media/uploads/PageLoader';

import { GallerySample } from '../GallerySample';

/** Keeps and shows the value, in place of a form. */
function PickerSample({ title, ...pickerProps }: { title: string } & Omit<FilepickerProps, 'onChange'>) {
  // Starts as `undefined`, for which `JSON.stringify` returns `undefined` and not a string. That
  // is why `??` can supply "no value yet".
  const [value, setValue] = useState<FilepickerProps['value']>();
  return (
    <GallerySample title={title} style={styles.sample}>
      <Filepicker {...pickerProps} value={value} onChange={setValue} />
      <Typography size={12} colorVariant="SecondaryText" style={styles.value}>
        {JSON.stringify(value) ?? 'no value yet'}
      </Typography>
    </GallerySample>
  );
}

/**
 * The run starts on mounting, so showing the loader again requires a new mount, which the parent's
 * `isLoading` condition provides.
 */
function TimedLoader({ onEnd }: { onEnd: () => void }) {
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.set(withTiming(100, { duration: 2000 }));
    // The animation takes 2000 ms, so the full bar stays for about 200 ms before `onEnd` removes
    // it.
    const timer = setTimeout(onEnd, 2200);
    // If the component goes away early, `onEnd` is not called.
    return () => clearTimeout(timer);
  }, [onEnd, progress]);
  return <PageLoader progress={progress} />;
}

export function UploadsSection() {
  const [isLoading, setIsLoading] = useState(false);
  // The outer arrow is the lazy initializer, and the inner one is the stored function. It keeps
  // its identity between renders; a new function each time would run the effect in `TimedLoader`
  // again and restart its timer.
  const [endLoading] = useState(() => () => setIsLoading(false));

  return (
    <>
      <PickerSample title="Filepicker: one photo" isChangeLabel />
      <PickerSample title="Filepicker: several photos" label="Страницы документа" multiple />
      <PickerSample title="Filepicker: files for the form, error" isReturnBinary error="Поле обязательно" />
      <PickerSample
        title="Filepicker: a look of its own"
        isReturnBinary
        renderComponent={({ uri }) => <Avatar file={uri} size={96} />}
      />
      <GallerySample title="PageLoader">
        <ButtonWithText text="Загрузить" onPress={() => setIsLoading(true)} />
        {isLoading && <TimedLoader onEnd={endLoading} />}
      </GallerySample>
    </>
  );
}

/**
 * `flex-start` keeps the picker from being stretched to the width of the sample.
 */
const styles = StyleSheet.create({ sample: { alignItems: 'flex-start' }, value: { marginTop: 24 } });
