import { View } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

/** Fills the free space of its column or row. */
export const Spacer = () => <View style={sharedLayoutStyles.flex} />;
