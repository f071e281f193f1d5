// The app tells developers much about what it does. Between test results nobody reads it, but for its errors.
for (const level of ['debug', 'info', 'log', 'warn']) console[level] = () => {};

// A test that expects an error says so with `jest.spyOn(console, 'error').mockReturnValue()`, for itself alone.
afterEach(() => {
  for (const tell of Object.values(console)) if (jest.isMockFunction(tell)) tell.mockRestore();
});
