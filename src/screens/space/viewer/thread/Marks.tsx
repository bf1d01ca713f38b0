import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { CaptionText1, CImage, TouchableScale } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import { marking, type Mark } from './marking';

interface Props {
  comment: LectureChatDto;
  onPress: (mark: Mark) => void;
}

const marks = [
  { mark: 'curious', name: 'name_curious', drawing: 'IC_REACTIONS_WONDER' },
  { mark: 'clap', name: 'name_clap', drawing: 'IC_REACTIONS_APPLOUD' },
] as const;

/** How many wonder about a comment, and how many clap for it. */
export const Marks = ({ comment, onPress }: Props) => (
  <View style={styles.row}>
    {marks.map(({ mark, name, drawing }) => {
      const isOn = comment[marking[mark].has];
      return (
        <Fragment key={mark}>
          <TouchableScale
            accessibilityRole="switch"
            accessibilityLabel={t(name)}
            aria-checked={isOn}
            activeScale={0.8}
            hitSlop={8}
            normalColor="transparent"
            onPress={() => onPress(mark)}
          >
            <CImage src={picture(`${drawing}_${isOn ? 'ACTIVE' : 'INACTIVE'}`)} />
          </TouchableScale>
          <CaptionText1 bold="bold">{String(comment[marking[mark].count])}</CaptionText1>
        </Fragment>
      );
    })}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
