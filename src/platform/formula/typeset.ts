import type { LiteElement, LiteNode } from 'mathjax-full/js/adaptors/lite/Element.js';
import { liteAdaptor } from 'mathjax-full/js/adaptors/liteAdaptor.js';
import { RegisterHTMLHandler } from 'mathjax-full/js/handlers/html.js';
import { TeX } from 'mathjax-full/js/input/tex.js';
import 'mathjax-full/js/input/tex/ams/AmsConfiguration.js';
import 'mathjax-full/js/input/tex/base/BaseConfiguration.js';
import 'mathjax-full/js/input/tex/boldsymbol/BoldsymbolConfiguration.js';
import 'mathjax-full/js/input/tex/cancel/CancelConfiguration.js';
import 'mathjax-full/js/input/tex/color/ColorConfiguration.js';
import 'mathjax-full/js/input/tex/noundefined/NoUndefinedConfiguration.js';
import { mathjax } from 'mathjax-full/js/mathjax.js';
import { SVG } from 'mathjax-full/js/output/svg.js';

import { remembering } from '../remembering';
import { isHarmless } from './isHarmless';
import { type Frame, placed, transformed, whole, windowed } from './outlines';

interface Shape {
  outline: string;
  /** Undefined for the colour of the text. */
  colour: string | undefined;
  /** The width of lines; undefined for what is filled. */
  line: number | undefined;
}

/** Letters that the typesetter has no outline for, such as Korean ones. */
interface Letters {
  text: string;
  x: number;
  y: number;
  size: number;
}

export interface Drawing {
  /** To be multiplied by the size of the text. */
  width: number;
  height: number;
  viewBox: string;
  /** What follows one another in one colour is one shape: most formulas are a single one, not one for every letter. */
  shapes: Shape[];
  letters: Letters[];
}

/** The typesetter's units in the size of the text. */
const EM = 1000;
/** Views cut off at whole pixels, so there is a little room around. */
const MARGIN = 60;
/** Beyond this a drawing could not be read, and a phone would run out of memory for it. */
const [WIDEST, HIGHEST] = [200 * EM, 100 * EM];

const adaptor = liteAdaptor();
RegisterHTMLHandler(adaptor);
const page = mathjax.document('', {
  InputJax: new TeX({
    packages: ['base', 'ams', 'boldsymbol', 'cancel', 'color', 'noundefined'],
    formatError: (_: unknown, error: Error) => {
      throw error;
    },
  }),
  OutputJax: new SVG({ fontCache: 'none' }),
});

class Pen {
  readonly shapes: Shape[] = [];
  readonly letters: Letters[] = [];

  draw(node: LiteNode, around: Frame, textColour?: string): void {
    if (!('children' in node)) return;
    const { kind, attributes } = node;
    const { fill, transform, viewBox } = attributes;
    const [x, y, width, height, line] = ['x', 'y', 'width', 'height', 'stroke-width'].map((name) =>
      Number(attributes[name] ?? 0),
    ) as [number, number, number, number, number];
    const colour = !fill || fill === 'currentColor' || fill === 'none' ? textColour : fill;
    const frame = viewBox ? windowed(around, { x, y }, viewBox) : transformed(around, transform);

    if (kind === 'path') this.#add(placed(attributes.d, frame), colour);
    else if (kind === 'line')
      this.#add(placed(`M${attributes.x1} ${attributes.y1}L${attributes.x2} ${attributes.y2}`, frame), colour, line);
    else if (kind === 'rect')
      this.#add(
        placed(`M${x} ${y}H${x + width}V${y + height}H${x}Z`, frame),
        colour,
        fill === 'none' ? line : undefined,
      );
    else if (kind === 'text')
      this.letters.push({ text: adaptor.textContent(node), x: frame.x, y: frame.y, size: EM * frame.scaleX });
    else for (const child of node.children) this.draw(child, frame, colour);
  }

  #add(outline: string, colour: string | undefined, line?: number) {
    const last = this.shapes.at(-1);
    if (last && last.colour === colour && last.line === line) last.outline += outline;
    else this.shapes.push({ outline, colour, line });
  }
}

function draw(tex: string): Drawing | undefined {
  const container = page.convert(tex, { display: false, em: 16, ex: 8, containerWidth: 1e6 }) as LiteElement;
  const [svg] = container.children as [LiteElement];
  const pen = new Pen();
  for (const child of svg.children) pen.draw(child, whole);
  const [x, y, width, height] = svg.attributes.viewBox.split(' ').map(Number);
  const box = [x - MARGIN, y - MARGIN, width + 2 * MARGIN, height + 2 * MARGIN] as const;
  if (!(box[2] < WIDEST && box[3] < HIGHEST)) return undefined;
  const { shapes, letters } = pen;
  return { width: box[2] / EM, height: box[3] / EM, viewBox: box.join(' '), shapes, letters };
}

/** Undefined for what is no formula, or none for a phone. */
export const typeset = remembering(500, (tex) => {
  try {
    return isHarmless(tex) ? draw(tex) : undefined;
  } catch {
    return undefined;
  }
});
