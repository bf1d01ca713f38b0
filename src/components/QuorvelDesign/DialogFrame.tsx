import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { goBack } from '../../services/navigation/QuorvelNavigationModule';
import { NeutralColor } from '../core/colors';
import { Icon, icon } from '../core/Icon';
import { ModalLayer } from '../core/ModalLayer';
import { asSegment, type TextSegment } from '../core/text';
import { useClosing } from '../core/useClosing';
import { ButtonB } from './buttons';
import { StackedButton, type DialogButton } from './DialogButton';
import { Divider } from './Divider';
import { BodyL, TitleL } from './typography';
import { veil } from './veil';

export interface DialogFrameProps {
  /** Its colour is the content's too, unless that has its own. */
  title?: TextSegment | string;
  /** What screen readers call a dialog without a title. */
  label?: string;
  content?: TextSegment | string;
  bulletContents?: string[];
  /** Bullets in a grey box. */
  boxBulletContents?: string[];
  buttons: DialogButton[];
  /** Neither a button, a tap beside the dialog nor the back button closes it. */
  disableClose?: boolean;
  /** A tap beside the dialog and the back button do nothing. */
  blockBackDrop?: boolean;
  /** Runs once the dialog has gone. */
  onDialogHide?: () => void;
  onPressCloseBtn?: () => void;
  /** The dialog is the screen of a route. */
  isFromNavigation?: boolean;
}

interface Props extends DialogFrameProps {
  /** Drawn in place of the content. */
  contents?: TextSegment[];
  top?: ReactNode;
  bottom?: ReactNode;
  hasCloseButton: boolean;
  onPressBackDropBtn?: () => void;
}

const ZOOM = { in: 150, out: 150 };
/** A route's card waits until the screen has moved in. */
const LATE_ZOOM = { ...ZOOM, delay: 350 };

/** The card that dialogs share, on its layer. */
export function DialogFrame({ disableClose = false, isFromNavigation = false, ...props }: Props) {
  const { title, content, contents, bulletContents = [], boxBulletContents = [], buttons } = props;
  const { isOpen, close, finish } = useClosing();
  const press = (button: DialogButton) => (disableClose ? button.onPress?.() : finish(button, button.onPress));
  const dismiss = () => {
    if (isFromNavigation) return close();
    if (props.blockBackDrop) return;
    if (!disableClose) close();
    props.onPressBackDropBtn?.();
  };
  const hasBody = [content, contents, bulletContents, boxBulletContents, props.top, props.bottom].some(
    (part) => part && (!Array.isArray(part) || part.length > 0),
  );
  const heading = asSegment(title);
  return (
    <ModalLayer
      isOpen={isOpen}
      motion="zoom"
      time={isFromNavigation ? LATE_ZOOM : ZOOM}
      backdrop={isFromNavigation ? { ...veil, ...LATE_ZOOM } : veil}
      isRoute={isFromNavigation}
      onDismiss={dismiss}
      onGone={isFromNavigation ? goBack : props.onDialogHide}
      label={heading.value || props.label || asSegment(content).value}
    >
      <View style={styles.card}>
        <Header
          title={title}
          onPressClose={props.hasCloseButton ? () => finish('close', props.onPressCloseBtn) : undefined}
        />
        {title !== undefined && hasBody && <Divider />}
        {hasBody && (
          <ScrollView style={styles.body} keyboardShouldPersistTaps="handled" alwaysBounceVertical={false}>
            {props.top && <View style={[styles.slot, styles.below]}>{props.top}</View>}
            <BodyL color={heading.color} margin={{ left: 16, right: 16, top: 16 }}>
              {contents?.length ? contents : content}
            </BodyL>
            {bulletContents.length > 0 && <Bullets texts={bulletContents} />}
            {boxBulletContents.length > 0 && <Bullets texts={boxBulletContents} isBoxed />}
            <View style={styles.slot}>{props.bottom}</View>
          </ScrollView>
        )}
        <Divider />
        <View style={styles.buttons}>
          {buttons.map((button, index) => (
            <StackedButton
              key={index}
              button={{ ...outlined(button), isFullWidthBtn: true, onPress: () => press(button) }}
            />
          ))}
        </View>
      </View>
    </ModalLayer>
  );
}

const outlined = (button: DialogButton) => (button.type === 'B' ? { ...button, hasBorder: true } : button);

const TITLE_LINE = 28;

function Header({ title, onPressClose }: Pick<Props, 'title'> & { onPressClose?: () => void }) {
  const [isHigh, setHigh] = useState(false);
  return (
    <View style={[styles.header, isHigh && styles.highHeader]}>
      <View
        style={styles.title}
        onLayout={({ nativeEvent }) => nativeEvent.layout.height > TITLE_LINE && setHigh(true)}
      >
        <TitleL accessibilityRole="header">{title}</TitleL>
      </View>
      {onPressClose && (
        <ButtonB
          size="medium"
          icon={{ src: icon('xMark') }}
          accessibilityLabel={t('name_close')}
          onPress={onPressClose}
        />
      )}
    </View>
  );
}

function Bullets({ texts, isBoxed }: { texts: string[]; isBoxed?: boolean }) {
  return (
    <View style={[styles.bullets, isBoxed && styles.box]}>
      {texts.map((text, index) => (
        <View key={index} style={styles.bullet}>
          <View style={styles.dot}>
            <Icon name="dot" size={18} />
          </View>
          <BodyL fillWidth>{text}</BodyL>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    marginHorizontal: 20,
    marginVertical: 24,
    borderRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, paddingRight: 12, paddingVertical: 12 },
  highHeader: { paddingVertical: 16 },
  title: { flex: 1 },
  body: { flexGrow: 0 },
  slot: { marginHorizontal: 16, marginBottom: 16 },
  below: { marginTop: 16 },
  bullets: { marginTop: 16, marginHorizontal: 16, gap: 16 },
  box: { padding: 16, borderRadius: 12, backgroundColor: NeutralColor['neutral-95'] },
  bullet: { flexDirection: 'row' },
  dot: { height: 24, justifyContent: 'center' },
  buttons: { padding: 16, gap: 12 },
});
