import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { choiceAccess, ChoiceMark, type Choice } from '../../../components/core/choice';
import { ModalLayer } from '../../../components/core/ModalLayer';
import { UnderBar } from '../../../components/core/UnderBar';
import { useClosing } from '../../../components/core/useClosing';
import { ButtonA, LabelL, NeutralColor, TitleS } from '../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../i18n';
import { deviceInfo } from '../../../services/deviceInfo';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SectionDto } from '../../../wire/records/sections';

interface Props {
  title?: TextKey;
  /** The section that is shown unless given. */
  defaultSelectedId?: number;
  /** Takes the chosen section. The sheet stays when it gives false. */
  onPress: (section: SectionDto) => Promise<boolean> | void;
}

const SLIDE = { in: 250, out: 150 };
const backdrop = { ...SLIDE, color: 'rgba(192, 196, 207, 0.8)' };

/** One of the open space's sections is chosen. */
export function SelectSectionActionSheet({ title = 'menu_title_move_section', defaultSelectedId, onPress }: Props) {
  const { sections, selectedSectionId } = useAtomValue(StateAtoms.SpacesAtom.sections);
  const [selectedId, select] = useState(defaultSelectedId ?? selectedSectionId);
  const { isOpen, close } = useClosing();
  const { run, isBusy } = useOneAtATime();
  const selected = sections?.find(({ id }) => id === selectedId);
  const confirm = async () => {
    if (!selected || (await onPress(selected)) !== false) close();
  };
  return (
    <ModalLayer
      isOpen={isOpen}
      motion="slide"
      place="bottom"
      time={SLIDE}
      backdrop={backdrop}
      onDismiss={close}
      label={t(title)}
    >
      <View style={styles.sheet}>
        <TitleS accessibilityRole="header" color="neutral-40" margin={{ left: 16, top: 18, bottom: 10 }}>
          {t(title)}
        </TitleS>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.list}
          contentContainerStyle={styles.rows}
          accessibilityRole="radiogroup"
        >
          {sections?.map((section) => (
            <SectionChoice
              key={section.id}
              title={section.title}
              choice={{ kind: 'radio', isOn: section === selected }}
              onPress={() => select(section.id)}
            />
          ))}
        </ScrollView>
        <ButtonA
          size="medium"
          isFullWithBtn
          margin={16}
          text={t('Word_Confirm')}
          isProgress={isBusy}
          onPress={() => void run(confirm)}
        />
      </View>
      <UnderBar color={NeutralColor['neutral-100']} />
    </ModalLayer>
  );
}

interface ChoiceProps {
  title: string;
  choice: Choice;
  onPress: () => void;
}

const SectionChoice = ({ title, choice, onPress }: ChoiceProps) => (
  // Not one that flashes first: who confirms at once would confirm the choice before.
  <Pressable {...choiceAccess(choice)} onPress={onPress} style={[styles.row, choice.isOn && styles.selected]}>
    <LabelL numberOfLines={1} fillWidth margin={{ right: 8 }}>
      {title}
    </LabelL>
    <ChoiceMark {...choice} />
  </Pressable>
);

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    paddingBottom: deviceInfo.safeAreaBottomSpace,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  list: { flexGrow: 0, maxHeight: 352 },
  rows: { gap: 2, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 12, borderRadius: 12 },
  selected: { backgroundColor: NeutralColor['neutral-90'] },
});
