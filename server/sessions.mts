// Users and the tokens they are known by.
import { randomUUID } from "node:crypto";
import { runState } from "./state.mts";

export type Account = {
  __typename: "BasicAccount" | "GmailAccount" | "OutlookAccount" | "UnverifiedAccount" | "OSPAccount";
  id: string;
  primary: boolean;
  email: string | null;
  connectedAt?: string;
};

export type User = {
  id: string;
  publicId: string;
  tovoAccountUuid: string;
  email: string | null;
  firstName: string | null;
  lastName: string | null;
  displayName: string | null;
  phoneNumber: string | null;
  phoneOwnershipVerified: boolean;
  accounts: Account[];
  /** Gone as soon as they sign out, and a stranger to everybody else already. */
  isDeleted?: true;
};

/** A sign-in with everything refreshed from it: they end together. */
export type Session = { id: string; userId: string };
type Token = Session & { expiresAt: number };

const ACCESS_SECONDS = 3600;

export const users = runState("users", () => new Map<string, User>());
/** Never given twice: what users did is kept by it. */
const lastId = runState("lastUserId", () => ({ value: 1_000_000 }));
const accessTokens = runState("accessTokens", () => new Map<string, Token>());
const refreshTokens = runState("refreshTokens", () => new Map<string, Token>());

export function createGuest(): User {
  lastId().value += 1;
  const id = String(lastId().value);
  const user: User = {
    id,
    publicId: `user-${id}`,
    tovoAccountUuid: randomUUID(),
    email: null,
    firstName: null,
    lastName: null,
    displayName: null,
    phoneNumber: null,
    phoneOwnershipVerified: false,
    accounts: [],
  };
  users().set(id, user);
  return user;
}

export type Identity = { kind: Account["__typename"]; email: string; firstName?: string; lastName?: string };

/** The identity that the token tells; a token that tells none stands for a sample person. */
export function providerIdentity(kind: Identity["kind"], idToken: string): Identity {
  try {
    const claims = JSON.parse(Buffer.from(idToken.split(".")[1] ?? "", "base64url").toString());
    return { kind, email: claims.email, firstName: claims.given_name, lastName: claims.family_name };
  } catch {
    const host = kind === "GmailAccount" ? "gmail.example" : "outlook.example";
    return { kind, email: `maya.lindqvist@${host}`, firstName: "Maya", lastName: "Lindqvist" };
  }
}

/** An address that nobody has confirmed belongs to nobody. */
export const ownerOf = (email: string) =>
  [...users().values()].find(
    (user) =>
      !user.isDeleted &&
      user.accounts.some(({ __typename, email: own }) => own === email && __typename !== "UnverifiedAccount"),
  );

/** Guests alone have one. It doesn't make them known shoppers. */
export function keepUnverifiedEmail(guest: User, email: string) {
  const others = guest.accounts.filter(({ __typename }) => __typename !== "UnverifiedAccount");
  const primary = others.length === 0;
  guest.accounts = [...others, { __typename: "UnverifiedAccount", id: `${guest.id}9`, primary, email }];
}

/** The session that asked for it goes on until its app signs out. */
export function deleteUser(user: User, asking: Session | undefined) {
  user.isDeleted = true;
  endSessions(({ id, userId }) => userId === user.id && id !== asking?.id);
}

/**
 * The user who owns the address; without one the guest becomes that user, with their cart and
 * everything else they did.
 */
export function verifiedUser(guest: User | undefined, identity: Identity): User {
  const email = identity.email.trim().toLowerCase();
  const owner = ownerOf(email);
  const user = owner ?? guest ?? createGuest();
  if (!owner) {
    // An order's code and an address that nobody has confirmed only stood in for it.
    user.accounts = user.accounts.filter(
      ({ __typename }) => __typename !== "OSPAccount" && __typename !== "UnverifiedAccount",
    );
    user.accounts.push({
      __typename: identity.kind,
      id: `${user.id}${user.accounts.length + 1}`,
      primary: user.accounts.length === 0,
      email,
      connectedAt: new Date().toISOString(),
    });
  }
  user.email ??= email;
  user.firstName ??= identity.firstName ?? null;
  user.lastName ??= identity.lastName ?? null;
  user.displayName ??= [user.firstName, user.lastName].filter(Boolean).join(" ") || null;
  return user;
}

export function signIn(user: User) {
  return giveTokens({ id: randomUUID(), userId: user.id });
}

function giveTokens({ id, userId }: Session) {
  const accessToken = `access-${randomUUID()}`;
  const refreshToken = `refresh-${randomUUID()}`;
  accessTokens().set(accessToken, { id, userId, expiresAt: Date.now() + ACCESS_SECONDS * 1000 });
  refreshTokens().set(refreshToken, { id, userId, expiresAt: Number.POSITIVE_INFINITY });
  return { accessToken, refreshToken, expiresIn: ACCESS_SECONDS };
}

/** The refresh token used stays valid: minis refresh without keeping the new pair. */
export function refresh(refreshToken: string) {
  const token = refreshTokens().get(refreshToken);
  return token && giveTokens(token);
}

export function sessionOf(request: Request): (Session & { user: User }) | undefined {
  const [, accessToken = ""] = /^Bearer (.+)$/i.exec(request.headers.get("authorization") ?? "") ?? [];
  const token = accessTokens().get(accessToken);
  const user = token && token.expiresAt > Date.now() ? users().get(token.userId) : undefined;
  return token && user && { id: token.id, userId: user.id, user };
}

export function endSessions(ends: (session: Session) => boolean) {
  for (const tokens of [accessTokens(), refreshTokens()]) {
    for (const [text, token] of tokens) if (ends(token)) tokens.delete(text);
  }
}

export const expireAccessTokens = () => accessTokens().clear();
export const revokeRefreshTokens = () => refreshTokens().clear();
