import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Appear } from '../../../components/core/Appear';
import { useClosing } from '../../../components/core/useClosing';
import { BodyM, ButtonA, ButtonB, NeutralColor, TitleM } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { Gradient } from '../../../platform/gradient';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { markInvitationsSeen } from './markInvitationsSeen';

const FADE = { in: 300, out: 300, delay: 200 };
/** A follow-up starts when the card is nearly gone. */
const NEARLY_GONE_MS = 180;

/** Announces invitations into organisations that the user doesn't know yet; it points at the logo in the top bar. */
export function InstituteInvitationCard({ delegate }: { delegate: { turnOffCard: () => void } }) {
  const { width } = useWindowDimensions();
  const { isOpen, finish } = useClosing(markInvitationsSeen);
  const leave = (followUp?: () => void) => {
    followUp?.();
    delegate.turnOffCard();
  };
  const hideInvitationCard = (followUp?: () => void) =>
    finish('card', () => setTimeout(() => leave(followUp), NEARLY_GONE_MS));

  return (
    <Appear isOpen={isOpen} motion="fade" time={FADE} style={[styles.place, { width: width - 32 }]}>
      <View style={styles.pointer} />
      <View style={styles.card}>
        <Gradient colors={['#5b7cfa', '#a565f0']} angle={90} style={styles.band}>
          <TitleM color="neutral-100">{t('onboarding_title_invitation_org')}</TitleM>
        </Gradient>
        <View style={styles.content}>
          <BodyM>{t('onboarding_content_invitation_org')}</BodyM>
          <View style={styles.buttons}>
            <ButtonB
              size="small"
              hasBorder
              text={t('onboarding_button_1_invitation_org')}
              onPress={() => hideInvitationCard()}
            />
            <ButtonA
              size="small"
              text={t('onboarding_button_2_invitation_org')}
              onPress={() => hideInvitationCard(() => navigate('MyInstituteListModal'))}
            />
          </View>
        </View>
      </View>
    </Appear>
  );
}

const styles = StyleSheet.create({
  /** It reaches a little into the top bar, wherever that stands. */
  place: { position: 'absolute', top: -7, alignSelf: 'center' },
  pointer: {
    position: 'absolute',
    left: 10,
    top: -6,
    width: 14,
    height: 14,
    borderRadius: 2,
    backgroundColor: '#5b7cfa',
    transform: [{ rotate: '45deg' }],
  },
  card: {
    borderRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
    boxShadow: '0 8px 24px rgba(12, 14, 18, 0.18)',
  },
  band: { paddingHorizontal: 16, paddingVertical: 12, borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  content: { padding: 16, gap: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
});
