import { StyleSheet, View } from 'react-native';

import { Bar, ButtonA, ButtonB, Divider, icon, TitleL } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';

interface Props {
  /** Nothing while tags are only chosen. */
  doing?: keyof typeof titles;
  isAdmin: boolean;
  isBusy: boolean;
  /** There is something to be done with. */
  isReady: boolean;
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
export function TagBar({ doing, isAdmin, isBusy, isReady, onAdd, onReorder, onCancel, onDone }: Props) {
  if (!doing)
    return (
      <Bar
        size="large"
        hasDivider
        title={t('titleBar_title_tag')}
        beforeCross={[
          isAdmin && { src: icon('squircleInPlus'), accessibilityLabel: t('text_input_text_tag_add'), onPress: onAdd },
          isAdmin && {
            src: icon('threeBarWithArrow'),
            accessibilityLabel: t('header_text_tag_reorder'),
            onPress: onReorder,
          },
        ]}
      />
    );
  return (
    <>
      <View style={styles.bar}>
        <ButtonB size="medium" icon={{ src: icon('xMark') }} accessibilityLabel={t('Word_Cancel')} onPress={onCancel} />
        <View style={styles.title}>
          <TitleL accessibilityRole="header" numberOfLines={1}>
            {t(titles[doing])}
          </TitleL>
        </View>
        <ButtonA
          size="medium"
          text={t('buttom_text_done')}
          isProgress={isBusy}
          state={isReady ? 'enabled' : 'disabled'}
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
