import { StyleSheet } from 'react-native';

/** For the frames of a date field and a time field that share a row. */
export const dateTimePickerStyles = StyleSheet.create({ width45: { width: '45%' } });
