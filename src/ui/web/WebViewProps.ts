import type { Ref } from 'react';
import type { WebViewProps as PhoneWebViewProps } from 'react-native-webview';

/** What only the phones' web views know. */
export type PhoneSettings = Omit<
  PhoneWebViewProps,
  | 'ref'
  | 'source'
  | 'injectedJavaScript'
  | 'injectedJavaScriptBeforeContentLoaded'
  | 'injectedJavaScriptObject'
  | `on${string}`
>;

export type WebPage = { url: string; canGoBack: boolean; canGoForward: boolean };

export type WebViewHandle = {
  /** With an origin the text reaches only a page of that origin: whatever is personal goes out so. */
  post(text: string, origin?: string): void;
  goBack(): void;
  reload(): void;
  stop(): void;
};

export type WebViewProps = {
  ref?: Ref<WebViewHandle>;
  /** On phones a text counts as a page of its `baseUrl`, and may read that host's files. */
  source: { url: string; headers?: Record<string, string> } | { html: string; baseUrl?: string };
  /** Script that runs before the page's own ones. */
  before?: string;
  /** Script that runs when the page has loaded. */
  after?: string;
  /** The origin is "null" for HTML text. */
  onMessage?(text: string, origin: string): void;
  /** The page on show, also when only its history has changed. */
  onPage?(page: WebPage): void;
  /** Another page begins to load. */
  onStart?(): void;
  /** `isSilent`: it hasn't spoken to the app, as all pages of the service do at once. Only browsers tell. */
  onLoad?(isSilent?: boolean): void;
  /** Nothing can be shown: the owner says so, or mounts the view anew by its key. */
  onError?(): void;
  phone?: PhoneSettings;
};
