// Brings the loader behind `import()`; left to its first use it would come too late.
import 'expo';

export const isGalleryAsked = () => new URLSearchParams(location.search).has('gallery');
