import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../../api';
import { inBackground } from '../../../api/failures';
import { Menu } from '../../../components/QuorvelDesign';
import { FlowBar } from '../../../components/shared/pages/FlowBar';
import { FormButton } from '../../../components/shared/pages/FormButton';
import { FormPage } from '../../../components/shared/pages/FormPage';
import { RouteManager } from '../../../services/arrivals/RouteManager';
import { sendFirst } from '../../../services/loading/sendOnce';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { beginNavigation } from '../../../services/navigation/beginNavigation';
import type { RouteProps } from '../../../services/navigation/routes';
import { orTell } from '../../../services/overlays/tell';
import { loadSpaceRecord } from '../../../services/spaces/useSpaceRecord';
import { getNameFromTranslation } from '../../../services/text/names';
import { StateAtoms, store } from '../../../state';
import type { SpaceDetailDto } from '../../../wire/records/spaces';
import { Status } from '../../../wire/spaces';
import { openNewSpace } from './openNewSpace';

/** The last step into a space: what somebody is called there. */
export function CreateSpaceSelectRoleScreen({ route }: RouteProps<'CreateSpaceSelectRoleScreen'>) {
  const { spaceData, permission, entryCode } = route.params;
  const [roleId, setRoleId] = useState<number>();
  const { run, isBusy } = useOneAtATime();

  const findJoined = async () => {
    const { course } = (await ApiModule.Course.GET_course_entry_code(entryCode)).data;
    if (course.myMemberInfo?.status !== Status.Participating) return null;
    // Whoever joins as an administrator may have been a participant before.
    const space = await loadSpaceRecord(course.id);
    return space.myMemberInfo.role.permission === permission ? space : null;
  };
  const enter = async (chosen: number) => {
    const isStillWanted = beginNavigation();
    const join = async () => (await ApiModule.Course.POST_course_member({ entryCode, roleId: chosen })).data;
    const { result: space } = await sendFirst<SpaceDetailDto>(['membership', entryCode], join, findJoined);
    // Whoever has gone on meanwhile finds it among the others.
    if (!isStillWanted()) return inBackground(RouteManager.refreshHome(space.institute.id));
    store.set(StateAtoms.SpacesAtom.selectedSpaceInfo, space);
    return openNewSpace({ spaceId: space.id, instituteId: space.institute.id });
  };
  return (
    <FormPage
      bar={<FlowBar title="navigationBar_title_select_role" />}
      footer={
        <FormButton
          text="button_text_join_space"
          isReady={roleId !== undefined}
          isBusy={isBusy}
          onPress={() => roleId !== undefined && void run(() => orTell(enter(roleId)))}
        />
      }
    >
      <View style={styles.roles}>
        {spaceData.roles
          .filter((role) => role.permission === permission)
          .map(({ id, translations }) => (
            <Menu
              key={id}
              size="small"
              state="enabled"
              title={{ value: getNameFromTranslation(translations) }}
              choice={{ kind: 'radio', isOn: id === roleId }}
              disable={isBusy}
              onPress={() => setRoleId(id === roleId ? undefined : id)}
            />
          ))}
      </View>
    </FormPage>
  );
}

const styles = StyleSheet.create({ roles: { gap: 4 } });
