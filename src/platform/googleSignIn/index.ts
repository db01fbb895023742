import { GoogleSignin } from "@react-native-google-signin/google-signin";
import { Platform } from "react-native";

export interface GoogleUser {
  serverAuthCode: string | null;
  idToken: string | null;
  email: string;
}

const account = {
  webClientId:
    process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID ?? "000000000000-example.apps.googleusercontent.com",
  offlineAccess: true,
  forceCodeForRefreshToken: true,
};
const accountAndMail = { ...account, scopes: ["https://www.googleapis.com/auth/gmail.readonly"] };

/**
 * Lets the user pick a Google account and allow the app to read its mail. Android asks for the two one after the
 * other, unless both are wanted in a single pass. Fails with "user canceled" when the user backs out.
 */
export async function googleSignIn(loginHint?: string, isSinglePass = false): Promise<GoogleUser> {
  const asksForMailAtOnce = Platform.OS === "ios" || isSinglePass;
  GoogleSignin.configure(asksForMailAtOnce ? accountAndMail : account);
  await GoogleSignin.hasPlayServices();
  await GoogleSignin.signOut();
  const user = await signIn(loginHint);
  if (asksForMailAtOnce) return user;

  GoogleSignin.configure(accountAndMail);
  return signIn(loginHint);
}

/** Opens the mail of an account that the user signed in with on this phone; null for any other. */
export async function getGmailAccessToken(email: string): Promise<string | null> {
  GoogleSignin.configure(accountAndMail);
  // Nobody is current after a start of the app, until the phone's session is taken up again.
  const current = GoogleSignin.getCurrentUser() ?? (await GoogleSignin.signInSilently()).data;
  return current?.user.email === email ? (await GoogleSignin.getTokens()).accessToken : null;
}

/** The phone forgets who signed in, and what they allowed. */
export async function googleSignOut() {
  // Android doesn't know the session otherwise.
  GoogleSignin.configure(accountAndMail);
  await GoogleSignin.signOut();
}

async function signIn(loginHint?: string): Promise<GoogleUser> {
  const { type, data } = await GoogleSignin.signIn({ loginHint });
  if (type === "cancelled") throw new Error("user canceled");
  const { serverAuthCode, idToken, user } = data;
  return { serverAuthCode, idToken, email: user.email };
}
