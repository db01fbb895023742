import type { ReadonlySignal } from "@preact/signals-react";
import { PhoneVerificationView, type PhoneVerificationViewProps } from "./PhoneVerificationView";

interface Props {
  signal: ReadonlySignal<string | undefined>;
  props: PhoneVerificationViewProps;
}

/** For a phone number that is a signal: when it changes, the screen isn't drawn anew. */
export const PhoneVerificationViewWithSignal = ({ signal, props }: Props) => (
  <PhoneVerificationView phoneNumber={signal.value} {...props} />
);
