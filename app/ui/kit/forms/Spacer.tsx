import { View } from 'react-native';

import { sharedLayoutStyles } from '@/ui/kit/layout/sharedLayoutStyles';

/** Takes all free space of its column or row. */
export const Spacer = () => <View style={sharedLayoutStyles.flex} />;
