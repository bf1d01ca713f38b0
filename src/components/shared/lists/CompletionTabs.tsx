import { StyleSheet } from 'react-native';

import { t, type TextKey } from '../../../i18n';
import { Light, SubtitleText2, TextColors } from '../../LightDesign';
import { Tabs } from './Tabs';

/** Members by whether they have done what was given to them. */
export type Completion = 'all' | 'incomplete' | 'complete';

const titles = {
  all: 'Word_All',
  incomplete: 'Word_Incomplete',
  complete: 'Word_Completed',
} as const satisfies Record<Completion, TextKey>;

interface Props {
  shown: Completion;
  countOf: (members: Completion) => number;
  onShow: (members: Completion) => void;
  /** They stand among other buttons, in a box of their own. */
  isBoxed?: boolean;
}

/** Chooses which members are listed, and says how many they are. */
export const CompletionTabs = ({ shown, countOf, onShow, isBoxed = false }: Props) => (
  <Tabs tabs={['all', 'incomplete', 'complete']} shown={shown} onShow={onShow} look={isBoxed ? boxed : plain}>
    {(members, isShown) => (
      <SubtitleText2 bold="semi-bold" textAlign="center" color={isShown ? 'primary' : 'secondary'}>
        {`${t(titles[members])}${isBoxed ? '\n' : ' '}(${countOf(members)})`}
      </SubtitleText2>
    )}
  </Tabs>
);

const plain = StyleSheet.create({
  tabs: { flexDirection: 'row', height: 55, paddingHorizontal: 16 },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: Light[100],
  },
  shown: { borderBottomWidth: 2, borderBottomColor: TextColors.light.primary },
});

const boxed = StyleSheet.create({
  tabs: { flex: 1, flexDirection: 'row', padding: 4, borderRadius: 12, backgroundColor: Light[100] },
  tab: { flexGrow: 1, alignItems: 'center', paddingVertical: 2, paddingHorizontal: 2, borderRadius: 10 },
  shown: { backgroundColor: 'white' },
});
