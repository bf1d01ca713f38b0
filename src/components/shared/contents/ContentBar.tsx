import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { useGoBack } from '../../../services/navigation/useLeave';
import type { useNeighbours } from '../../../services/spaces/useNeighbours';
import { Icon, icon, NeutralColor, NewTouchableScale } from '../../QuorvelDesign';
import { BarAction } from '../../QuorvelDesign/BarAction';

interface Props extends Pick<ReturnType<typeof useNeighbours>, 'neighbours' | 'go'> {
  /** What the arrow does in place of going back. */
  onBack?: () => void;
  /** More actions, before the steps to the neighbours. */
  children?: ReactNode;
}

/** The head of a content: back, and on to the contents before and after it. */
export function ContentBar({ neighbours, go, onBack, children }: Props) {
  const goBack = useGoBack();
  return (
    <View style={styles.row}>
      <BarAction src={icon('arrowLeft')} onPress={onBack ?? goBack} accessibilityLabel={t('name_back')} />
      <View style={styles.actions}>
        {children}
        <Step to="prev" isThere={Boolean(neighbours?.prevCursor)} go={go} />
        <Step to="next" isThere={Boolean(neighbours?.nextCursor)} go={go} />
      </View>
    </View>
  );
}

const Step = ({ to, isThere, go }: { to: 'prev' | 'next'; isThere: boolean; go: Props['go'] }) => (
  <NewTouchableScale
    disable={!isThere}
    hitSlop={4}
    accessibilityLabel={t(to === 'prev' ? 'name_previous_content' : 'name_next_content')}
    onPress={() => go(to)}
    containerStyle={[styles.step, isThere && styles.there]}
  >
    <Icon name={to === 'prev' ? 'arrowLeft' : 'arrowRight'} size={18} color={isThere ? 'neutral-10' : 'neutral-40'} />
  </NewTouchableScale>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingHorizontal: 8,
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 8 },
  step: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 2,
    borderColor: NeutralColor['neutral-40'],
  },
  there: { borderColor: NeutralColor['neutral-10'] },
});
