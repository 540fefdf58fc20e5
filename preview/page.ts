export const bundlePath =
  '/preview/web/index.bundle?platform=web&dev=true&minify=false&lazy=true&inlineSourceMap=false';

/**
 * The phone's own font. A browser on another system would look for one that knows Chinese, again for every
 * size and weight, which takes longer than drawing the page.
 */
export const phoneFont = `
  @font-face { font-family: "-apple-system"; font-weight: 400; src: local("PingFang SC"), local("Noto Sans CJK SC"), local("Microsoft YaHei"); }
  @font-face { font-family: "-apple-system"; font-weight: 500; src: local("PingFang SC Medium"), local("Noto Sans CJK SC Medium"), local("Noto Sans CJK SC Bold"), local("Microsoft YaHei Bold"); }
  @font-face { font-family: "-apple-system"; font-weight: 700; src: local("PingFang SC Semibold"), local("Noto Sans CJK SC Bold"), local("Microsoft YaHei Bold"); }`;

/**
 * On a wide window the module runs in a frame of phone size with its surroundings beside it,
 * on a phone it fills the page.
 */
export const page = `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, maximum-scale=1, viewport-fit=cover">
<title>Vorrim</title>
<link rel="icon" href="data:,">
<style>${phoneFont}
  html, body, #root { height: 100%; margin: 0; }
  body { font-family: -apple-system, "PingFang SC", "Noto Sans CJK SC", "Microsoft YaHei", sans-serif; overflow: hidden; background: #fff; }
  #root { display: flex; }
  input:focus, textarea:focus { outline: none; }
  /* On Android titles begin 30 further left; unlike a phone, the browser would take that from their width. */
  [role=heading] { max-width: calc(100% + 30px) !important; }
  #host { position: fixed; z-index: 99999; left: 12px; right: 12px; bottom: 12px; padding: 10px 14px; border-radius: 8px;
    background: #1d2b4f; color: #fff; font-size: 13px; line-height: 1.5; word-break: break-all; opacity: 0; transition: opacity .2s; pointer-events: none; }
  #host.shown { opacity: .92; }
  .desk { display: none; height: 100%; align-items: center; justify-content: center; gap: 48px; background: #e9edf3; }
  .desk iframe { width: 390px; height: min(844px, calc(100vh - 48px)); border: 10px solid #1b1f27; border-radius: 44px; background: #fff; }
  .desk nav { width: 240px; color: #333; font-size: 15px; line-height: 1.7; }
  .desk h1 { font-size: 24px; margin: 0 0 4px; }
  .desk a { display: block; color: #3A79EF; text-decoration: none; padding: 6px 0; }
  .desk p { color: #757575; font-size: 13px; }
</style>
</head>
<body>
<div class="desk"></div>
<div id="root"></div>
<div id="host" role="status"></div>
<script>
  const query = new URLSearchParams(location.search);
  if (innerWidth > 600 && window.top === window) {
    const desk = document.querySelector('.desk');
    desk.style.display = 'flex';
    desk.innerHTML = '<iframe title="手机"></iframe><nav><h1>Vorrim</h1>'
      + '<a href="?path=PersonalProject">个人项目</a><a href="?path=MainTab">公司工作台</a>'
      + '<a href="?path=KitGallery">组件一览</a><a href="?path=FormGallery">表单字段一览</a>'
      + '<p>每个页面都有自己的地址：?path=路由&amp;params={…}。加上 &amp;platform=ios 按苹果手机显示，'
      + '&amp;identity=COMPANY 以公司身份打开，'
      + '加上 &amp;service=error、empty、slow、garbled 或 nulls 查看服务异常时的样子，numbers 让编号以数字返回。</p></nav>';
    desk.firstChild.src = location.href;
  } else {
    window.process = { env: {} };
    globalThis.__loadBundleAsync = (path) => new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = path;
      script.onload = resolve;
      script.onerror = () => reject(new Error('页面代码加载失败：' + path));
      document.body.append(script);
    });
    // In one piece for whoever opens every screen, otherwise each screen as it is opened.
    const path = ${JSON.stringify(bundlePath)};
    __loadBundleAsync(query.get('code') === 'whole' ? path.replace('lazy=true', 'lazy=false') : path);
  }
</script>
</body>
</html>
`;
