import { Pressable, StyleSheet, View } from 'react-native';

import {
  BodyL,
  Dialog,
  dialogButton,
  Icon,
  NeutralColor,
  ProfileImage,
  SvgImage,
} from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { useIsKeyboardShown } from '../../../../platform/keyboard';
import { useMemberProfile } from '../../../../services/institutes/instituteProfiles';
import { useFoot } from '../../../../services/overlays/foot';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { StateAtoms, store } from '../../../../state';

const { SpacesAtom } = StateAtoms;

interface Props {
  /** Opens the composer, on the saved draft or empty. */
  onOpen: (isContinued: boolean) => void;
}

const offerDraft = (onOpen: Props['onOpen']) =>
  RootViewManager.showRootView(
    <Dialog
      title={t('Word_Continue_Writing')}
      content={t('dialog_content_continue_writing')}
      buttons={[
        dialogButton('A', 'Word_Continue_Writing', () => onOpen(true)),
        dialogButton('B', 'dialog_buttons_2_new_write', () => onOpen(false)),
      ]}
    />,
  );

/** Looks like a text field, and opens the composer. Above a keyboard it would cover the results of a search, so it is hidden. */
export function ComposerLauncher({ onOpen }: Props) {
  const profile = useMemberProfile();
  const isTyping = useIsKeyboardShown();
  const foot = useFoot(0);
  if (isTyping) return null;
  return (
    <View onLayout={foot} style={styles.bar}>
      <ProfileImage radius={20} profilePath={profile?.pictureUrl} />
      <Pressable
        accessibilityRole="button"
        onPress={() => (store.get(SpacesAtom.continueWriting) ? offerDraft(onOpen) : onOpen(false))}
        style={styles.field}
      >
        <View style={styles.tail}>
          <SvgImage source={picture('BUBBLE_TAIL')} width={20} height={20} />
        </View>
        <BodyL numberOfLines={1} fillWidth shrinkWidth color="neutral-40">
          {t('text_input_text_any_thoughts')}
        </BodyL>
        <Icon name="airplane" color="neutral-40" />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  /** Only its corners lie over the list: VoiceOver takes all of a list for visible, and would press the bar in place of a post. */
  bar: {
    marginTop: -16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: NeutralColor['neutral-90'],
  },
  tail: { position: 'absolute', left: -10, bottom: 0 },
});
