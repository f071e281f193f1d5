module.exports = {
  dependencies: {
    // On Android people sign in to Google on a web page.
    '@react-native-google-signin/google-signin': { platforms: { android: null } },
  },
};
