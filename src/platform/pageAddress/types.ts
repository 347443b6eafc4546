export type PageAddress = {
  /**
   * Query parameters of the URL that the app was opened with; undefined on phones. A sign-on code is among them only if
   * this tab has gone to fetch one (`leaveFor`).
   */
  read: () => Record<string, string> | undefined;
  /** Replaces the query of the page's URL with these parameters. */
  write: (params: Record<string, string>) => void;
  /**
   * The path that the app was opened at: usually "", and always on phones; "sso-callback" on return from an SSO page.
   */
  landing: string;
  /** For example "https://casino.example"; undefined on phones. */
  origin?: string;
  /** Navigates away from the app. Absent on phones, which show pages in a web view. */
  leaveFor?: (address: string) => void;
  /** Leaves for another page by posting a form to it. */
  postForm?: (address: string, fields: Record<string, string>) => void;
};
