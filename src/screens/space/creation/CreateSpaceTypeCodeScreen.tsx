import { useState } from 'react';

import { ApiModule } from '../../../api';
import { beginNavigation } from '../../../services/navigation/beginNavigation';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import type { RouteProps } from '../../../services/navigation/routes';
import { orTell, tell } from '../../../services/overlays/tell';
import { Status } from '../../../wire/spaces';
import { CodeHint, CodePage } from './CodePage';
import { codeIn } from './joining/codeIn';

async function openGate(entryCode: string) {
  const isStillWanted = beginNavigation();
  const { course, permission } = (await ApiModule.Course.GET_course_entry_code(entryCode)).data;
  if (!isStillWanted()) return;
  if (course.myMemberInfo?.status === Status.Banned) tell('toast_message_error_block_member', 'error');
  else navigate('CreateSpaceGateScreen', { permission, spaceData: course, entryCode });
}

/** The first step into a space: the code that its administrators have handed on. */
const EntryCodePage = ({ isFirst, code }: { isFirst?: boolean; code?: string }) => (
  <CodePage
    title="navigationBar_title_join_space"
    isFirst={isFirst}
    label="title_text_invitation_code"
    button="Word_Next"
    defaultCode={code}
    onSubmit={(text) =>
      orTell(openGate(codeIn(text)), { refused: 'D010_010_A020_toast_invalid_enter_code' }, 'warning')
    }
  >
    <CodeHint text="body_text_please_enter_code" />
  </CodePage>
);

export const CreateSpaceTypeCodeFullScreenModal = () => <EntryCodePage isFirst />;

export function CreateSpaceTypeCodeScreen({ route: { params } }: RouteProps<'CreateSpaceTypeCodeScreen'>) {
  // Each link that arrives fills the field anew, also with the code that it had before.
  const [link, setLink] = useState({ params, count: 0 });
  if (link.params !== params) setLink({ params, count: link.count + 1 });
  return <EntryCodePage key={link.count} code={params?.defaultEntryCode} />;
}
