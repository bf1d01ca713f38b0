export type VideoSite = 'youtube' | 'vimeo';

async function ask(address: string) {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`${address} answered ${answer.status}`);
  return answer.json();
}

/** The address of a video's preview picture, as the site tells everybody; fails for a video that it does not know. */
export async function thumbnailOf(site: VideoSite, videoId: string): Promise<string | undefined> {
  const id = encodeURIComponent(videoId);
  if (site === 'youtube') {
    const video = encodeURIComponent(`https://www.youtube.com/watch?v=${id}`);
    return (await ask(`https://www.youtube.com/oembed?format=json&url=${video}`)).thumbnail_url;
  }
  return (await ask(`https://vimeo.com/api/v2/video/${id}.json`))[0]?.thumbnail_medium;
}
