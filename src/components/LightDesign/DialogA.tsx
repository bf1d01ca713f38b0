import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CImage, type PictureSource } from '../core/CImage';
import { ContainerColors } from '../core/colors';
import type { TextContent } from '../core/text';
import { useClosing } from '../core/useClosing';
import { ButtonA, ButtonB } from './buttons';
import { CardBox, CardTitle, ModalCard } from './ModalCard';
import { ButtonText1 } from './typography';

type Button = ({ type: 'A' } & ComponentProps<typeof ButtonA>) | ({ type: 'B' } & ComponentProps<typeof ButtonB>);

interface Props {
  title: string;
  source?: PictureSource;
  content?: TextContent;
  additionalContent?: string;
  children?: ReactNode;
  buttons?: Button[];
  /** Nothing closes the dialog, not even its buttons. */
  keepModalOn?: boolean;
  /** A tap beside the dialog and the back button do nothing. */
  blockPressBackDrop?: boolean;
  onModalHide?: () => void;
}

/** The dialog of the light look. */
export function DialogA({ title, source, content, additionalContent, children, buttons = [], ...props }: Props) {
  const { isOpen, close, finish } = useClosing();
  const { keepModalOn = false, blockPressBackDrop = false, onModalHide } = props;
  const press = (button: Button) => (keepModalOn ? button.onPress?.() : finish(button, button.onPress));
  if (!content && !children) {
    console.error('No have Contents');
    return null;
  }
  return (
    <ModalCard
      isOpen={isOpen}
      backdrop={ContainerColors.dimmed}
      label={title}
      onDismiss={() => !keepModalOn && !blockPressBackDrop && close()}
      onGone={onModalHide}
    >
      <View style={styles.header}>
        {source !== undefined && <CImage src={source} size="xlarge" />}
        <CardTitle>{title}</CardTitle>
      </View>
      <View style={styles.body}>
        <ButtonText1 color="primary">{content}</ButtonText1>
        {additionalContent ? <CardBox>{additionalContent}</CardBox> : null}
        {children}
      </View>
      {buttons.length > 0 && (
        <View style={styles.buttons}>
          {buttons.map((button, index) =>
            button.type === 'A' ? (
              <ButtonA key={index} {...button} onPress={() => press(button)} />
            ) : (
              <ButtonB key={index} {...button} onPress={() => press(button)} />
            ),
          )}
        </View>
      )}
    </ModalCard>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 22, paddingBottom: 10 },
  body: { marginTop: 8, paddingHorizontal: 8 },
  buttons: { gap: 12, marginTop: 24, paddingHorizontal: 8 },
});
