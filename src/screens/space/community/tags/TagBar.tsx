import type { ComponentProps } from 'react';

import { Bar, icon } from '../../../../components/QuorvelDesign';
import { EditorBar } from '../../../../components/shared/pages/EditorBar';
import { t } from '../../../../i18n';

interface Props extends Omit<ComponentProps<typeof EditorBar>, 'title' | 'isHigh'> {
  /** Nothing while tags are only chosen. */
  doing?: keyof typeof titles;
  isAdmin: boolean;
  onAdd: () => void;
  onReorder: () => void;
}

const titles = {
  adding: 'titleBar_title_tag',
  renaming: 'editorBar_title_tag_edit',
  reordering: 'header_text_tag_reorder',
} as const;

/** The head of the tags: what can be done with them, or what is being done. */
export function TagBar({ doing, isAdmin, onAdd, onReorder, ...ways }: Props) {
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
  return <EditorBar isHigh title={titles[doing]} {...ways} />;
}
