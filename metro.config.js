const fs = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the bundle, so a bundle made for other settings must not be taken from the cache.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([config.cacheVersion, settings.sort()]);

// Only the browser can run the simulated world. Production builds drop it by themselves, development
// builds for phones would carry it along.
config.resolver.resolveRequest = (context, name, platform) =>
  platform !== 'web' &&
  /(^|\/)(simulator|gallery)\//.test(name) &&
  !context.originModulePath.includes('node_modules')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// In the browser a service worker answers in place of the simulated cloud and cameras.
const workerFile = require.resolve('msw/mockServiceWorker.js');
config.server.enhanceMiddleware = middleware => (request, response, next) => {
  if (request.url !== '/mockServiceWorker.js') return middleware(request, response, next);
  response.setHeader('Content-Type', 'text/javascript');
  fs.createReadStream(workerFile).pipe(response);
};

module.exports = config;
