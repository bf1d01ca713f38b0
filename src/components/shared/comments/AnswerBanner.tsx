import { StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { sessions } from '../../../platform/sessions';
import { BodyM, Icon, LabelL, NeutralColor } from '../../QuorvelDesign';
import { useOrganisation } from '../authors/AuthorPicture';
import { shortNameOfAuthor, type Named } from '../authors/face';
import { ComposerButton } from './ComposerButton';
import { quotedLine } from './quotedLine';

interface Props {
  by: Named;
  answered: { content: string; attachments?: readonly { url: string }[] | null };
  onEnd: () => void;
}

const { hidden } = sessions;

/** Says what the new comment answers. */
export const AnswerBanner = ({ by, answered, onEnd }: Props) => (
  <View style={styles.banner}>
    <View {...hidden} style={styles.texts}>
      <LabelL numberOfLines={1}>{shortNameOfAuthor(by, useOrganisation())}</LabelL>
      <BodyM numberOfLines={1} color="neutral-40">
        {quotedLine(answered)}
      </BodyM>
    </View>
    <ComposerButton name={t('name_close')} onPress={onEnd}>
      <Icon name="xMark" size={18} />
    </ComposerButton>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 4,
    paddingLeft: 16,
    paddingRight: 8,
    backgroundColor: NeutralColor['neutral-95'],
  },
  texts: { flex: 1 },
});
