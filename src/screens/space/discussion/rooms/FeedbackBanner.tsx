import { Banner, icon, SubColor } from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';

const texts = {
  /** To a participant, in their own room. */
  room: { named: 'banner_text_real_feedback_1to1', anonymous: 'banner_text_anonymous_feedback_1to1' },
  /** Above the list of rooms. */
  list: { named: 'banner_text_real_feedback', anonymous: 'banner_text_anonymous_feedback' },
} satisfies Record<string, Record<string, TextKey>>;

interface Props {
  place: keyof typeof texts;
  isAnonymous: boolean;
}

/** Says whether participants are known by their names here. */
export const FeedbackBanner = ({ place, isAnonymous }: Props) => (
  <Banner
    title={t(texts[place][isAnonymous ? 'anonymous' : 'named'])}
    icons={[{ src: icon('information', { color: 'neutral-100', solid: true }) }]}
    backgroundColor={SubColor['sub-blue']}
    margin={{ top: 12, left: 16, right: 16, bottom: 12 }}
  />
);
