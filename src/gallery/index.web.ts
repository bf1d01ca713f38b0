export function openGallery() {
  if (!new URLSearchParams(location.search).has('gallery')) return false;
  void import('./start');
  return true;
}
