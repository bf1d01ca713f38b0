import { useEffect, useEffectEvent } from 'react';

import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import { links } from '../../../../platform/links';
import { settings } from '../../../../platform/settings';
import { MEETING_CONSENT } from '../../../../services/arrivals/readLink';
import { useSource } from '../../../../services/loading/useSource';
import { orTell, tell } from '../../../../services/overlays/tell';
import { StateAtoms, store } from '../../../../state';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';

/** The meeting service asks for consent in the browser, and the service then sends the person back with a link. */
function connect(spaceId: number) {
  const userId = store.get(StateAtoms.UserAtom.state)?.id;
  const back = `${settings.FIREBASE_URL_V3}/zoom/v2/oauth?state=${userId},${spaceId}`;
  return links.open(`${settings.ZOOM_OAUTH_URL}&redirect_uri=${encodeURIComponent(back)}`);
}

/** The accounts at the meeting service that host the meetings of a space. */
export function useHostAccounts({ id }: SpaceSummaryDto) {
  const accounts = useSource({
    of: [id],
    load: async () => (await ApiModule.Course.GET_course_integrations(id)).data,
  });

  const takeOutcome = useEffectEvent((link: string) => {
    const outcome = link.split(MEETING_CONSENT)[1];
    if (outcome?.startsWith('true')) void accounts.reload();
    else if (outcome?.includes('403')) tell('classMain_toast_takenHost');
  });
  useEffect(() => links.onLink((link) => takeOutcome(link)), []);

  return {
    accounts,
    connect: () => orTell(connect(id)),
    disconnect: () =>
      orTell(
        accounts.change({
          about: 'my account',
          to: null,
          show: (all) => ({ ...all, myData: null }),
          send: () => orDone(ApiModule.Course.DELETE_integrations(id)),
        }),
      ),
  };
}
