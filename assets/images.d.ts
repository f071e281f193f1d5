declare module '*.jpg' {
  const source: import('react-native').ImageSourcePropType;
  export default source;
}

declare module '*.png' {
  const source: import('react-native').ImageSourcePropType;
  export default source;
}

/** A film: an address in browsers, a number on phones. */
declare module '*.mp4' {
  const source: string | number;
  export default source;
}
