import { links } from '../../platform/links';
import { push } from '../../platform/push';
import { script } from '../../platform/script';
import { StateAtoms, store } from '../../state';
import { holdRestart } from '../unfinished';
import { keep, kept, type Arrival } from './kept';
import { isPartnerLink } from './partnerLink';
import { readLink } from './readLink';
import { readPush } from './readPush';
import { RouteManager } from './RouteManager';
import { isUsed, signInPartner } from './signInPartner';

const { NotificationAtom } = StateAtoms;

function announce({ link = null, notification = null }: Arrival) {
  store.set(NotificationAtom.deepLinkPath, link);
  store.set(NotificationAtom.state, notification);
}

/** Counts arrivals, so that one that comes while an earlier one is followed is not forgotten with it. */
let count = 0;

const leadsSomewhere = ({ link, notification }: Arrival) =>
  Boolean(notification ? readPush(notification) : link && readLink(link));

async function take(arrival: Arrival) {
  // It holds a token, so it is kept nowhere.
  if (arrival.link && isPartnerLink(arrival.link)) return signInPartner(arrival.link).finally(holdRestart());
  // Whoever signs up may come back by a link in a mail, and still wants to get to where they were invited.
  if (!leadsSomewhere(arrival)) return;
  count += 1;
  await keep(arrival);
  announce(arrival);
}

/** Phones report the link that opened the app at later starts too, and a sign-in link works only once. */
async function launchLink() {
  const link = await links.launchLink();
  return link && isPartnerLink(link) && (await isUsed(link)) ? null : link;
}

async function takeLaunch() {
  const before = count;
  // After a restart nobody has come anew, though the phone still tells of the link that once opened the app.
  if (!(await script.hasRestarted())) {
    const notification = await push.launchNotification();
    await take(notification ? { notification } : { link: await launchLink() });
  }
  const earlier = await kept();
  if (count === before) announce(earlier);
}

let launch: Promise<void> | undefined;

/** Listens for links and notifications, and takes the one that has opened the app, which may do so again. */
export function listenForArrivals() {
  if (!launch) {
    links.onLink((link) => void take({ link }));
    push.onOpened((notification) => void take({ notification }));
  }
  launch = takeLaunch();
}

/** Opens the latest link or notification. */
export async function followLatest() {
  await launch;
  const followed = count;
  const [link, notification] = [store.get(NotificationAtom.deepLinkPath), store.get(NotificationAtom.state)];
  if (notification) await RouteManager.routeFromFcm(notification);
  else if (link) await RouteManager.routeFromQuorvelUrl(link);
  else return;
  if (followed === count) await keep({});
}
