import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { deviceInfo } from '../../../services/deviceInfo';
import { FetchImage, Icon, LabelM, NeutralColor, TitleL } from '../../QuorvelDesign';
import { logoOrDefault } from './logoOrDefault';
import { PartyHeadline } from './PartyHeadline';

interface Named {
  name: string;
  logoUrl?: string | null;
}

interface Props {
  headline: string;
  space: Named;
  institute: Named;
  memberCount: number;
}

const edge = deviceInfo.isShort ? 56 : 80;

/** What somebody sees of a space before they come in. */
export const SpaceWelcome = ({ headline, space, institute, memberCount }: Props) => (
  <>
    <View style={styles.headline}>
      <PartyHeadline>{headline}</PartyHeadline>
    </View>
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.space}>
      <FetchImage source={logoOrDefault(space.logoUrl)} style={styles.logo} />
      <TitleL textAlign="center">{space.name}</TitleL>
      <View style={styles.facts}>
        <Fact
          icon={<FetchImage source={logoOrDefault(institute.logoUrl)} style={styles.instituteLogo} />}
          title={t('word_organization')}
          text={institute.name}
        />
        <Fact icon={<Icon name="people" />} title={t('Word_Member')} text={String(memberCount)} />
      </View>
    </ScrollView>
  </>
);

const Fact = ({ icon, title, text }: { icon: ReactNode; title: string; text: string }) => (
  <View style={styles.fact}>
    {icon}
    <LabelM color="neutral-40">{title}</LabelM>
    <LabelM textAlign="center" numberOfLines={2}>
      {text}
    </LabelM>
  </View>
);

const styles = StyleSheet.create({
  /** Narrower than elsewhere: the long lines would run into the drawings beside them. */
  headline: { paddingHorizontal: 4, paddingTop: 16 },
  space: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: deviceInfo.isShort ? 8 : 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  logo: { width: edge, height: edge, borderRadius: edge * 0.3 },
  instituteLogo: { width: 24, height: 24, borderRadius: 9 },
  facts: { flexDirection: 'row', gap: 12 },
  fact: {
    width: 120,
    height: deviceInfo.isShort ? 96 : 120,
    padding: 8,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: NeutralColor['neutral-90'],
  },
});
