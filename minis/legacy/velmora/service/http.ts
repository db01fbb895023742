import { minisFetch } from "@app/minis-legacy-sdk";

interface Outcome<Body> {
  response?: Body;
  error?: unknown;
  /** The partner has said something. Otherwise nobody knows, and asking again may help. */
  isAnswer: boolean;
}

interface Refusable {
  errors?: unknown;
}

function checkErrors({ errors }: Refusable) {
  if (errors) throw new Error(typeof errors === "string" ? errors : JSON.stringify(errors));
}

/** Asks the partner. Never throws. */
export async function http<Body extends object>(url: string, options: RequestInit): Promise<Outcome<Body>> {
  let isAnswer = false;
  try {
    const answer = await minisFetch(url, options);
    const response = (await answer.json()) as Body & Refusable;
    isAnswer = answer.status < 500;
    checkErrors(response);
    return { response, isAnswer };
  } catch (error) {
    return { error, isAnswer };
  }
}
