import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomSheetWrapperA, SubtitleText1, type BottomSheetHandle } from '../../../../components/LightDesign';
import { Divider } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { deviceInfo } from '../../../../services/deviceInfo';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { MembersProgress, useProgressView } from './MembersProgress';
import { OwnProgress } from './OwnProgress';

interface Props {
  content: ContentDetailDto;
  space: SpaceSummaryDto;
  isLecturer: boolean;
  ref: RefObject<BottomSheetHandle | null>;
}

const HEAD = 56;

/** How far people have got with a content: all members for those who lead, their own way for everybody else. */
export function ProgressDashboardBottomSheet({ content, space, isLecturer, ref }: Props) {
  const shown = useProgressView();
  const mayLead = space.isAdmin || isLecturer;
  return (
    <BottomSheetWrapperA ref={ref} label={t('Word_Dashboard')} headHeight={mayLead ? HEAD : undefined}>
      <View style={styles.title}>
        <SubtitleText1 bold="semi-bold" accessibilityRole="header">
          {t('Word_Dashboard')}
        </SubtitleText1>
      </View>
      <Divider margin={0} />
      {mayLead ? (
        <View style={styles.members}>
          <MembersProgress content={content} space={space} close={() => ref.current?.hide()} shown={shown} />
        </View>
      ) : (
        <OwnProgress content={content} />
      )}
    </BottomSheetWrapperA>
  );
}

const styles = StyleSheet.create({
  title: { height: HEAD, alignItems: 'center', justifyContent: 'center' },
  members: { height: deviceInfo.size.height - 104 - 32 - HEAD - deviceInfo.safeAreaBottomSpace, flexShrink: 1 },
});
