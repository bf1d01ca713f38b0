import { inBackground } from '../../api/failures';

/** Lets a request be made before the screen that wants it stands. Its answer serves the first load; later ones ask anew. */
export function withHeadStart<Given extends unknown[], Answer>(request: (...given: Given) => Promise<Answer>) {
  let early: { given: Given; answer: Promise<Answer> } | undefined;
  return {
    begin(...given: Given) {
      early = { given, answer: request(...given) };
      // Whoever takes the answer deals with its failure.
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
