import { useEffect, useState } from "react";
import { log } from "@/observability/metrics";
import { platform, platformVersion } from "@/platform/device";
import { getGmailAccessToken, googleSignIn } from "@/platform/googleSignIn";

const device = { platform, platformVersion };

/** Lets the phone itself read a connected mailbox. Asks the user to sign in where it has to; never fails. */
export async function getGmailAuthToken({ email }: { email: string }): Promise<string | null> {
  const known = await getGmailAccessToken(email).catch(() => {
    log(new Error("Error while getting gmail auth token"), device);
    return null;
  });
  if (known) return known;
  try {
    await googleSignIn(email);
    const token = await getGmailAccessToken(email);
    if (!token) log(new Error("Gmail auth token still missing after retrying sign in."), device);
    return token;
  } catch {
    // The user backed out, or Google refused: the mailbox can't be read.
    return null;
  }
}

export function useGetGmailAuthToken(email: string | undefined) {
  const [state, setState] = useState<{ token?: string | null; loading: boolean }>({ loading: true });
  useEffect(() => {
    setState({ loading: !!email });
    if (!email) return;
    let isWanted = true;
    void getGmailAuthToken({ email }).then((token) => {
      if (isWanted) setState({ token, loading: false });
    });
    return () => {
      isWanted = false;
    };
  }, [email]);
  return state;
}
