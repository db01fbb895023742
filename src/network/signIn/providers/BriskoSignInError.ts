/** A sign-in that ended without a user, for a reason that its message tells. */
export class BriskoSignInError extends Error {
  override name = "BriskoSignInError";
}
