import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyL, CImage } from '../../../components/QuorvelDesign';
import { TitledInput } from '../../../components/shared/forms/TitledInput';
import { FlowBar } from '../../../components/shared/pages/FlowBar';
import { FormButton } from '../../../components/shared/pages/FormButton';
import { FormPage } from '../../../components/shared/pages/FormPage';
import { t, type TextKey } from '../../../i18n';
import { picture } from '../../../pictures';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';

interface Props extends ComponentProps<typeof FlowBar> {
  /** What the code is for. */
  children: ReactNode;
  label: TextKey;
  button: TextKey;
  defaultCode?: string;
  /** Gets the code just as it was written. */
  onSubmit: (code: string) => Promise<unknown>;
}

/** One field for a code that opens something. */
export function CodePage({ title, isFirst, children, label, button, defaultCode = '', onSubmit }: Props) {
  const [code, setCode] = useState(defaultCode);
  const { run, isBusy } = useOneAtATime();
  return (
    <FormPage
      bar={<FlowBar title={title} isFirst={isFirst} />}
      footer={
        <>
          <TitledInput
            title={t(label)}
            placeholder="ABCDEF"
            autoFocus
            autoCorrect={false}
            defaultValue={code}
            onChangeText={setCode}
          />
          <FormButton
            text={button}
            isReady={code !== ''}
            isBusy={isBusy}
            onPress={() => void run(() => onSubmit(code))}
          />
        </>
      }
    >
      <View style={styles.middle}>{children}</View>
    </FormPage>
  );
}

/** Says what to enter, under a drawing. */
export const CodeHint = ({ text }: { text: TextKey }) => (
  <>
    <CImage
      src={picture('Illustrations_Large_Blank_Emoji_GrinningWithWinking_Color')}
      size={{ width: 120, height: 120 }}
    />
    <BodyL textAlign="center" margin={{ top: 12 }}>
      {t(text)}
    </BodyL>
  </>
);

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16, paddingVertical: 8 },
});
