export interface YouTubeDetails {
  thumbnail_url: string;
}

/** What YouTube tells everybody of a video; fails for one that it does not know. */
export async function youTubeDetails(videoId: string): Promise<YouTubeDetails> {
  const video = encodeURIComponent(`https://www.youtube.com/watch?v=${videoId}`);
  const answer = await fetch(`https://www.youtube.com/oembed?format=json&url=${video}`);
  if (!answer.ok) throw new Error(`YouTube answered ${answer.status}`);
  return answer.json();
}
