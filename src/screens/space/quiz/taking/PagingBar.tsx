import { StyleSheet, View } from 'react-native';

import { Appear } from '../../../../components/core/Appear';
import { useReady } from '../../../../components/core/useReady';
import { ButtonA, ButtonColors, CImage, TouchableScale } from '../../../../components/LightDesign';
import { useTrailing } from '../../../../components/LightDesign/useTrailing';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { useFoot } from '../../../../services/overlays/foot';

const BURST = 250;

const arrows = {
  name_previous: { on: 'IC_NAVIGATION_PREVIOUS_ACTIVE', off: 'IC_NAVIGATION_PREVIOUS_INACTIVE' },
  name_next: { on: 'IC_NAVIGATION_NEXT_ACTIVE', off: 'IC_NAVIGATION_NEXT_INACTIVE' },
} as const;

interface Props {
  page: number;
  last: number;
  onPage: (page: number) => void;
  isSending: boolean;
  onSubmit: () => void;
}

/** Leads from page to page, and from the last one to the end. */
export function PagingBar({ page, last, onPage, isSending, onSubmit }: Props) {
  const isLast = page === last;
  const back = useTrailing(() => page > 0 && onPage(page - 1), BURST);
  const on = useTrailing(() => !isLast && onPage(page + 1), BURST);
  const submit = useTrailing(onSubmit, BURST);
  const isReady = useReady();
  return (
    <Appear
      isOpen
      motion="fade"
      time={{ in: 200, out: 0 }}
      pointerEvents={isReady ? 'auto' : 'none'}
      onLayout={useFoot()}
      style={styles.bar}
    >
      <Arrow name="name_previous" isThere={page > 0} onPress={back} />
      <Arrow name="name_next" isThere={!isLast} onPress={on} />
      <View style={styles.button}>
        <ButtonA
          size="large"
          state={isSending ? 'progress' : 'normal'}
          text={{ value: t(isLast ? 'Word_Submit' : 'Word_Next'), bold: 'bold' }}
          onPress={isLast ? submit : on}
        />
      </View>
    </Appear>
  );
}

interface ArrowProps {
  name: keyof typeof arrows;
  isThere: boolean;
  onPress: () => void;
}

const Arrow = ({ name, isThere, onPress }: ArrowProps) => (
  <TouchableScale
    disable={!isThere}
    accessibilityLabel={t(name)}
    onPress={onPress}
    containerStyle={[styles.arrow, { borderColor: ButtonColors.light[isThere ? 'secondary' : 'tertiary'] }]}
  >
    <CImage src={picture(arrows[name][isThere ? 'on' : 'off'])} />
  </TouchableScale>
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', gap: 6, paddingHorizontal: 24, paddingVertical: 12 },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  button: { flex: 1, marginLeft: 6 },
});
