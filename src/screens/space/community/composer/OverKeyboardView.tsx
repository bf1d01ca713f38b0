import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { choiceAccess, ChoiceMark } from '../../../../components/core/choice';
import { BodyM, LabelL, SwitchA } from '../../../../components/QuorvelDesign';
import { AttachMenu } from '../../../../components/shared/attachments/AttachMenu';
import { t, type TextKey } from '../../../../i18n';
import { FeedbackPermission } from '../../../../wire/spaces';
import { allowedFiles } from './allowedFiles';
import type { Composer } from './useComposer';

export type OptionPanel = 'attach' | 'thunder' | 'question' | 'bubble';

interface Props extends Composer {
  panel: OptionPanel;
  /** What was to be chosen has been. */
  onDone: () => void;
}

/** What can be added to the post, and how it goes out. */
export function OverKeyboardView({ panel, onDone, ...composer }: Props) {
  const { form, edit } = composer;
  switch (panel) {
    case 'attach':
      return (
        <View style={styles.attach}>
          <AttachMenu
            onPick={(picked) => {
              const files = allowedFiles(picked);
              if (files.length === 0) return;
              edit(({ attachments }) => ({ attachments: [...attachments, ...files] }));
              onDone();
            }}
          />
        </View>
      );
    case 'thunder':
      return (
        <Option
          title="menu_text_1_write_urgent"
          text="menu_text_2_write_urgent"
          isOn={form.isEmergency}
          onToggle={() => edit({ isEmergency: !form.isEmergency })}
        >
          <BodyM color="neutral-40" margin={{ top: 8 }}>
            {t('menu_text_3_write_urgent')}
          </BodyM>
        </Option>
      );
    case 'question':
      return (
        <Option
          title="menu_text_1_write_question"
          text="menu_text_2_write_question"
          isOn={form.isQuestion}
          onToggle={() =>
            edit({ isQuestion: !form.isQuestion, isFeedback: false, isAnonymousFeedback: false, permission: null })
          }
        />
      );
    case 'bubble':
      return <FeedbackPanel {...composer} />;
  }
}

function FeedbackPanel({ form, edit }: Composer) {
  const { isFeedback, isAnonymousFeedback, permission } = form;
  return (
    <Option
      title="menu_text_1_write_feedback"
      text="menu_text_2_write_feedback"
      isOn={isFeedback}
      onToggle={() =>
        edit({
          isFeedback: !isFeedback,
          isQuestion: false,
          isAnonymousFeedback: false,
          permission: isFeedback ? null : FeedbackPermission.CourseAdmin,
        })
      }
    >
      {isFeedback && (
        <View role="radiogroup" style={styles.choices}>
          {(
            [
              ['menu_text_3_write_feedback', FeedbackPermission.CourseAdmin],
              ['menu_text_4_write_feedback', FeedbackPermission.Author],
            ] as const
          ).map(([text, choice]) => (
            <Pressable
              key={choice}
              {...choiceAccess({ kind: 'radio', isOn: permission === choice })}
              style={styles.choice}
              onPress={() => edit({ permission: choice })}
            >
              <LabelL fillWidth>{t(text)}</LabelL>
              <ChoiceMark kind="radio" isOn={permission === choice} />
            </Pressable>
          ))}
          <View style={styles.choice}>
            <LabelL fillWidth>{t('menu_text_5_write_feedback')}</LabelL>
            <Toggle
              text="menu_text_5_write_feedback"
              isOn={isAnonymousFeedback}
              onToggle={() => edit({ isAnonymousFeedback: !isAnonymousFeedback })}
            />
          </View>
        </View>
      )}
    </Option>
  );
}

interface ToggleProps {
  text: TextKey;
  isOn: boolean;
  onToggle: () => void;
  disabled?: boolean;
}

export const Toggle = ({ text, isOn, onToggle, disabled }: ToggleProps) => (
  <SwitchA
    accessibilityLabel={t(text)}
    isToggled={isOn}
    onPressToggle={onToggle}
    disabled={disabled}
    width={45}
    height={24}
    circleWidth={18}
  />
);

interface OptionProps extends Omit<ToggleProps, 'text'> {
  title: TextKey;
  text: TextKey;
  children?: ReactNode;
}

const Option = ({ title, text, isOn, onToggle, children }: OptionProps) => (
  <View style={styles.panel}>
    <View style={styles.option}>
      <View style={styles.texts}>
        <LabelL>{t(title)}</LabelL>
        <BodyM color="neutral-40">{t(text)}</BodyM>
      </View>
      <Toggle text={title} isOn={isOn} onToggle={onToggle} />
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  /** Its rows reach the edges. */
  attach: { marginHorizontal: -16 },
  panel: { paddingVertical: 12 },
  option: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, marginRight: 12 },
  choices: { marginTop: 8, paddingLeft: 16 },
  choice: { flexDirection: 'row', alignItems: 'center', height: 48 },
});
