import { signal } from "@preact/signals-react";
import { useEffect } from "react";

/** By the drop's id: the tokens of the links that buyers came by. */
const invitations = signal<Readonly<Record<string, string | undefined>>>({});

/** They belong to the user who leaves. */
export function forgetDropInvitations() {
  invitations.value = {};
}

/** The token that a buyer registers for a drop with: that of the last link to it, also when they come back without. */
export function useDropInvitation(dropId: string, token: string | undefined) {
  useEffect(() => {
    if (token) invitations.value = { ...invitations.peek(), [dropId]: token };
  }, [dropId, token]);
  return token || invitations.value[dropId];
}
