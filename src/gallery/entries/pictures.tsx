import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { FetchImage } from '../../components/core/FetchImage';
import { Icon, type IconName } from '../../components/core/Icon';
import { icons } from '../../components/core/icons';
import { bitmap, bitmapNames } from '../../pictures/bitmap';
import { drawing } from '../../pictures/drawing';
import { wide } from '../entry';

const styles = StyleSheet.create({
  many: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 8 },
  named: { alignItems: 'center', maxWidth: 390 },
  sizes: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { maxWidth: 120, fontSize: 8, textAlign: 'center' },
  file: { width: 64, height: 64 },
});

function IconSet() {
  return (Object.keys(icons) as IconName[]).map((name) => (
    <View key={name} style={styles.named}>
      <View style={styles.sizes}>
        <Icon name={name} size={18} />
        <Icon name={name} />
        <Icon name={name} size={32} />
        <Icon name={name} size={32} solid />
      </View>
      <Text style={styles.name}>{name}</Text>
    </View>
  ));
}

const loadNames = async () => (await import('../../pictures/drawings')).drawingNames;

function Drawings() {
  const [names, setNames] = useState<string[]>([]);
  useEffect(() => {
    loadNames().then(setNames, console.error);
  }, []);
  return names.map((name) => {
    const Drawn = drawing(name).default;
    return (
      <View key={name} style={styles.named}>
        <Drawn />
        <Text style={styles.name}>{name}</Text>
      </View>
    );
  });
}

function Files() {
  return bitmapNames.map((name) => (
    <View key={name} style={styles.named}>
      <FetchImage source={bitmap(name)} style={styles.file} resizeMode="contain" />
      <Text style={styles.name}>{name}</Text>
    </View>
  ));
}

const ground = '#dde2ee';

export const pictures = {
  Icon: wide(
    {
      all: (
        <View style={styles.many}>
          <IconSet />
        </View>
      ),
    },
    ground,
  ),
  Drawings: wide(
    {
      all: (
        <View style={styles.many}>
          <Drawings />
        </View>
      ),
    },
    ground,
  ),
  Files: wide(
    {
      all: (
        <View style={styles.many}>
          <Files />
        </View>
      ),
    },
    ground,
  ),
};
