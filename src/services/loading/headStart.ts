import { inBackground } from '../../api/failures';

/** Lets a request begin before its screen is there. The first `load` with the same arguments gets its answer. */
export function withHeadStart<Given extends unknown[], Answer>(request: (...given: Given) => Promise<Answer>) {
  let early: { given: Given; answer: Promise<Answer> } | undefined;
  return {
    begin(...given: Given) {
      early = { given, answer: request(...given) };
      // A failure is dealt with in `load`, if that is ever called.
      inBackground(early.answer);
    },
    load(...given: Given) {
      const isAsked = early?.given.every((value, index) => value === given[index]);
      const answer = early && isAsked ? early.answer : request(...given);
      early = undefined;
      return answer;
    },
  };
}
