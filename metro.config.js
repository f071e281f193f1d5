const fs = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// On phones Expo would replace React Native's `fetch` by its own, which takes a reply that breaks off half-way
// for a complete one, and ignores pinned certificates.
process.env.EXPO_PUBLIC_USE_RN_FETCH ??= '1';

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
    : resolveText(context, name, platform);

// On Android every text is drawn by our own component, in libraries too. Only that one gets the toolkit's.
const plainText = require.resolve('react-native/Libraries/Text/Text');
const robotoText = path.join(__dirname, 'sylvo/components/text/RobotoText.tsx');
function resolveText(context, name, platform) {
  const resolution = context.resolveRequest(context, name, platform);
  const isForOurs =
    platform === 'android' && resolution.filePath === plainText && context.originModulePath !== robotoText;
  return isForOurs ? { type: 'sourceFile', filePath: robotoText } : resolution;
}

// A module runs when something first needs it, so screens that nobody has opened don't slow the start.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });

// In the browser a service worker answers in place of the simulated cloud and cameras.
const workerFile = require.resolve('msw/mockServiceWorker.js');
config.server.enhanceMiddleware = middleware => (request, response, next) => {
  if (request.url !== '/mockServiceWorker.js') return middleware(request, response, next);
  response.setHeader('Content-Type', 'text/javascript');
  fs.createReadStream(workerFile).pipe(response);
};

module.exports = config;
