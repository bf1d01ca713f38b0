import { StyleSheet, View } from 'react-native';

import { Bar, ButtonA, ButtonB, Divider, icon, TitleL } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { useGoBack } from '../../../../services/navigation/useLeave';
import type { CategoryResponseDto } from '../../../../wire/records/categories';

export type TagMode =
  | { is: 'choosing' }
  | { is: 'reordering' }
  | { is: 'adding'; name: string }
  | { is: 'renaming'; name: string; tag: CategoryResponseDto };

interface Props {
  mode: TagMode;
  isAdmin: boolean;
  isBusy: boolean;
  onAdd: () => void;
  onReorder: () => void;
  onCancel: () => void;
  onDone: () => void;
}

const titles = {
  adding: 'titleBar_title_tag',
  renaming: 'editorBar_title_tag_edit',
  reordering: 'header_text_tag_reorder',
} as const;

/** The head of the tags: what can be done with them, or what is being done. */
export function TagBar({ mode, isAdmin, isBusy, onAdd, onReorder, onCancel, onDone }: Props) {
  const goBack = useGoBack();
  if (mode.is === 'choosing') {
    const keeping = [
      { src: icon('squircleInPlus'), accessibilityLabel: t('text_input_text_tag_add'), onPress: onAdd },
      { src: icon('threeBarWithArrow'), accessibilityLabel: t('header_text_tag_reorder'), onPress: onReorder },
    ];
    const close = { src: icon('xMark'), accessibilityLabel: t('name_close'), onPress: goBack };
    return (
      <Bar
        size="large"
        hasDivider
        title={t('titleBar_title_tag')}
        actionGroup={isAdmin ? [...keeping, close] : [close]}
      />
    );
  }
  return (
    <>
      <View style={styles.bar}>
        <ButtonB size="medium" icon={{ src: icon('xMark') }} accessibilityLabel={t('Word_Cancel')} onPress={onCancel} />
        <View style={styles.title}>
          <TitleL accessibilityRole="header" numberOfLines={1}>
            {t(titles[mode.is])}
          </TitleL>
        </View>
        <ButtonA
          size="medium"
          text={t('buttom_text_done')}
          isProgress={isBusy}
          state={mode.is === 'adding' && !mode.name ? 'disabled' : 'enabled'}
          onPress={onDone}
        />
      </View>
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: 64, paddingHorizontal: 16 },
  title: { flex: 1, marginHorizontal: 8 },
});
