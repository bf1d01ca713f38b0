import { isValidElement, type ReactElement } from 'react';

import { StateAtoms, store } from '../../state';
import { keyedAtom } from '../../state/keyedAtom';
import { SECOND_TAP } from './secondTap';
import type {
  ActionSheetOptions,
  BasicAlertOptions,
  BasicAlertWithChildrenOptions,
  ImageSlideOptions,
  NamedView,
  RootView,
  ToastOptions,
} from './types';

/** The overlays above the whole navigation tree, oldest first. One that closes itself leaves the list. */
export const rootViews = keyedAtom<RootView[]>('rootViews', []);

let lastId = 0;
let lastTime = 0;

type View = RootView['view'];

const isSame = (one: View, other: View) => {
  if (isValidElement(one) || isValidElement(other))
    return isValidElement(one) && isValidElement(other) && one.type === other.type;
  if (one.name === 'question' && other.name === 'question') return one.props.title === other.props.title;
  return one.name === other.name && one.name !== 'toast';
};

export const isToast = (view: View) => !isValidElement(view) && view.name === 'toast';

/** Answers a question that can't be shown with no, since its caller waits for an answer. */
function drop(view: View) {
  if (!isValidElement(view) && view.name === 'question') view.props.answer(false);
}

/** A double tap shows an overlay only once. */
function add(view: View) {
  const last = store.get(rootViews).at(-1)?.view;
  if (last && Date.now() - lastTime < SECOND_TAP && isSame(view, last)) return drop(view);
  lastTime = Date.now();
  store.set(rootViews, (views) => [...views, { id: ++lastId, view, isPersistent: false }]);
}

/** Puts views above every screen. It knows no drawing: the overlay host turns its list into components. */
export const RootViewManager = {
  /** Shows an overlay, but none while the service is shut down. */
  showRootView(view: ReactElement | NamedView) {
    if (store.get(StateAtoms.AppStateAtom.state)?.shutDown?.isShutdownApp) drop(view);
    else add(view);
  },

  /** Shows an overlay that stays until every overlay is cleared. Shown again, it replaces itself. */
  showRootPersistentView(view: ReactElement | NamedView) {
    const stands = (one: RootView) => one.isPersistent && isSame(one.view, view);
    store.set(rootViews, (views) =>
      views.some(stands)
        ? views.map((one) => (stands(one) ? { ...one, view } : one))
        : [...views, { id: ++lastId, view, isPersistent: true }],
    );
  },

  clearRootView() {
    if (store.get(rootViews).length > 0) store.set(rootViews, []);
  },

  /** Closes dialogs and pictures, which would lie above the screen that opens next; toasts and persistent overlays stay. */
  makeWay: () =>
    store.set(rootViews, (views) => views.filter(({ view, isPersistent }) => isPersistent || isToast(view))),

  hideRootView(id: number) {
    store.set(rootViews, (views) => views.filter((view) => view.id !== id));
  },

  /** Takes an overlay away, such as a notice that is no longer true. */
  hideNotice: (name: NamedView['name']) =>
    store.set(rootViews, (views) => views.filter(({ view }) => isValidElement(view) || view.name !== name)),

  /** It stands above an open keyboard: what it tells of may be long past, and somebody types the next thing. */
  showToastAlert(options: ToastOptions) {
    // The one before would look out from behind it.
    RootViewManager.hideNotice('toast');
    RootViewManager.showRootView({ name: 'toast', props: options });
  },

  showBasicAlert(options: BasicAlertOptions) {
    RootViewManager.showRootView({ name: 'basicAlert', props: options });
  },

  showBasicAlertWithChildren(options: BasicAlertWithChildrenOptions) {
    RootViewManager.showRootView({ name: 'basicAlertWithChildren', props: options });
  },

  showActionSheet(options: ActionSheetOptions) {
    RootViewManager.showRootView({ name: 'actionSheet', props: options });
  },

  showImageSlideView(options: ImageSlideOptions) {
    RootViewManager.showRootView({ name: 'imageSlide', props: options });
  },

  /** Late enough for the start-up to have reached its first screen. */
  showWelcomeBackDialog(title: string, content: string) {
    setTimeout(() => RootViewManager.showRootView({ name: 'welcomeBack', props: { title, content } }), 3000);
  },

  showPreZoomStartDialog(startUrl: string, notifyNow: () => void) {
    setTimeout(() => RootViewManager.showRootView({ name: 'preZoomStart', props: { startUrl, notifyNow } }), 100);
  },

  showMandatoryUpdateDialog: () => {
    setTimeout(() => RootViewManager.showRootPersistentView({ name: 'update', props: { isMandatory: true } }), 100);
  },

  showOptionalUpdateDialog: () => {
    setTimeout(() => RootViewManager.showRootView({ name: 'update', props: { isMandatory: false } }), 100);
  },
};
