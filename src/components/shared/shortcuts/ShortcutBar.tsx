import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { UniversalManager } from '../../../services/arrivals/UniversalManager';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { CImage, Divider, LabelM, NeutralColor, NewTouchableScale } from '../../QuorvelDesign';
import { logoOf, tellWhereToAdd, useShortcuts, virtualSpaceLogo } from './useShortcuts';

/** So many stand in the strip; the list behind its last button has them all. */
const MOST = 10;

const HEIGHT = 56;

/** The links of the open space, under the head of its tabs. */
export function ShortcutBar({ isAdmin }: { isAdmin: boolean }) {
  const { isKnown, shortcuts, canAddRoom } = useShortcuts();
  // Links that come late find their room free.
  if (!isKnown) return <View style={styles.room} />;
  if (!isAdmin && shortcuts.length === 0) return null;
  const rest = shortcuts.length - MOST;
  return (
    <View style={styles.strip}>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {canAddRoom && (
          <Chip onPress={tellWhereToAdd} logo={virtualSpaceLogo}>
            {t('label_text_add_vavida')}
          </Chip>
        )}
        {shortcuts.slice(0, MOST).map((shortcut, index) => (
          <Chip
            key={`shortcut-list-${index}`}
            logo={logoOf(shortcut)}
            onPress={() => void UniversalManager.showInnAppBrowser(shortcut.link)}
          >
            {shortcut.title}
          </Chip>
        ))}
        {rest > 0 && (
          <View style={[styles.chip, styles.rest]}>
            <LabelM>{`+ ${rest}`}</LabelM>
          </View>
        )}
        <NewTouchableScale
          containerStyle={[styles.chip, styles.all]}
          normalColor={NeutralColor['neutral-90']}
          onPress={() => navigate('ShortcutOverallFullScreenModal')}
        >
          <LabelM>{t('button_text_view_all')}</LabelM>
        </NewTouchableScale>
      </ScrollView>
      <Divider />
    </View>
  );
}

interface ChipProps {
  logo: ReturnType<typeof logoOf>;
  onPress: () => void;
  children: string;
}

const Chip = ({ logo, onPress, children }: ChipProps) => (
  <NewTouchableScale containerStyle={styles.chip} activeColor={NeutralColor['neutral-80']} onPress={onPress}>
    <View style={styles.logo}>
      <CImage src={logo} size="small" />
    </View>
    <LabelM>{children}</LabelM>
  </NewTouchableScale>
);

const styles = StyleSheet.create({
  room: { height: HEIGHT + 1 },
  strip: { backgroundColor: NeutralColor['neutral-90'] },
  row: { alignItems: 'center', gap: 8, height: HEIGHT, paddingHorizontal: 16 },
  chip: { flexDirection: 'row', alignItems: 'center', height: 32, paddingHorizontal: 12, borderRadius: 12 },
  rest: { backgroundColor: NeutralColor['neutral-80'] },
  all: { borderWidth: 2, borderColor: NeutralColor['neutral-10'] },
  logo: { marginRight: 6, borderRadius: 6, overflow: 'hidden' },
});
