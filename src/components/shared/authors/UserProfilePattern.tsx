import { StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import type { Bitmap } from '../../../pictures/types';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { RootViewManager } from '../../../services/overlays/RootViewManager';
import { StateAtoms, store } from '../../../state';
import { Permission } from '../../../wire/spaces';
import { ContainerColors, NeutralColor } from '../../core/colors';
import { icon } from '../../core/Icon';
import { ModalLayer } from '../../core/ModalLayer';
import { ProfileImage } from '../../core/ProfileImage';
import { useClosing } from '../../core/useClosing';
import { BadgeA, BodyText3, ButtonA, CaptionText1, SubtitleText1 } from '../../LightDesign';
import { BarActions } from '../../QuorvelDesign/BarAction';

export interface AuthorRecord {
  authorId?: number;
  name?: string;
  /** "deleted", a nickname's animal, or what `ProfileImage` takes for a person. */
  profilePath?: Bitmap | string | null;
  isAnonymous?: boolean;
  /** Written in the name of the organisation. */
  isInstituteAdmin?: boolean;
  permission?: Permission;
  roleName?: string;
  /** The address, or what became of the account. */
  email?: string;
  message?: string;
  isEditable?: boolean;
}

interface Props {
  dataSource: AuthorRecord;
  delegate?: { onPressEdit?: () => void };
}

const ZOOM = { in: 150, out: 150 };
const backdrop = { color: 'rgba(192,196,207,0.8)', in: 150, out: 0 };

/** Tells who has written something; from here a person can be reported. */
export function UserProfilePattern({ dataSource, delegate }: Props) {
  const { authorId, name, profilePath, isAnonymous, isInstituteAdmin, roleName } = dataSource;
  const { isOpen, close, finish } = useClosing();
  const report = () =>
    setTimeout(() => {
      // The comment that was read whole lies below the card, and would cover the form.
      RootViewManager.makeWay();
      navigate('MyContactQuorvelScreen', { authorId });
    }, 300);
  return (
    <ModalLayer isOpen={isOpen} motion="zoom" time={ZOOM} backdrop={backdrop} onDismiss={close} label={name}>
      <View style={styles.card}>
        <View style={styles.header}>
          <BarActions
            actions={[
              {
                src: icon('warningBall'),
                accessibilityLabel: t('Word_Report'),
                onPress: () => finish('report', report),
              },
              { src: icon('xMark'), accessibilityLabel: t('name_close'), onPress: close },
            ]}
          />
        </View>
        <ProfileImage
          profilePath={profilePath}
          isAnonymous={isAnonymous}
          radius={PICTURE / 2}
          style={isInstituteAdmin ? styles.squircle : undefined}
        />
        <SubtitleText1 bold="bold" color="primary" textAlign="center" margin={{ top: 12 }}>
          {name}
        </SubtitleText1>
        <CaptionText1 color="secondary" textAlign="center" margin={{ top: 2, bottom: 8 }}>
          {roleName || ' '}
        </CaptionText1>
        <RoleTag {...dataSource} />
        <Description {...dataSource} />
        {dataSource.isEditable && (
          <View style={styles.edit}>
            <ButtonA
              size="medium"
              text={{ value: t('Word_Edit'), bold: 'bold' }}
              onPress={() => delegate?.onPressEdit?.()}
            />
          </View>
        )}
      </View>
    </ModalLayer>
  );
}

function RoleTag({ permission, isInstituteAdmin }: AuthorRecord) {
  if (permission !== Permission.Admin) return <BadgeA type="ROLE_PARTICIPANT" text={t('Word_Participant')} />;
  return isInstituteAdmin ? (
    <BadgeA type="ROLE_INSTITUTE_ADMIN" text={t('Word_Institution_Admin')} />
  ) : (
    <BadgeA type="ROLE_ADMIN" text={t('Word_Admin')} />
  );
}

const isAccountGone = (email?: string) => email === 'INACTIVE_USER' || email === 'DELETED_USER';

/** A message is for all, the address only for those who administer the open space. */
function Description({ email, message, isAnonymous }: AuthorRecord) {
  const isAdmin = store.get(StateAtoms.SpacesAtom.selectedSpace)?.isAdmin;
  const address = isAdmin ? email : undefined;
  if (isAccountGone(email) || (!message && !address)) return null;
  return (
    <View style={styles.description}>
      <BodyText3 color="primary">{isAnonymous ? t('E030_4_21_5_dialog_text') : message}</BodyText3>
      {!isAnonymous && <BodyText3 color="secondary">{address}</BodyText3>}
    </View>
  );
}

const PICTURE = 60;

const styles = StyleSheet.create({
  card: {
    alignItems: 'center',
    maxHeight: 406,
    marginHorizontal: 24,
    paddingHorizontal: 16,
    paddingBottom: 24,
    borderRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  header: { alignSelf: 'flex-end', paddingTop: 8, marginRight: -8 },
  squircle: { borderRadius: 18 },
  description: {
    alignSelf: 'stretch',
    marginTop: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: ContainerColors.f2f3f7,
  },
  edit: { alignSelf: 'flex-end', width: 104, marginTop: 16 },
});
