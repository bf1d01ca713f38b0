// Shapes and colours that the drawings share.

/** The colours of the app's palette that pictures use. */
export const ink = '#0c0e12';
export const mid = '#6e7a9f';
export const pale = '#bcc4d8';
export const white = '#fff';
export const red = '#ff4438';
export const blue = '#0a84ff';
export const purple = '#bf5af2';
export const peach = '#f29888';
export const orange = '#ff9500';
export const yellow = '#fcd752';
export const green = '#34c759';
export const magenta = '#ff3d62';

/** The colour of each kind of content. */
export const kinds = { ZOOM: blue, LIVE_SESSION: blue, NOTE: '#ef97e6', URL: '#3cd5bc', VOD: '#654ce6', QUIZ: peach };

const written = (attributes) =>
  Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${value}"`)
    .join('');

export const tag = (name, attributes, ...children) =>
  children.length
    ? `<${name}${written(attributes)}>${children.join('')}</${name}>`
    : `<${name}${written(attributes)}/>`;

export const path = (d, fill, more) => tag('path', { d, fill, ...more });
export const line = (d, stroke, width = 2, more) =>
  tag('path', { d, stroke, 'stroke-width': width, 'stroke-linecap': 'round', 'stroke-linejoin': 'round', ...more });
export const circle = (cx, cy, r, fill, more) => tag('circle', { cx, cy, r, fill, ...more });
export const oval = (cx, cy, rx, ry, fill, more) => tag('ellipse', { cx, cy, rx, ry, fill, ...more });
export const box = (x, y, width, height, rx, fill, more) => tag('rect', { x, y, width, height, rx, fill, ...more });
export const group = (transform, ...children) => tag('g', { transform }, ...children);

const root = (width, height, viewBox, children) =>
  tag('svg', { xmlns: 'http://www.w3.org/2000/svg', width, height, viewBox, fill: 'none' }, children);

/** A picture that keeps its scale in whatever room it is given. */
export const unscaled = (width, height, children) => root(width, height, undefined, children);

/** A picture in points of its own size; what was drawn in another box, `view`, is brought to it. */
export const picture = (width, height, children, view) =>
  root(width, height, `0 0 ${width} ${height}`, view ? group(fitted(view, width, height), children) : children);

const short = (number) => Number(number.toFixed(4));

function fitted(view, width, height) {
  const [x, y, across, down] = view.split(' ').map(Number);
  const scale = Math.min(width / across, height / down);
  const left = short((width - across * scale) / 2 - x * scale);
  const top = short((height - down * scale) / 2 - y * scale);
  return `${left || top ? `translate(${left} ${top}) ` : ''}scale(${short(scale)})`;
}
