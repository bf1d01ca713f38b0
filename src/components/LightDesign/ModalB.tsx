import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { picture } from '../../pictures';
import { CImage, type IconSpec } from '../core/CImage';
import { TextColors } from '../core/colors';
import type { IconSize } from '../core/sizes';
import { useClosing } from '../core/useClosing';
import { ButtonA, ButtonB } from './buttons';
import { IconButton } from './IconButton';
import { CardTitle, ModalCard } from './ModalCard';
import { SubtitleText1 } from './typography';

interface Props {
  dataSource?: {
    icon?: { src?: IconSpec['src']; size?: IconSize };
    title?: string;
    /** Icons at the right of the title; a close icon follows them. */
    behaviorGroup?: Pick<IconSpec, 'src' | 'size' | 'onPress' | 'accessibilityLabel'>[];
    /** A list stands under bullets. */
    content?: string | string[];
    confirmText?: string;
    cancelText?: string;
  };
  /** Neither button closes the dialog. */
  delegate?: { onPressConfirm?: () => void; onPressCancel?: () => void; onPressClose?: () => void };
  /** Drawn when there is no content. */
  children?: ReactNode;
}

/** Callers open the next thing once this one has gone for sure. */
const AFTER_CLOSING = 600;

/** A dialog with icons beside its title. */
export function ModalB({ dataSource = {}, delegate = {}, children }: Props) {
  const { icon, title, behaviorGroup = [], content, confirmText, cancelText } = dataSource;
  const { onPressConfirm, onPressCancel, onPressClose } = delegate;
  const { isOpen, close } = useClosing(() => onPressClose && setTimeout(onPressClose, AFTER_CLOSING));
  const icons = behaviorGroup.length > 0 && [
    ...behaviorGroup,
    { src: picture('IC_NAVIGATION_CLOSE_NOR'), onPress: close, accessibilityLabel: t('name_close') },
  ];
  return (
    <ModalCard isOpen={isOpen} label={title} onDismiss={(by) => by === 'backdrop' && close()}>
      <View style={styles.header}>
        {icon?.src && <CImage src={icon.src} size={icon.size} />}
        <CardTitle>{title}</CardTitle>
        {icons && icons.map((one, index) => <IconButton key={index} hitSlop={8} {...one} />)}
      </View>
      {content === undefined ? children : <Content>{content}</Content>}
      {(onPressConfirm || onPressCancel) && (
        <View style={styles.buttons}>
          {confirmText && cancelText ? (
            <View style={styles.button}>
              <ButtonB size="medium" text={{ value: cancelText, bold: 'bold' }} onPress={onPressCancel} />
            </View>
          ) : null}
          <View style={styles.button}>
            <ButtonA size="medium" text={{ value: confirmText, bold: 'bold' }} onPress={onPressConfirm} />
          </View>
        </View>
      )}
    </ModalCard>
  );
}

function Content({ children }: { children: string | string[] }) {
  if (typeof children === 'string')
    return (
      <SubtitleText1 color="secondary" margin={{ top: 8, left: 16, right: 16 }}>
        {children}
      </SubtitleText1>
    );
  return (
    <View style={styles.list}>
      {children.map((text, index) => (
        <View key={index} style={styles.item}>
          <View style={styles.bullet} />
          <SubtitleText1 color="secondary" shrinkWidth>
            {text}
          </SubtitleText1>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingTop: 16, paddingBottom: 2 },
  list: { marginTop: 10, paddingHorizontal: 16, gap: 12 },
  item: { flexDirection: 'row', gap: 10 },
  bullet: { width: 4, height: 4, marginTop: 10, borderRadius: 2, backgroundColor: TextColors.light.secondary },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12, marginTop: 12 },
  button: { width: 104 },
});
