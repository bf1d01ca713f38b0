import { StyleSheet } from 'react-native';

import { NeutralColor } from '../../../../components/QuorvelDesign';
import type { useWriting } from '../../../../components/shared/comments/useWriting';
import { t } from '../../../../i18n';
import { TextField } from '../../../../platform/textField';

interface Props {
  writing: ReturnType<typeof useWriting>;
  autoFocus?: boolean;
}

export const CommentField = ({ writing, autoFocus }: Props) => (
  <TextField
    {...writing.input}
    multiline
    scrollEnabled={false}
    autoFocus={autoFocus}
    placeholder={t('text_input_placeholder_chat')}
    placeholderTextColor={NeutralColor['neutral-60']}
    accessibilityLabel={t('text_input_placeholder_chat')}
    style={styles.field}
  />
);

const styles = StyleSheet.create({
  field: {
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 10,
    fontFamily: 'Pretendard-Regular',
    fontSize: 15,
    lineHeight: 24,
    color: NeutralColor['neutral-10'],
    textAlignVertical: 'top',
  },
});
