export default {
  name: 'Veyra',
  slug: 'veyra',
  version: '3.40.0',
  experiments: { reactCompiler: true },
  web: { bundler: 'metro', output: 'single' },
  platforms: ['ios', 'android', 'web'],
};
