import { StyleSheet, Text, View } from 'react-native';

import { t } from '../../i18n';
import { picture, type Drawing } from '../../pictures';
import { CImage } from '../core/CImage';
import { TouchableScale } from '../core/touchables';
import { useClosing } from '../core/useClosing';
import { colorStyles, textStyles } from '../FlatStyles';
import { CardBox, CardTitle, ModalCard } from './ModalCard';
import { SubtitleText1 } from './typography';

interface Props {
  title: string;
  content: string;
  additionalContent?: string;
  emojiSource: Drawing;
  cancelText?: string;
  confirmText: string;
  confirmBackgroundColor?: string;
  onCancelPress?: () => void;
  onConfirmPress?: () => void;
  /** The confirm button and a tap beside the card leave it open. */
  keepModalOn?: boolean;
  /** No close button, and a tap beside the card does nothing. */
  blockPressBackDrop?: boolean;
  hideButtons?: boolean;
}

/** A question under a large picture. */
export function ModalA({ confirmBackgroundColor = colorStyles.black_131417, ...props }: Props) {
  const { isOpen, close, finish } = useClosing();
  const cancel = () => finish('cancel', props.onCancelPress);
  const confirm = () => (props.keepModalOn ? props.onConfirmPress?.() : finish('confirm', props.onConfirmPress));
  const isHeld = props.blockPressBackDrop || props.keepModalOn;
  return (
    <ModalCard isOpen={isOpen} label={props.title} onDismiss={(by) => by === 'backdrop' && !isHeld && close()}>
      <View style={styles.header}>
        <CImage src={props.emojiSource} size="xlarge" />
        <CardTitle>{props.title}</CardTitle>
        {!props.blockPressBackDrop && (
          <TouchableScale accessibilityLabel={t('name_close')} onPress={cancel} containerStyle={styles.close}>
            <CImage src={picture('IC_NAVIGATION_CLOSE')} />
          </TouchableScale>
        )}
      </View>
      <View style={styles.body}>
        <SubtitleText1 color="primary">{props.content}</SubtitleText1>
        {props.additionalContent ? <CardBox>{props.additionalContent}</CardBox> : null}
      </View>
      {!props.hideButtons && (
        <View style={styles.buttons}>
          {props.cancelText ? <Button text={props.cancelText} onPress={cancel} /> : null}
          <Button text={props.confirmText} fill={confirmBackgroundColor} onPress={confirm} />
        </View>
      )}
    </ModalCard>
  );
}

const PALE = 'rgba(19, 20, 23, 0.7)';

const Button = ({ text, fill, onPress }: { text: string; fill?: string; onPress: () => void }) => (
  <TouchableScale onPress={onPress} activeColor={colorStyles.white}>
    <View style={[styles.button, { borderColor: fill ?? PALE, backgroundColor: fill }]}>
      <Text style={[textStyles.b_14, { color: fill ? colorStyles.white : PALE }]}>{text}</Text>
    </View>
  </TouchableScale>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16 },
  close: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  body: { marginTop: 8, paddingHorizontal: 8 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginTop: 24, paddingHorizontal: 8 },
  button: {
    minWidth: 104,
    alignItems: 'center',
    paddingHorizontal: 28,
    paddingVertical: 10,
    borderWidth: 2,
    borderRadius: 8,
  },
});
