// Check boxes, radio buttons and bullets.
import { box, circle, ink, line, mid, pale, picture, red, white } from './svg.mjs';

const tick = (colour) => line('M7.500 12.300l3.200 3.200 5.900-6.600', colour);
const checkBox = (fill, edge, mark) =>
  picture(24, 24, box(3, 3, 18, 18, 5, fill, { stroke: edge, 'stroke-width': 2 }) + (mark ? tick(mark) : ''));
const radio = (edge, dot) =>
  picture(24, 24, circle(12, 12, 9, white, { stroke: edge, 'stroke-width': 2 }) + (dot ? circle(12, 12, 5, dot) : ''));

export const controls = {
  IC_SELECTORS_CHECKER_ACTIVE: checkBox(ink, ink, white),
  IC_SELECTORS_CHECKER_INACTIVE: checkBox(white, pale),
  IC_SELECTORS_CHECKER_SEL_INACTIVE: checkBox(pale, pale, white),
  IC_SELECTORS_CHECKER_NOR_INACTIVE: checkBox('#f2f3f7', '#d7dbe7'),
  IC_SELECTORS_RADIOBUTTON_ACTIVE: radio(ink, ink),
  IC_SELECTORS_RADIOBUTTON_INACTIVE: radio(pale),
  ic_form_checkBox_on: checkBox(red, red, white),
  ic_form_checkBox_off: checkBox(white, pale),
  ic_form_radioBtn_on: radio(red, red),
  ic_form_radioBtn_off: radio(pale),
  IC_BULLET_FILLED_SMALL: picture(18, 18, circle(9, 9, 2.5, mid)),
  IC_BULLET_LINE_SMALL: picture(18, 18, circle(9, 9, 2.5, undefined, { stroke: mid, 'stroke-width': 1.4 })),
};
