import { StyleSheet, View } from 'react-native';

import { CaptionText1, CImage, TouchableScale } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import type { Mark } from './marking';

interface Props {
  comment: Pick<LectureChatDto, 'hasMyCurious' | 'curiousCount' | 'hasMyClap' | 'clapCount'>;
  onPress: (mark: Mark) => void;
}

/** How many wonder about a comment, and how many clap for it. */
export const Marks = ({ comment, onPress }: Props) => (
  <View style={styles.row}>
    <TouchableScale
      accessibilityLabel={t('name_curious')}
      aria-pressed={comment.hasMyCurious}
      activeScale={0.8}
      hitSlop={8}
      normalColor="transparent"
      onPress={() => onPress('curious')}
    >
      <CImage src={picture(comment.hasMyCurious ? 'IC_REACTIONS_WONDER_ACTIVE' : 'IC_REACTIONS_WONDER_INACTIVE')} />
    </TouchableScale>
    <CaptionText1 bold="bold">{String(comment.curiousCount)}</CaptionText1>
    <TouchableScale
      accessibilityLabel={t('name_clap')}
      aria-pressed={comment.hasMyClap}
      activeScale={0.8}
      hitSlop={8}
      normalColor="transparent"
      onPress={() => onPress('clap')}
    >
      <CImage src={picture(comment.hasMyClap ? 'IC_REACTIONS_APPLOUD_ACTIVE' : 'IC_REACTIONS_APPLOUD_INACTIVE')} />
    </TouchableScale>
    <CaptionText1 bold="bold">{String(comment.clapCount)}</CaptionText1>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
