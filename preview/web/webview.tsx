import { forwardRef, type ReactNode, useImperativeHandle, useState } from 'react';
import { View } from 'react-native-web';

interface WebViewProps {
  source: { uri: string };
  renderLoading?: () => ReactNode;
}

/** A frame. Pages of the sample service's own sites exist as their address only. */
export default forwardRef(function WebView({ source: { uri }, renderLoading }: WebViewProps, ref) {
  const [isLoading, setLoading] = useState(true);
  const [round, setRound] = useState(0);
  useImperativeHandle(ref, () => ({ reload: () => setRound(round + 1) }));
  const isSample = new URL(uri).hostname.endsWith('.example');
  return (
    <View style={{ flex: 1 }}>
      <iframe
        key={round}
        title="网页"
        sandbox="allow-scripts allow-forms allow-popups allow-downloads"
        {...(isSample ? { srcDoc: samplePage(uri) } : { src: uri })}
        onLoad={() => setLoading(false)}
        style={{ flex: 1, border: 0, background: '#fff' }}
      />
      {isLoading && renderLoading?.()}
    </View>
  );
});

function samplePage(address: string) {
  const document = /src=(http.*)$/.exec(address)?.[1];
  const text = (value: string) => value.replace(/[&<>"]/g, (one) => `&#${one.charCodeAt(0)};`);
  const body = document
    ? `<h2>${text(decodeURIComponent(document.slice(document.lastIndexOf('/') + 1)))}</h2>
       <p>手机上由在线文档服务显示内容。</p><p><a href="${text(document)}" download>下载原文件</a></p>`
    : `<h2>服务网页</h2><p>${text(address)}</p>`;
  return `<!doctype html><meta charset="utf-8"><body style="font:16px sans-serif;padding:16px;word-break:break-all">${body}`;
}
