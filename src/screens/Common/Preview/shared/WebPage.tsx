import { useRef } from 'react';
import WebView from 'react-native-webview';
import { Loading } from '../Loading';
import { OpenFailure } from '../OpenFailure';

/** A page of the web, with no more rights than a browser would give it. */
export function WebPage({ url }: { url?: string }) {
  const view = useRef<WebView>(null);
  if (!url || !/^https?:\/\//i.test(url)) return <OpenFailure />;
  return (
    <WebView
      ref={view}
      source={{ uri: url }}
      sharedCookiesEnabled
      startInLoadingState
      renderLoading={() => <Loading />}
      renderError={() => <OpenFailure onRetry={() => view.current?.reload()} />}
    />
  );
}
