import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Blur } from '../../../platform/blur';
import type { Written } from '../../../wire/records/authors';
import { Appear } from '../../core/Appear';
import { Icon, ProfileImage } from '../../QuorvelDesign';
import { useOrganisation } from '../authors/AuthorPicture';
import { pictureOfAuthor } from '../authors/face';

/** It fades in slowly: at the end of the list it is gone again before it is seen. */
const FADE = { in: 300, out: 0 };

interface Props {
  by: Written;
  radius?: number;
  /** Two lines. */
  children: ReactNode;
  onPress: () => void;
}

/** Says that there is a new comment further down, and scrolls to it. */
export const NewsButton = ({ by, radius = 16, children, onPress }: Props) => (
  <Appear isOpen motion="fade" time={FADE} style={styles.button}>
    <Pressable accessibilityRole="button" onPress={onPress}>
      <Blur style={styles.row}>
        <ProfileImage radius={radius} {...pictureOfAuthor(by, useOrganisation())} />
        <View style={styles.texts}>{children}</View>
        <Icon name="arrowDown" />
      </Blur>
    </Pressable>
  </Appear>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 12,
    borderRadius: 16,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  texts: { flex: 1 },
});
