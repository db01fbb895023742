/** The refresh token is missing or no longer accepted: the session is over. */
export class InvalidRefreshTokenError extends Error {
  override name = "InvalidRefreshTokenError";
}

/** The refresh failed for another reason: the session may go on. */
export class AccessTokenRefreshError extends Error {
  override name = "AccessTokenRefreshError";
}
