import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '../../../i18n';
import { keepFocus } from '../../../platform/textField';
import { useReady } from '../../core/useReady';
import { ButtonA, ButtonB, Divider, icon, TitleL } from '../../QuorvelDesign';

interface Props {
  title: TextKey;
  canFinish: boolean;
  isBusy?: boolean;
  /** With the title beside the cross, which has no border, and a shorter line below. */
  isHigh?: boolean;
  onCancel: () => void;
  onDone: () => void;
}

/** Ends what is being done to a list, with or without a result. */
export function EditorBar({ title, canFinish, isBusy, isHigh = false, onCancel, onDone }: Props) {
  const isReady = useReady();
  return (
    <>
      {/* The field that loses the focus would end it first. */}
      <View
        {...keepFocus}
        pointerEvents={isReady ? 'auto' : 'box-only'}
        style={[styles.row, { height: isHigh ? 64 : 56 }]}
      >
        <ButtonB
          size="medium"
          hasBorder={!isHigh}
          icon={{ src: icon('xMark') }}
          accessibilityLabel={t('Word_Cancel')}
          onPress={onCancel}
        />
        <View style={isHigh && styles.beside}>
          <TitleL accessibilityRole="header" numberOfLines={1}>
            {t(title)}
          </TitleL>
        </View>
        <ButtonA
          size="medium"
          text={t('Word_Done')}
          isProgress={isBusy}
          state={canFinish ? 'enabled' : 'disabled'}
          onPress={onDone}
        />
      </View>
      <Divider margin={isHigh ? undefined : 0} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 16 },
  beside: { flex: 1, marginHorizontal: 8 },
});
