// Brings the loader behind `import()`; left to its first use it would come too late.
import 'expo';

export function openGallery() {
  if (!new URLSearchParams(location.search).has('gallery')) return false;
  void import('./start');
  return true;
}
