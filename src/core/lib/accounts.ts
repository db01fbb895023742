const accountTypes = { OSP: "OSP", UNVERIFIED: "Unverified", BASIC: "Basic", GMAIL: "Gmail" } as const;

/** Where a user's orders come from. */
export const AccountType = { ...accountTypes, all: () => new Set(Object.values(accountTypes)) };
export type AccountType = (typeof accountTypes)[keyof typeof accountTypes];

/** The mail providers whose orders come in by themselves. */
export enum AutomationProvider {
  google = 0,
  outlook = 1,
}
