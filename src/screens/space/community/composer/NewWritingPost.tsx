import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type TextInput } from 'react-native';

import { Divider, NeutralColor } from '../../../../components/QuorvelDesign';
import { AttachmentStrip } from '../../../../components/shared/attachments/AttachmentStrip';
import { t } from '../../../../i18n';
import { useSpoken } from '../../../../platform/reader';
import { TextField } from '../../../../platform/textField';
import { tell } from '../../../../services/overlays/tell';
import { PolicyValue } from '../../../../wire/limits';
import { TagRow } from '../tags/TagRow';
import { TagSuggestions } from '../tags/TagSuggestions';
import { useTagInput } from '../tags/useTagInput';
import { ComposerBanners } from './ComposerBanners';
import { ComposerHeader } from './ComposerHeader';
import { ComposerToolbar } from './ComposerToolbar';
import { OverKeyboardView, type OptionPanel } from './OverKeyboardView';
import { useComposer, type ComposerProps } from './useComposer';
import { useLeaving } from './useLeaving';

/** The sheet in which members write a post or edit one. */
export function NewWritingPost(props: ComposerProps) {
  const composer = useComposer(props);
  const { form, edit, isSending } = composer;
  const [panel, setPanel] = useState<OptionPanel | null>(null);
  const body = useRef<TextInput>(null);
  const area = useRef<ScrollView>(null);
  /** What is added at the end comes into view; whoever writes in the middle keeps their place. */
  const isAtEnd = useRef(form.content !== '');
  const follow = () => isAtEnd.current && area.current?.scrollToEnd();
  /** Tags, files and options stand at the end. */
  const showPanel = (next: OptionPanel | null) => {
    isAtEnd.current = true;
    setPanel(next);
  };
  const tagInput = useTagInput({
    tagNames: form.tagNames,
    onChange: (changeNames) => edit((before) => ({ tagNames: changeNames(before.tagNames) })),
    canCreate: composer.isAdmin,
    staysOpen: true,
    onOpen: () => showPanel(null),
    onClose: () => body.current?.focus(),
  });
  const leave = useLeaving(composer, tagInput);
  // Screen readers get to no banner: it is a part of the button that closes.
  useSpoken(form.isAnonymous ? t('banner_information_anonymous_post') : undefined);

  return (
    <View role="dialog" aria-label={t('text_input_text_any_thoughts')} style={styles.layer}>
      <Pressable accessibilityRole="button" accessibilityLabel={t('name_close')} style={styles.veil} onPress={leave}>
        {!tagInput.isOpen && <ComposerBanners {...composer} />}
      </Pressable>
      {tagInput.isOpen ? <View style={styles.edge} /> : <ComposerHeader {...composer} />}
      <ScrollView
        ref={area}
        // What is on its way can't be changed.
        style={[styles.area, isSending && styles.sending]}
        keyboardShouldPersistTaps="handled"
        onLayout={follow}
        onContentSizeChange={follow}
      >
        <TextField
          multiline
          text={form.title}
          onChangeText={(title) => edit({ title })}
          onFocus={() => {
            isAtEnd.current = false;
            tagInput.leave();
          }}
          editable={!isSending}
          maxLength={PolicyValue.POST_TITLE_MAX_LENGTH}
          accessibilityLabel={t('text_input_title_optional')}
          placeholder={t('text_input_title_optional')}
          placeholderTextColor={HINT}
          scrollEnabled={false}
          style={[styles.field, styles.title]}
        />
        <TextField
          multiline
          autoFocus
          inputRef={body}
          text={form.content}
          onChangeText={(content) => {
            edit({ content });
            // The field cuts off what is pasted, without a trace.
            if (content.length >= FULL && content.length > form.content.length) tell('post_is_full', 'warning');
          }}
          onFocus={tagInput.leave}
          editable={!isSending}
          onSelectionChange={({ nativeEvent: { selection } }) => {
            // Where little room is left, nothing but the end of an empty field would show.
            isAtEnd.current = selection.end > 0 && selection.end >= form.content.length;
          }}
          maxLength={PolicyValue.POST_CONTENT_MAX_LENGTH}
          accessibilityLabel={t('text_input_text_any_thoughts')}
          placeholder={t('text_input_text_any_thoughts')}
          placeholderTextColor={HINT}
          scrollEnabled={false}
          style={[styles.field, styles.body]}
        />
        <TagRow tagInput={tagInput} />
        {!tagInput.isOpen && (
          <View style={styles.strip}>
            <AttachmentStrip
              files={form.attachments}
              onRemove={(file) =>
                edit(({ attachments }) => ({ attachments: attachments.filter((other) => other !== file) }))
              }
              style={styles.attachments}
            />
          </View>
        )}
        {panel && (
          <>
            <Divider margin={0} />
            <OverKeyboardView {...composer} panel={panel} onDone={() => setPanel(null)} />
          </>
        )}
      </ScrollView>
      {tagInput.isOpen && <TagSuggestions tagInput={tagInput} style={styles.suggestions} />}
      <ComposerToolbar {...composer} tagInput={tagInput} panel={panel} setPanel={showPanel} />
    </View>
  );
}

/** Half of an emoji finds no room at the end. */
const FULL = PolicyValue.POST_CONTENT_MAX_LENGTH - 1;

const HINT = NeutralColor['neutral-40'];

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  /** Reaches up under the phone's own bar. What is said in it always has room: a long text gives way. */
  veil: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    marginTop: -200,
    paddingTop: 200 + 8,
    minHeight: 200 + 56,
    backgroundColor: 'rgba(192,196,207,0.8)',
  },
  edge: {
    height: 16,
    marginTop: -16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  suggestions: { height: 240 },
  /** A long text gives way to the tags that are offered. */
  area: {
    flexGrow: 0,
    flexShrink: 1000,
    minHeight: 64,
    paddingHorizontal: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  sending: { pointerEvents: 'none' },
  /** Reaches the edge, so that many files are seen to go on. */
  strip: { marginHorizontal: -16 },
  attachments: { paddingHorizontal: 16, paddingBottom: 12 },
  field: { paddingVertical: 8, color: NeutralColor['neutral-10'], fontSize: 15, letterSpacing: 0.15 },
  title: { fontFamily: 'Pretendard-SemiBold' },
  body: { minHeight: 76, fontFamily: 'Pretendard-Regular', textAlignVertical: 'top' },
});
