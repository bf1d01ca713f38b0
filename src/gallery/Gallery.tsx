import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { AppFrame } from '../navigation/AppFrame';
import { addressOf, readChoice, type Choice } from './choice';
import type { Entries } from './entry';
import * as groups from './groups';

const choice = readChoice();
const wanted = Object.entries(groups).filter(([name]) => name.includes(choice.gallery));

/** Every component of the app in every state, to look at and to measure. */
export const Gallery = () => (
  <AppFrame>
    <Page />
  </AppFrame>
);

function Page() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.switches}>
        <Switch to={{ gallery: '' }} label="all" isOn={!choice.gallery} />
        {Object.keys(groups).map((name) => (
          <Switch key={name} to={{ gallery: name }} label={name} isOn={choice.gallery === name} />
        ))}
      </View>
      <View style={styles.switches}>
        <Switch to={{ platform: 'android' }} label="Android" isOn={choice.platform === 'android'} />
        <Switch to={{ platform: 'ios' }} label="iOS" isOn={choice.platform === 'ios'} />
        <Switch to={{ language: 'en' }} label="English" isOn={choice.language === 'en'} />
        <Switch to={{ language: 'ko' }} label="한국어" isOn={choice.language === 'ko'} />
        <Switch to={{ still: !choice.still }} label="still" isOn={choice.still} />
      </View>
      {wanted.map(([group, entries]) => (
        <Shown key={group} entries={entries} />
      ))}
    </ScrollView>
  );
}

function Switch({ to, label, isOn }: { to: Partial<Choice>; label: string; isOn: boolean }) {
  const go = () => location.assign(addressOf({ ...choice, ...to }));
  return (
    <Text accessibilityRole="link" onPress={go} style={[styles.switch, isOn && styles.on]}>
      {label}
    </Text>
  );
}

const Shown = ({ entries }: { entries: Entries }) =>
  Object.entries(entries).map(([name, { states, isNarrow, ground }]) => (
    <View key={name}>
      <Text style={styles.title}>{name}</Text>
      <View style={[isNarrow && styles.side, { backgroundColor: ground }]}>
        {Object.entries(states).map(([state, element]) => (
          <View key={state}>
            <Text style={styles.state}>{state}</Text>
            <View testID={`${name} ${state}`} style={isNarrow && styles.natural}>
              {element}
            </View>
          </View>
        ))}
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  content: { paddingBottom: 400 },
  switches: { flexDirection: 'row', flexWrap: 'wrap', padding: 8, gap: 8 },
  switch: { fontSize: 12, color: '#0a84ff' },
  on: { color: '#232427', textDecorationLine: 'underline' },
  title: { marginTop: 24, paddingHorizontal: 8, fontSize: 16, fontWeight: 'bold', backgroundColor: '#eff0f3' },
  state: { marginTop: 8, paddingHorizontal: 8, fontSize: 10, color: '#8d919c' },
  natural: { alignItems: 'flex-start' },
  side: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 12, paddingHorizontal: 8 },
});
