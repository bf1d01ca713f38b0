/** What the address of the gallery asks for: `?gallery=buttons&platform=ios&language=ko&still`. */
export interface Choice {
  /** Only the groups whose name contains this. */
  gallery: string;
  platform: 'android' | 'ios';
  language: 'en' | 'ko';
  still: boolean;
}

export function readChoice(): Choice {
  const params = new URLSearchParams(location.search);
  return {
    gallery: params.get('gallery') ?? '',
    platform: params.get('platform') === 'ios' ? 'ios' : 'android',
    language: params.get('language') === 'ko' ? 'ko' : 'en',
    still: params.has('still'),
  };
}

export function addressOf({ gallery, platform, language, still }: Choice) {
  return `?gallery=${gallery}&platform=${platform}&language=${language}${still ? '&still' : ''}`;
}
