import { WebView } from 'react-native-webview';
import type { PageViewProps, StreamViewProps } from './types';

/** Opened by its address, a stream would be shown in its own size. */
const toPage = (url: string) =>
  `<meta name="viewport" content="width=device-width"><body style="margin:0"><img src="${encodeURI(url)}" style="width:100vw;height:100vh;display:block">`;

/**
 * The page has the stream's own origin, so that plain HTTP isn't mixed content. With neither scripts nor
 * touches it can't be left.
 */
export const StreamView = ({ url, style }: StreamViewProps) => (
  <WebView
    source={{ html: toPage(url), baseUrl: url }}
    javaScriptEnabled={false}
    allowFileAccess={false}
    scrollEnabled={false}
    containerStyle={[{ flex: 0, pointerEvents: 'none' }, style]}
  />
);

export const PageView = ({ html, runsScripts = false }: PageViewProps) => (
  <WebView source={{ html }} javaScriptEnabled={runsScripts} allowFileAccess={false} />
);
