/** This app always runs by itself, never inside the maker's framework client. */
export const QuorvelConstants = { isRunningOnQuorvelClient: false };
