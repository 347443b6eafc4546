export type PageAddress = {
  /** Parameters of the address that the app was opened with; nothing on phones. */
  read: () => Record<string, string> | undefined;
  /** Shows these parameters, and no others, in the page's address. */
  write: (params: Record<string, string>) => void;
  /** Where the app was opened: "" at its usual address and on phones, "sso-callback" when a sign-on page has sent the player back. */
  landing: string;
  /** "https://casino.example"; nothing on phones. */
  origin?: string;
  /** Shows another page in the app's place. Phones show pages inside the app. */
  leaveFor?: (address: string) => void;
  /** Leaves for another page by posting a form to it. */
  postForm?: (address: string, fields: Record<string, string>) => void;
};
