import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { useGoBack } from '../../services/navigation/useLeave';
import type { IconSpec } from '../core/CImage';
import { icon } from '../core/Icon';
import type { TextSegment } from '../core/text';
import { BarActions } from './BarAction';
import { Divider } from './Divider';
import { TitleL, TitleS } from './typography';

interface Props {
  title?: string | TextSegment;
  size?: 'small' | 'large';
  /** Icons at the right; without a list there is a cross that goes back. */
  actionGroup?: readonly IconSpec[];
  /** Icons before that cross; what this person may not do is false. */
  beforeCross?: readonly (IconSpec | false)[];
  hasDivider?: boolean;
}

/** The title bar of full-screen modals and of some tabs. */
export function Bar({ title, size, actionGroup, beforeCross = [], hasDivider }: Props) {
  const cross = { src: icon('xMark'), accessibilityLabel: t('name_close'), onPress: useGoBack() };
  const isSmall = size === 'small';
  const Title = isSmall ? TitleS : TitleL;
  return (
    <>
      <View style={[styles.row, { height: isSmall ? 48 : 56 }]}>
        <View style={styles.title}>
          <Title accessibilityRole="header" numberOfLines={1}>
            {title}
          </Title>
        </View>
        <BarActions actions={actionGroup ?? [...beforeCross.filter((action) => action !== false), cross]} />
      </View>
      {hasDivider && <Divider />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  title: { flex: 1, marginRight: 8 },
});
