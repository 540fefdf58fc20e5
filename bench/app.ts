import { AppRegistry } from 'react-native-web';
import { start } from '~/app/start';

/** The module as it ships, without the preview's own screens. */
start();
AppRegistry.runApplication('appRn', {
  rootTag: document.querySelector('#root'),
  initialProps: { path: 'PersonalProject' },
});
