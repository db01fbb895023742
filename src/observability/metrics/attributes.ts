import { AppState } from "react-native";
import { isGreenApp, isPurpleApp } from "@/core/build";
import { withoutSecrets } from "@/core/secrets";
import { state } from "../instrumentation/observability";

// Loaded with this file: late reports of a test that has ended could not load it any more.
const app = AppState;

export type Attributes = Record<string, unknown>;

const environment = isPurpleApp() ? "production" : isGreenApp() ? "staging" : "development";

export function toText(value: unknown) {
  if (typeof value !== "object") return String(value);
  try {
    return JSON.stringify(value);
  } catch {
    // A report never fails its caller: what has no JSON form still has a name.
    return String(value);
  }
}

/** The caller's attributes as text and without secrets, with the state of the app. Without attributes nothing is added. */
export function toRecordString(attributes?: Attributes): Attributes {
  if (!attributes) return {};
  const record: Attributes = { environment };
  for (const [name, value] of Object.entries(withoutSecrets(attributes))) {
    if (value !== undefined && value !== null) record[name] = toText(value);
  }
  record.state__appState = app.currentState;
  for (const [name, value] of Object.entries(state.attributes.peek())) record[`state__${name}`] = value;
  return record;
}
