import { registerRootComponent } from 'expo';

function launch() {
  const { Veyra } = require('./app/Veyra') as typeof import('./app/Veyra');
  registerRootComponent(Veyra);
}

if (process.env.EXPO_OS === 'web' && process.env.EXPO_PUBLIC_SIMULATOR === '1') {
  const { startSimulator } = require('./simulator/start') as typeof import('./simulator/start');
  startSimulator().then(launch);
} else {
  launch();
}
