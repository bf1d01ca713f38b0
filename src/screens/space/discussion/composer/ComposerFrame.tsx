import { useRef, type ReactNode } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '../../../../components/core/Icon';
import { LabelL, NeutralColor } from '../../../../components/QuorvelDesign';
import { ComposerButton } from '../../../../components/shared/comments/ComposerButton';
import { WriterPicture, type Identity } from '../../../../components/shared/comments/WriterPicture';
import { t } from '../../../../i18n';
import { useMemberProfile } from '../../../../services/institutes/instituteProfiles';
import { getAnonymousName } from '../../../../services/text/names';

interface Props {
  identity: Identity;
  /** Stands at the right of the name. */
  choice?: ReactNode;
  banner?: ReactNode;
  /** The field, and what hangs on it. */
  children: ReactNode;
  /** At the left under the field. */
  tools?: ReactNode;
  canSend: boolean;
  isSending: boolean;
  onSend: () => void;
}

/** The foot of a thread, where people write: it grows with the text until the thread has only a little room left. */
export function ComposerFrame({ identity, choice, banner, children, tools, canSend, isSending, onSend }: Props) {
  const content = useRef<ScrollView>(null);
  const showEnd = () => content.current?.scrollToEnd({ animated: false });
  const own = useMemberProfile();
  const name = identity.isAnonymous ? getAnonymousName(identity.nickname) : own?.displayName;
  return (
    <View style={styles.frame}>
      <View style={styles.identity}>
        <WriterPicture {...identity} radius={16} />
        <View style={styles.name}>
          <LabelL numberOfLines={1}>{name ?? ''}</LabelL>
        </View>
        {choice}
      </View>
      {banner}
      <ScrollView
        ref={content}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={showEnd}
        // A keyboard takes room from a long text.
        onLayout={showEnd}
        style={styles.content}
      >
        {children}
      </ScrollView>
      <View style={styles.tools}>
        <View>{tools}</View>
        {isSending ? (
          <View style={styles.sending}>
            <ActivityIndicator accessibilityLabel={t('name_loading')} size="small" color={NeutralColor['neutral-40']} />
          </View>
        ) : (
          <ComposerButton name={t('Word_Send')} disable={!canSend} onPress={onSend}>
            <Icon name="airplane" solid color={canSend ? 'neutral-10' : 'neutral-60'} />
          </ComposerButton>
        )}
      </View>
    </View>
  );
}

const line = { borderTopWidth: 1, borderColor: NeutralColor['neutral-90'] };

const styles = StyleSheet.create({
  frame: { flexShrink: 1, backgroundColor: NeutralColor['neutral-100'] },
  identity: { ...line, height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  name: { flex: 1, marginHorizontal: 8 },
  content: { flexGrow: 0, flexShrink: 1 },
  tools: {
    ...line,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 8,
  },
  sending: { width: 40, alignItems: 'center' },
});
