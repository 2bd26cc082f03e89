import { StyleSheet } from 'react-native';

export const jobStyles = StyleSheet.create({ card: { gap: 12, padding: 16, borderRadius: 20 } });
