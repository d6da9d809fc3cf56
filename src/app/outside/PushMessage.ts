/** A push message as the server writes it into a notification. */
export type PushPayload = {
  type?: 'HTML' | 'TEXT' | 'CHAT' | 'IM' | 'MATE' | 'ORDER' | (string & {});
  title?: string;
  descript?: string;
  /** The address that an "HTML" message opens. */
  extra?: string;
  id_notice?: number | string;
};

/** What the message box shows. */
export type PushMessage = {
  title: string;
  descript: string;
  extra: string;
  type: string;
  show: boolean;
};
