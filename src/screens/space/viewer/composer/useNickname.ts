import { useState } from 'react';

import { ApiModule } from '../../../../api';
import { orTell, tell } from '../../../../services/overlays/tell';
import type { AnonymousNickname } from '../../../../wire/records/authors';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';

/** The name under which somebody comments on a content unknown to others, asked for when it is first wanted. */
export function useNickname(lectureId: number, isAdmin: boolean) {
  const [nickname, setNickname] = useState<AnonymousNickname>();
  const [isAnonymous, setAnonymous] = useState(false);
  const load = async () => {
    if (nickname) return nickname;
    const { data } = await ApiModule.Lecture.GET_lecture_nickname(lectureId);
    setNickname(data);
    return data;
  };
  return {
    nickname,
    isAnonymous,
    setAnonymous,
    /** Goes on as whoever wrote this own comment. */
    take(comment: Pick<LectureChatDto, 'isAnonymous' | 'nickname'>) {
      setAnonymous(comment.isAnonymous);
      if (comment.nickname) setNickname(comment.nickname);
    },
    async toggle() {
      if (isAdmin) return tell('F040_010_toast_switch_anonymous', 'warning');
      if (isAnonymous || (await orTell(load()))) setAnonymous(!isAnonymous);
    },
    /** Nobody who wants to stay unknown is sent without the nickname. */
    nicknameId: async () => (isAnonymous ? (await load()).id : undefined),
  };
}
