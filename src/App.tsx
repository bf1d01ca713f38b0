import { Text, View } from 'react-native';

import { settings } from './platform/settings';

export function App() {
  return (
    <View>
      <Text>QUORVEL {settings.FIREBASE_URL_V3}</Text>
    </View>
  );
}
