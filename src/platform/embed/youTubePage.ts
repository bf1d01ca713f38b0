/** A page that is nothing but the player and says "ready" when it is. */
export const youTubePage = (videoId: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1">
<meta name="referrer" content="strict-origin-when-cross-origin">
<style>html, body, #player { margin: 0; width: 100%; height: 100%; background: black }</style>
<div id="player"></div>
<script>
function onYouTubeIframeAPIReady() {
  new YT.Player('player', {
    videoId: ${JSON.stringify(videoId).replaceAll('<', '\\u003c')},
    playerVars: { playsinline: 1, rel: 0, origin: location.origin },
    events: { onReady: function () { ReactNativeWebView.postMessage('ready') } },
  });
}
</script>
<script src="https://www.youtube.com/iframe_api"></script>`;
