import { AppRegistry } from 'react-native-web';
import { isExpected } from '../../src/app/crashReports';
import { start } from '../../src/app/start';
import { phone } from '../host';
import { previewRoutes } from '../screens';

const query = new URLSearchParams(location.search);
const path = query.get('path') ?? 'PersonalProject';

phone.os = query.get('platform') === 'ios' ? 'ios' : 'android';
phone.isCompany = path === 'MainTab';

let hiding: ReturnType<typeof setTimeout>;
phone.show = (text) => {
  const box = document.querySelector('#host') as HTMLElement;
  box.textContent = `宿主应用：${text}`;
  box.classList.add('shown');
  clearTimeout(hiding);
  hiding = setTimeout(() => box.classList.remove('shown'), 4000);
};

const fault = query.get('service');
if (fault) {
  const send = globalThis.fetch;
  globalThis.fetch = (input, init) =>
    send(input, { ...init, headers: { ...(init?.headers as Record<string, string>), 'x-service': fault } });
}

window.addEventListener('unhandledrejection', (event) => {
  if (isExpected(event.reason)) event.preventDefault();
});

start(previewRoutes);
AppRegistry.runApplication('appRn', {
  rootTag: document.querySelector('#root'),
  initialProps: { path, params: query.get('params') ?? {}, initParams: query.get('initParams') ?? undefined },
});
