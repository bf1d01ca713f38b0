export interface YouTubeProps {
  videoId: string;
  onReady?: () => void;
}

export interface WebPageProps {
  uri: string;
  onLoad?: () => void;
}
