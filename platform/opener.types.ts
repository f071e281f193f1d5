/** 'app' is the app's own page. iOS lets an app open no other. */
export type SettingsPage = 'app' | 'wifi' | 'location' | 'apps';

export type ShareContent = { message: string; title?: string; url?: string };

export type ShareOptions = { subject?: string; dialogTitle?: string };

/** Android never says whether the person went through with it, and counts it as shared. */
export type ShareResult = { isShared: boolean; app?: string };

/** What the phone opens for the app. Each fails when nothing on the phone can do it. */
export type Opener = {
  /** Web pages, and whatever else an app on the phone has an address for: 'mailto:…', a store's page. */
  open(url: string): Promise<void>;
  canOpen(url: string): Promise<boolean>;
  /** Shows the number in the phone's dialer; the person places the call. */
  call(phoneNumber: string): Promise<void>;
  openSettings(page: SettingsPage): Promise<void>;
  share(content: ShareContent, options?: ShareOptions): Promise<ShareResult>;
};
