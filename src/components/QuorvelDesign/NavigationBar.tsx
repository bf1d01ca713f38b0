import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { useGoBack } from '../../services/navigation/useLeave';
import { CImage, type IconSpec } from '../core/CImage';
import { NeutralColor } from '../core/colors';
import { icon } from '../core/Icon';
import { NewTouchableScale } from '../core/touchables';
import { BarAction } from './BarAction';
import { Divider } from './Divider';
import { TitleL } from './typography';

interface Props {
  title?: string;
  /** What the arrow does in place of going back. */
  onBackButtonPress?: () => void;
  hasCloseBtn?: boolean;
  /** What the cross does in place of going back. */
  closeAction?: () => void;
  /** A button in place of the cross. */
  rightBtnIcon?: IconSpec['src'];
  rightBtnOnPress?: () => void;
  rightBtnLabel?: string;
  hasDivider?: boolean;
}

/** The head of a pushed screen. */
export function NavigationBar({ title, ...props }: Props) {
  const goBack = useGoBack();
  const { onBackButtonPress = goBack, closeAction = goBack } = props;
  return (
    <View style={styles.ground}>
      <View style={styles.row}>
        <NewTouchableScale onPress={onBackButtonPress} hitSlop={8} accessibilityLabel={t('name_back')}>
          <CImage src={icon('arrowLeft')} padding={8} />
        </NewTouchableScale>
        <View style={styles.title}>
          <TitleL accessibilityRole="header">{title}</TitleL>
        </View>
        {props.rightBtnIcon !== undefined ? (
          <BarAction
            src={props.rightBtnIcon}
            onPress={props.rightBtnOnPress}
            accessibilityLabel={props.rightBtnLabel}
          />
        ) : (
          props.hasCloseBtn && (
            <BarAction src={icon('xMark')} onPress={closeAction} accessibilityLabel={t('name_close')} />
          )
        )}
      </View>
      {props.hasDivider && <Divider />}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: NeutralColor['neutral-100'] },
  row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: 16 },
  title: { flex: 1, marginLeft: 8 },
});
