import type { ReactNode } from "react";
import { useAuthentication } from "@/network/session/authentication";

/** Holds what needs a user. */
export function LoggedIn({ children }: { children: ReactNode }) {
  const { isLoggedIn } = useAuthentication();
  return isLoggedIn.value ? children : null;
}
