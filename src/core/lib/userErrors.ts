import isEmpty from "es-toolkit/compat/isEmpty";
import set from "es-toolkit/compat/set";

/** What a mutation's answer has against the user's input. */
export interface UserError<Code extends string = string> {
  field?: readonly string[] | null;
  message?: string | null;
  code?: Code | null;
}

type UserErrors<Code extends string = string> = readonly UserError<Code>[] | null | undefined;

export const hasErrorCode = <Code extends string>(userErrors: UserErrors<Code>, code: Code) =>
  userErrors?.some((error) => error.code === code) ?? false;

export type FormattedUserErrors = { [field: string]: unknown };

/** Where a message stands that belongs to no field: callers take an empty object for success. */
const GENERAL = "base";

/** The messages, each at the path of the input field it speaks of. */
export function formatUserErrors(userErrors: UserErrors): FormattedUserErrors {
  const messages: FormattedUserErrors = {};
  for (const { field, message } of userErrors ?? [])
    set(messages, field?.length ? [...field] : [GENERAL], message);
  return messages;
}

export const hasUserErrors = (formatted: FormattedUserErrors) =>
  Object.values(formatted).some((value) => !isEmpty(value));
