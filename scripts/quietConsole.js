// The app tells developers much about its connections. Between test results nobody reads it.
console.debug = () => {};
