import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyText3, ButtonA, SubtitleText1, TextInputA } from '../../../../components/LightDesign';
import { ABOVE_FOOTER } from '../../../../components/shared/pages/FormPage';
import { t } from '../../../../i18n';
import { KeyboardScrollView } from '../../../../platform/keyboard';

/** What can't be taken back is confirmed by writing it down. */
export function ParticipantPermissionModalContent({ onPressConfirm }: { onPressConfirm: () => void }) {
  const [typed, setTyped] = useState('');
  const phrase = t('D050_040_dialog_input_placeHolder');
  return (
    <View style={styles.room}>
      <KeyboardScrollView
        keyboardShouldPersistTaps="handled"
        bottomOffset={ABOVE_FOOTER}
        contentContainerStyle={styles.texts}
      >
        <SubtitleText1 color="primary" bold="semi-bold">
          {t('D050_040_dialog_title_spaceName')}
        </SubtitleText1>
        <BodyText3 color="secondary">{t('D050_040_dialog_description_spaceName')}</BodyText3>
        <BodyText3 color="primary">
          {[
            { value: t('D050_040_dialog_input_title_1') },
            { value: t('D050_040_dialog_input_title_2'), bold: 'bold' },
            { value: t('D050_040_dialog_input_title_3') },
          ]}
        </BodyText3>
        <TextInputA
          size="large"
          placeholder={phrase}
          autoCapitalize="none"
          // Keyboards put a blank behind the words that they suggest, and then it would not be the phrase.
          autoCorrect={false}
          onChangeText={setTyped}
        />
      </KeyboardScrollView>
      <ButtonA
        size="large"
        text={phrase}
        textColor="white"
        state={typed === phrase ? 'normal' : 'disabled'}
        onPress={onPressConfirm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { flex: 1, padding: 16 },
  texts: { gap: 16 },
});
