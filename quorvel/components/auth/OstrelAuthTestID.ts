/**
 * Names the parts of the log-in screen and its help for tests to find; `as const` makes the values
 * literal types that typed code can't reassign.
 */
export const OstrelAuthTestID = {
  scrollView: 'OstrelAuth_ScrollView',
  usernameInput: 'OstrelAuth_Username',
  passwordInput: 'OstrelAuth_Password',
  backdoorUserIDInput: 'OstrelAuth_BackdoorUserID',
  serverInput: 'OstrelAuth_Server',
  errorContainer: 'OstrelAuth_Error',
  logInButton: 'OstrelAuth_Login',
  getHelpButton: 'OstrelAuth_GetHelp',
  backdoorCheckbox: 'OstrelAuth_BackdoorCheckbox',
  noInternetContainer: 'OstrelAuth_NoInternet',
  resetPasswordUsernameInput: 'GetHelp_Username',
  resetPasswordButton: 'GetHelp_ResetPassword',
} as const;
