export type VideoSite = 'youtube' | 'vimeo';

async function ask(address: string) {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${address} answered ${answer.status}`);
  return answer.json();
}

async function find(site: VideoSite, videoId: string): Promise<string | undefined> {
  const id = encodeURIComponent(videoId);
  if (site === 'youtube') {
    const video = encodeURIComponent(`https://www.youtube.com/watch?v=${id}`);
    return (await ask(`https://www.youtube.com/oembed?format=json&url=${video}`)).thumbnail_url;
  }
  return (await ask(`https://vimeo.com/api/v2/video/${id}.json`))[0]?.thumbnail_medium;
}

/** The address of a video's preview picture, as the site tells everybody; none when it knows no such video or can't be asked. */
export const thumbnailOf = (site: VideoSite, videoId: string): Promise<string | undefined> =>
  find(site, videoId).catch(() => undefined);
