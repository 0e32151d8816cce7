const style = `
  :root { color-scheme: light }
  * { box-sizing: border-box }
  body { margin: 0; padding: 16px 16px 40px; background: #F6F8FB; color: #333;
    font: 15px/1.7 -apple-system, "PingFang SC", "Noto Sans CJK SC", "Microsoft YaHei", sans-serif }
  h1 { margin: 4px 0 12px; font-size: 22px; line-height: 1.4 }
  h2 { margin: 0 0 8px; font-size: 16px }
  p { margin: 0 0 10px }
  img { display: block; width: 100%; border-radius: 10px; margin-bottom: 14px }
  section { background: #fff; border-radius: 12px; padding: 16px; margin-bottom: 12px }
  small { color: #909090 }
  button, a.button { display: block; width: 100%; min-height: 44px; margin-top: 8px; padding: 9px 14px;
    border: 0; border-radius: 22px; background: #FFF0E6; color: #DA5426; font: inherit; text-align: center;
    text-decoration: none }
  button.main, a.main { background: #FF904D; color: #fff; font-weight: 500 }
`;

// Inside the app, the web view gives the page a channel; elsewhere a page in a frame tells its parent.
const script = `
  const channel = () => window.ReactNativeWebView ||
    (parent === window ? null : { postMessage: (text) => parent.postMessage(text, '*') });
  const postText = (text) => channel() ? channel().postMessage(text) : alert('请在 App 中打开');
  const post = (action, fields) => postText(JSON.stringify({ action, ...fields }));
`;

export const escape = (text: string) =>
  text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A page of the service as phones show it. */
export const page = (title: string, body: string) => `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1, viewport-fit=cover">
<title>${escape(title)}</title>
<style>${style}</style>
<script>${script}</script>
<body>${body}</body>
</html>`;

export const section = (title: string, ...content: string[]) =>
  `<section><h2>${escape(title)}</h2>${content.join('')}</section>`;

/** A button that runs a script of the page, such as `post('back')`. */
export const button = (label: string, onPress: string, isMain = false) =>
  `<button${isMain ? ' class="main"' : ''} onclick="${escape(onPress)}">${escape(label)}</button>`;

/** A button that posts one message to the app. */
export const message = (label: string, action: string, fields: Record<string, unknown> = {}) =>
  button(label, `post(${JSON.stringify(action)}, ${JSON.stringify(fields)})`);

export const link = (label: string, address: string, isMain = false) =>
  `<a class="button${isMain ? ' main' : ''}" href="${escape(address)}">${escape(label)}</a>`;
