/** The refresh token is missing or no longer accepted: the session is over. */
export class InvalidRefreshTokenError extends Error {
  override name = "InvalidRefreshTokenError";
  /** The user has been told by way of the sign-out signal. */
  isSigningOut = false;
}

/** The server refused the request of the refresh itself, which says nothing of the refresh token yet. */
export class UnauthorizedRefreshError extends Error {
  override name = "UnauthorizedRefreshError";
}

/** The refresh failed for another reason: the session may go on. */
export class AccessTokenRefreshError extends Error {
  override name = "AccessTokenRefreshError";
}
