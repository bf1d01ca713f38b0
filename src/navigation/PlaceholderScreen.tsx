import { useRoute } from '@react-navigation/native';
import { ScrollView, StyleSheet } from 'react-native';

import { BodyM, ButtonB, TitleL } from '../components/QuorvelDesign';
import { goBack } from '../services/navigation/QuorvelNavigationModule';

/** Stands in for a screen to come: its route and what it was opened with. */
export function PlaceholderScreen() {
  const { name, params } = useRoute();
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <TitleL bold="bold">{name}</TitleL>
      <BodyM>{JSON.stringify(params ?? {}, null, 2)}</BodyM>
      <ButtonB size="medium" text={{ value: '←' }} onPress={goBack} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  content: { gap: 16, padding: 24, paddingTop: 64 },
});
