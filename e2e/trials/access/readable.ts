import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';

import { en } from '../../../src/i18n/en';
import { arrive, expect, type Person, test, type World } from '../../fixtures';

/** A text is a tap on what has this name. */
export type Step = string | ((page: Page, world: World) => Promise<unknown>);

export const open: Step = (page) => page.goto('/');
/** Waits for the screen with this title. */
export const at =
  (title: string): Step =>
  (page) =>
    expect(page.getByRole('heading', { name: title, exact: true }).last()).toBeVisible();
export const fill =
  (texts: Record<string, string | ((world: World) => string)>): Step =>
  async (page, world) => {
    for (const [label, text] of Object.entries(texts))
      await page
        .getByLabel(label, { exact: true })
        .last()
        .fill(typeof text === 'string' ? text : text(world));
  };
export const stored =
  (key: string, value: string): Step =>
  (page) =>
    page.addInitScript(([name, text]) => localStorage.setItem(name, text), [key, value] as const);
export const link =
  (path: string): Step =>
  (page) =>
    arrive(page, 'link', `https://quorvel.example${path}`);

const tap = (page: Page, name: string) =>
  page
    .getByRole('button', { name, exact: true })
    .or(page.getByRole('tab', { name, exact: true }))
    .or(page.getByRole('checkbox', { name, exact: true }))
    .last()
    .click();

/** The colours are given; the others are rules for pages of texts, or take a picture's name for a text. */
const left = [
  'color-contrast',
  'label-content-name-mismatch',
  'landmark-one-main',
  'link-in-text-block',
  'meta-viewport',
  'page-has-heading-one',
  'region',
];

/** Words of the app on the buttons of several rows: whoever only hears them knows of none to which row it belongs. */
const alike = (page: Page) =>
  page.getByRole('button').evaluateAll(
    (buttons, words) => {
      const nameOf = (button: Element) => button.getAttribute('aria-label') ?? button.textContent;
      /** What holds a button and not the other one: in a list, its row. */
      const rowOf = (button: Element, other: Element): Element =>
        button.parentElement && !button.parentElement.contains(other) ? rowOf(button.parentElement, other) : button;
      const shown = buttons.filter((button) => button.checkVisibility() && words.includes(nameOf(button)));
      return shown.flatMap((one, place) => {
        const other = shown.slice(place + 1).find((button) => nameOf(button) === nameOf(one));
        return other && rowOf(one, other).className === rowOf(other, one).className ? nameOf(one) : [];
      });
    },
    en.flatMap((area) => Object.values<string>(area())),
  );

/** What a screen reader would stumble over. */
export async function faults(page: Page, within = 'body') {
  const { violations } = await new AxeBuilder({ page }).include(within).disableRules(left).analyze();
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html.slice(0, 200)}`));
}

export async function walk(page: Page, world: World, way: Step[]) {
  for (const step of way) await (typeof step === 'string' ? tap(page, step) : step(page, world));
}

/** Who is signed in, the way to the screen, and what then shows. */
type Screen = [screen: string, person: Person | null, way: Step[], shows: string | RegExp];

export function readable(screens: Screen[]) {
  for (const [screen, person, way, shows] of screens)
    test(`a screen reader can use: ${screen}`, async ({ page, world, signIn }) => {
      if (person) await signIn(person);
      await walk(page, world, way);
      await expect(page.getByText(shows).or(page.getByLabel(shows)).filter({ visible: true }).last()).toBeVisible();
      expect(await faults(page)).toEqual([]);
      expect(await alike(page), 'buttons of one name').toEqual([]);
    });
}
