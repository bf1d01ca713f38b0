import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useReady } from '../../../../components/core/useReady';
import { Icon, LabelM, NeutralColor, NewTouchableScale, type IconName } from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';
import type { TagInput } from '../tags/useTagInput';
import { Toggle, type OptionPanel } from './OverKeyboardView';
import type { Composer } from './useComposer';

interface Props extends Composer {
  tagInput: TagInput;
  panel: OptionPanel | null;
  setPanel: (panel: OptionPanel | null) => void;
}

/** Stands right above the keyboard. */
export function ComposerToolbar({ tagInput, panel, setPanel, ...composer }: Props) {
  const { isAdmin, edited, form, edit } = composer;
  // The buttons appear under the finger that has opened the composer or closed the tags: a double tap would press them.
  const isReady = useReady(tagInput.isOpen);
  if (tagInput.isOpen)
    return (
      <View style={[styles.bar, styles.right]}>
        <Tool name="checkCircle" label="buttom_text_done" onPress={tagInput.submit} />
      </View>
    );
  return (
    <View style={[styles.bar, (composer.isSending || !isReady) && styles.resting]}>
      <Tool
        name={panel === 'attach' ? 'xInCircle' : 'squircleInPlus'}
        label={panel === 'attach' ? 'name_close' : 'name_attach'}
        onPress={() => setPanel(panel ? null : 'attach')}
      />
      {isAdmin && <Options {...composer} panel={panel} setPanel={setPanel} />}
      <View style={styles.space} />
      {!isAdmin && (
        <>
          <LabelM margin={{ right: 6 }}>{t('menu_text_1_write_question')}</LabelM>
          <Toggle
            text="menu_text_1_write_question"
            isOn={form.isQuestion}
            disabled={edited !== null}
            onToggle={() => edit({ isQuestion: !form.isQuestion })}
          />
        </>
      )}
      <SendButton {...composer} onMissTag={tagInput.miss} />
    </View>
  );
}

const panels = [
  ['thunder', 'lightning', 'menu_text_1_write_urgent', 'isEmergency'],
  ['question', 'bubbleWithQuestionMark', 'menu_text_1_write_question', 'isQuestion'],
  ['bubble', 'twoBubbles', 'menu_text_1_write_feedback', 'isFeedback'],
] as const;

/** How the post goes out: for those who lead the space. */
function Options({ edited, form, panel, setPanel }: Omit<Props, 'tagInput'>) {
  if (panel === 'attach') return null;
  if (!panel)
    return (
      <Tool
        name="sliders"
        label="name_options"
        isOn={form.isEmergency || form.isQuestion || form.isFeedback}
        disabled={edited !== null}
        onPress={() => setPanel('thunder')}
      />
    );
  return (
    <View style={styles.tabs}>
      <Tool name="xInCircle" label="name_close" ground={GREY} onPress={() => setPanel(null)} />
      {panels.map(([kind, name, label, field]) => (
        <Tool
          key={kind}
          name={name}
          label={label}
          isOn={form[field]}
          ground={panel === kind ? WHITE : GREY}
          onPress={() => setPanel(kind)}
        />
      ))}
    </View>
  );
}

function SendButton({ form, isSending, submit, onMissTag }: Composer & { onMissTag: () => void }) {
  if (isSending)
    return (
      <View style={styles.spinner}>
        <ActivityIndicator accessibilityLabel={t('name_loading')} size="small" color="grey" />
      </View>
    );
  const hasTag = form.tagNames.length > 0;
  const isReady = form.content !== '' && hasTag;
  const send = hasTag ? submit : onMissTag;
  return (
    <Tool
      name="airplane"
      label="Word_Send"
      isOn={isReady}
      disabled={!isReady && hasTag}
      color={isReady ? 'neutral-10' : 'neutral-60'}
      onPress={send}
    />
  );
}

const WHITE = NeutralColor['neutral-100'];
const GREY = NeutralColor['neutral-90'];

interface ToolProps {
  name: IconName;
  label: TextKey;
  isOn?: boolean;
  disabled?: boolean;
  color?: 'neutral-10' | 'neutral-60';
  ground?: string;
  onPress: () => void;
}

const Tool = ({ name, label, isOn, disabled, color, ground = WHITE, onPress }: ToolProps) => (
  <NewTouchableScale
    disable={disabled}
    normalColor={ground}
    accessibilityLabel={t(label)}
    containerStyle={styles.tool}
    onPress={onPress}
  >
    <Icon name={name} solid={isOn} color={disabled ? 'neutral-60' : color} />
  </NewTouchableScale>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: 8,
    borderTopWidth: 1,
    borderTopColor: NeutralColor['neutral-90'],
    backgroundColor: NeutralColor['neutral-100'],
  },
  right: { justifyContent: 'flex-end' },
  space: { flex: 1 },
  tabs: { flexDirection: 'row', borderRadius: 16, backgroundColor: NeutralColor['neutral-90'] },
  tool: { padding: 10 },
  resting: { pointerEvents: 'none' },
  spinner: { width: 44, alignItems: 'center' },
});
