export type Languages = {
  /** The person's languages as tags such as 'de-DE' or 'zh-Hans-CN', the most preferred first. */
  preferred(): readonly string[];
};
