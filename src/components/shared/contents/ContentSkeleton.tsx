import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { t } from '../../../i18n';
import { useGoBack } from '../../../services/navigation/useLeave';
import { NeutralColor } from '../../core/colors';
import { icon } from '../../core/Icon';
import { Page } from '../../core/Page';
import { Skeleton } from '../../core/Skeleton';
import { BarAction } from '../../QuorvelDesign/BarAction';

interface Props {
  /** Administrators have a strip of their own below the bar. */
  isAdmin: boolean;
}

const GREY = NeutralColor['neutral-80'];
const shimmer = [GREY, '#f7f7fb'] as const;

const Block = (style: ViewStyle) => <Skeleton style={style} backgroundColor={GREY} skeletonColors={shimmer} />;

function Frame({ isAdmin, children }: Props & { children: ReactNode }) {
  const goBack = useGoBack();
  return (
    <Page>
      <View style={styles.bar}>
        <BarAction src={icon('arrowLeft')} onPress={goBack} accessibilityLabel={t('name_back')} />
        <Block flex={1} height={24} borderRadius={16} />
      </View>
      <View accessible accessibilityRole="progressbar" accessibilityLabel={t('name_loading')}>
        {isAdmin && (
          <View style={styles.strip}>
            <Block height={24} borderRadius={16} />
          </View>
        )}
        {children}
      </View>
    </Page>
  );
}

const Lines = () => (
  <View style={styles.lines}>
    <Block height={16} borderRadius={16} />
    <Block height={16} borderRadius={16} />
    <Block height={16} borderRadius={16} width="66.7%" />
  </View>
);

const Quiz = ({ isAdmin }: Props) => (
  <Frame isAdmin={isAdmin}>
    <Block height={202} />
    <Lines />
  </Frame>
);

const Note = ({ isAdmin }: Props) => (
  <Frame isAdmin={isAdmin}>
    <Lines />
    <View style={styles.pictures}>
      <Block flex={1} aspectRatio={1} borderRadius={8} />
      <Block flex={1} aspectRatio={1} borderRadius={8} />
    </View>
  </Frame>
);

/** Whole screens, in place of a content that is still loading. */
export const ContentSkeleton = { Quiz, Note };

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 56, paddingLeft: 8, paddingRight: 16 },
  strip: {
    height: 48,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: GREY,
  },
  lines: { height: 64, gap: 8, marginTop: 16, marginHorizontal: 16 },
  pictures: { flexDirection: 'row', gap: 4, padding: 16 },
});
