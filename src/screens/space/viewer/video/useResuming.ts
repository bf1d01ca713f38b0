import { useEffect, useEffectEvent, useState } from 'react';

import { ApiModule } from '../../../../api';
import { reportMistake } from '../../../../api/failures';

const COMPLETED = 100;

/** Whoever waits longer would rather begin anew. */
const LONGEST_WAIT = 5000;

interface Past {
  onCompleted: () => void;
  /** Takes the second that somebody has reached before. */
  onReached: (seconds: number) => void;
}

/** Asks how far somebody has been. False until the video may play: one that plays already would jump. */
export function useResuming(lectureId: number, isAsked: boolean, { onCompleted, onReached }: Past) {
  const [mayPlay, setMayPlay] = useState(!isAsked);
  const complete = useEffectEvent(onCompleted);
  const goOn = useEffectEvent((seconds: number) => {
    if (!mayPlay) onReached(seconds);
  });
  useEffect(() => {
    if (!isAsked) return;
    const begin = () => setMayPlay(true);
    const timer = setTimeout(begin, LONGEST_WAIT);
    ApiModule.Lecture.GET_lecture_progress_me(lectureId)
      .then(({ data }) => {
        if (data?.progress === COMPLETED) complete();
        else if (data?.maxPlayTime) goOn(data.maxPlayTime);
      })
      .catch(reportMistake)
      .finally(begin);
    return () => clearTimeout(timer);
  }, [lectureId, isAsked]);
  return mayPlay;
}
