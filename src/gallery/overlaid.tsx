import { ButtonA } from '../components/QuorvelDesign';
import { say } from './say';

/** Overlays stand above the whole gallery, so each opens at a tap. */
export const opens = (show: () => void) => <ButtonA text={say('Show', '보기')} onPress={show} />;

/** A text of several lines, as overlays have them. */
export const long = say(
  'This space has members, posts and contents. Whoever deletes it deletes them all, and nobody can bring them back.',
  '이 공간에는 참여자와 게시글, 콘텐츠가 있어요. 삭제하면 모두 사라지고 되돌릴 수 없어요.',
);
