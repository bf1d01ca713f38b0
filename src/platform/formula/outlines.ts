/** Where a part of a drawing lies in the whole: scaled, then moved. Nothing is ever turned. */
export interface Frame {
  scaleX: number;
  scaleY: number;
  x: number;
  y: number;
  /** What lies outside is cut off. */
  window?: { left: number; right: number; top: number; bottom: number };
}

export const whole: Frame = { scaleX: 1, scaleY: 1, x: 0, y: 0 };

const across = (x: number, frame: Frame) => x * frame.scaleX + frame.x;
const down = (y: number, frame: Frame) => y * frame.scaleY + frame.y;
const between = (low: number, value: number, high: number) => Math.min(Math.max(low, value), high);

/** By a transformation such as "translate(220,394) scale(0.707)". */
export function transformed(frame: Frame, transformation = ''): Frame {
  let { scaleX, scaleY, x, y } = frame;
  for (const [, kind, first, second] of transformation.matchAll(/(\w+)\(([\d.-]+)[, ]*([\d.-]*)\)/g)) {
    const a = Number(first);
    if (kind === 'translate') {
      x += a * scaleX;
      y += Number(second) * scaleY;
    } else {
      scaleX *= a;
      scaleY *= second ? Number(second) : a;
    }
  }
  return { ...frame, scaleX, scaleY, x, y };
}

/** A window at a point, onto the box that `viewBox` names: the straight middle of a tall bracket is seen through one. */
export function windowed(frame: Frame, at: { x: number; y: number }, viewBox: string): Frame {
  const [left = 0, top = 0, width = 0, height = 0] = viewBox.split(' ').map(Number);
  const xs = [across(at.x, frame), across(at.x + width, frame)];
  const ys = [down(at.y, frame), down(at.y + height, frame)];
  return {
    ...transformed(frame, `translate(${at.x - left},${at.y - top})`),
    window: { left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) },
  };
}

/** An outline of absolute commands, brought to where its frame lies. */
export function placed(outline: string, frame: Frame): string {
  const { left, right, top, bottom } = frame.window ?? {
    left: -Infinity,
    right: Infinity,
    top: -Infinity,
    bottom: Infinity,
  };
  return outline.replace(/([A-Z])([^A-Z]*)/g, (_, command: string, numbers: string) => {
    const moved = (numbers.match(/[\d.-]+/g) ?? []).map((number, index) => {
      const isAcross = command === 'H' || (command !== 'V' && index % 2 === 0);
      const value = Number(number);
      return Math.round(
        isAcross ? between(left, across(value, frame), right) : between(top, down(value, frame), bottom),
      );
    });
    return command + moved.join(' ');
  });
}
