import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { t } from '../../../i18n';
import { NeutralColor } from '../../core/colors';
import { ComposerButton } from './ComposerButton';

interface Props {
  isReady: boolean;
  isSending: boolean;
  onPress: () => void;
  /** Its icon. */
  children: ReactNode;
}

/** Sends a comment. It stays meanwhile: a screen reader that stands on it would lose its place with it. */
export const SendButton = ({ isReady, isSending, onPress, children }: Props) => (
  <ComposerButton name={t(isSending ? 'name_loading' : 'Word_Send')} disable={isSending || !isReady} onPress={onPress}>
    {isSending ? <ActivityIndicator aria-hidden color={NeutralColor['neutral-40']} style={styles.sign} /> : children}
  </ComposerButton>
);

const styles = StyleSheet.create({ sign: { width: 24, height: 24 } });
