// Tests meet the same simulated world as the browser.
process.loadEnvFile(`${__dirname}/simulator/simulator.env`);

const preset = require('jest-expo/ios/jest-preset');

const shippedAsEsModules = [
  '@react-native',
  '@react-navigation',
  '@expo',
  '@noble',
  '@mswjs',
  '@open-draft',
  '(jest-)?react-native',
  'expo',
  'msw',
  'react-redux',
  'rettime',
  'until-async',
];

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/ios',
  resolver: 'react-native-worklets/jest/resolver',
  setupFiles: ['react-native-gesture-handler/jestSetup'],
  setupFilesAfterEnv: ['<rootDir>/scripts/quietConsole.js'],
  testEnvironment: '<rootDir>/scripts/testEnvironment.js',
  testEnvironmentOptions: { customExportConditions: ['node', 'require', 'react-native'] },
  testMatch: ['**/*.test.{ts,tsx}'],
  // Promises, and what the simulated servers wait for, go on while a test holds the clock.
  fakeTimers: { doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] },
  // Only a test that hangs should reach it, not one on a busy machine.
  testTimeout: 30_000,
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/build/', '<rootDir>/e2e/'],
  modulePathIgnorePatterns: ['<rootDir>/build/'],
  transform: { '\\.mjs$': preset.transform['\\.[jt]sx?$'] },
  transformIgnorePatterns: [`/node_modules/(?!(${shippedAsEsModules.join('|')}))`],
  moduleNameMapper: {
    // Tests run on the scripted phone that the browser has, not on native modules.
    '^@/platform/(.*)$': ['<rootDir>/platform/$1.web', '<rootDir>/platform/$1'],
    '^@/(.*)$': '<rootDir>/$1',
    '^@testing-library/react-native$': '<rootDir>/scripts/testingLibrary.js',
    '^msw/node$': '<rootDir>/node_modules/msw/lib/node/index.mjs',
  },
};
