import { StyleSheet } from 'react-native';

import { Icon, LabelL, menuRow, NeutralColor, NewTouchableScale, showMenu } from '../../../components/QuorvelDesign';
import { logoOrDefault } from '../../../components/shared/spaces/logoOrDefault';
import { t } from '../../../i18n';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';

interface Props {
  spaces: readonly SpaceSummaryDto[];
  chosen: SpaceSummaryDto | undefined;
  /** Without an id all spaces are meant. */
  onChoose: (id?: number) => void;
}

function offerSpaces({ spaces, onChoose }: Omit<Props, 'chosen'>) {
  showMenu(
    [
      menuRow('label_text_all_space', 'rectangleTwo', () => onChoose()),
      ...spaces
        .filter(({ isActive }) => isActive)
        .map(({ id, name, logoUrl }) => ({
          icon: { src: logoOrDefault(logoUrl), shape: 'squircle' as const, size: 'medium' as const },
          title: { value: name },
          onPress: () => onChoose(id),
        })),
    ],
    'menu_header_title_select_space',
  );
}

/** Narrows the notifications to one space. */
export const SpaceFilter = ({ chosen, ...offer }: Props) => (
  <NewTouchableScale onPress={() => offerSpaces(offer)} containerStyle={styles.box}>
    <LabelL numberOfLines={1} shrinkWidth>
      {chosen?.name ?? t('label_text_all_space')}
    </LabelL>
    <Icon name="arrowDown" solid />
  </NewTouchableScale>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 44,
    marginHorizontal: 16,
    marginTop: 12,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: NeutralColor['neutral-70'],
  },
});
