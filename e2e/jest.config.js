process.loadEnvFile(`${__dirname}/../simulator/simulator.env`);

/** @type {import('jest').Config} */
module.exports = {
  rootDir: '..',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  modulePathIgnorePatterns: ['<rootDir>/build/'],
  testEnvironment: 'node',
  // Functions that a journey hands to the page must arrive as they are written, without the helpers that
  // code for phones is compiled to.
  transform: {
    '\\.tsx?$': [
      'babel-jest',
      {
        configFile: false,
        presets: ['@babel/preset-typescript'],
        plugins: ['@babel/plugin-transform-modules-commonjs'],
      },
    ],
  },
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/$1' },
  // Only a test that hangs should reach it, not one on a slow machine.
  testTimeout: 180_000,
};
