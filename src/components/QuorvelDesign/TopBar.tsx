import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { useGoBack } from '../../services/navigation/useLeave';
import { CImage, type PictureSource } from '../core/CImage';
import { NeutralColor } from '../core/colors';
import { icon } from '../core/Icon';
import type { TextSegment } from '../core/text';
import { NewTouchableScale } from '../core/touchables';
import { NewBadge } from './Badge';
import { ButtonB } from './buttons';
import { Divider } from './Divider';
import { TitleL } from './typography';

interface Props {
  /** The name of the space or the organisation. */
  title?: string | TextSegment;
  /** Its logo; a grey square without one. */
  icon?: PictureSource | null;
  /** Opens the switcher. */
  onPress?: () => void;
  disabled?: boolean;
  hasNewBadge?: boolean;
  hasNavigationBackBtn?: boolean;
  /** What the back button does in place of going back. */
  navigationEvent?: () => void;
}

/** The head of the tabs of a space and of the list of spaces. */
export function TopBar({ title, icon: logo, onPress, disabled = false, hasNewBadge, ...back }: Props) {
  const goBack = useGoBack();
  return (
    <View style={styles.ground}>
      <View style={styles.row}>
        {back.hasNavigationBackBtn && (
          <ButtonB
            size="medium"
            icon={{ src: icon('arrowLeft') }}
            onPress={back.navigationEvent ?? goBack}
            accessibilityLabel={t('name_back')}
          />
        )}
        <NewTouchableScale disable={disabled} onPress={onPress} containerStyle={styles.area}>
          <View>
            <View style={styles.logo}>{logo ? <CImage src={logo} size="large" /> : null}</View>
            {hasNewBadge && (
              <View style={styles.badge}>
                <NewBadge />
              </View>
            )}
          </View>
          <View style={styles.title}>
            <TitleL numberOfLines={1}>{title}</TitleL>
          </View>
          {!disabled && <CImage src={icon('arrowDown', { solid: true })} padding={{ right: 8 }} />}
        </NewTouchableScale>
      </View>
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: NeutralColor['neutral-100'] },
  row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingHorizontal: 8 },
  area: { flex: 1, height: 48, flexDirection: 'row', alignItems: 'center', paddingLeft: 8 },
  logo: { width: 32, height: 32, borderRadius: 13, overflow: 'hidden', backgroundColor: NeutralColor['neutral-90'] },
  badge: { position: 'absolute', left: 20, top: -6 },
  title: { flex: 1, marginLeft: 12 },
});
