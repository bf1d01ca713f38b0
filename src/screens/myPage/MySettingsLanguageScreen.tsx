import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListItemA } from '../../components/LightDesign';
import { FlowBar } from '../../components/shared/pages/FlowBar';
import { FormButton } from '../../components/shared/pages/FormButton';
import { FormPage } from '../../components/shared/pages/FormPage';
import { currentLanguage, LanguageCode } from '../../i18n';
import { changeLanguage } from '../../services/account/changeLanguage';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { orTell } from '../../services/overlays/tell';
import { StateAtoms, useAtomValue } from '../../state';
import { Language } from '../../wire/accounts';

/** Each in its own language, so that everybody finds theirs. */
const languages = [
  ['한국어', Language.Korean],
  ['English', Language.English],
] as const;

export function MySettingsLanguageScreen() {
  const language = useAtomValue(StateAtoms.UserAtom.state)?.language;
  /** The account may have another one by now, which was chosen on another device. */
  const spoken = currentLanguage() === LanguageCode.ko ? Language.Korean : Language.English;
  const [choice, setChoice] = useState<Language>(spoken);
  const { isBusy, run } = useOneAtATime();
  const save = async () => {
    if (!(await orTell(changeLanguage(choice)))) setChoice(spoken);
  };
  return (
    <FormPage
      bar={<FlowBar title="Word_Language" />}
      footer={
        <FormButton
          text="Word_Save"
          isReady={choice !== spoken || choice !== language}
          isBusy={isBusy}
          onPress={() => void run(save)}
        />
      }
    >
      <View style={styles.choices}>
        {languages.map(([name, code]) => (
          <ListItemA
            key={code}
            size="large"
            title={name}
            textColor="primary"
            state={code === choice ? 'selected' : 'normal'}
            choice={{ kind: 'radio', isOn: code === choice }}
            onPress={() => setChoice(code)}
          />
        ))}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ choices: { marginHorizontal: -12 } });
