import { StyleSheet } from 'react-native';

/** For a date field and a time field in the same row. */
export const dateTimePickerStyles = StyleSheet.create({ width45: { width: '45%' } });
