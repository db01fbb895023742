import { useTovoNavigation } from "@/navigation/useTovoNavigation";
import { useAuthentication } from "@/network/session/authentication";
import { mailboxesOf } from "./mailboxes";

/** What leads to the user's mail, to look for a tracking number in it. Nothing without a connected mailbox. */
export function useFindNumberInMail() {
  const navigation = useTovoNavigation();
  const { accounts } = useAuthentication();
  const [mailbox, ...others] = mailboxesOf(accounts.value ?? []);
  if (!mailbox) return undefined;
  return () =>
    others.length
      ? navigation.navigate("FindTrackingNumberInEmail")
      : navigation.navigate("EmailsList", { mailbox });
}
