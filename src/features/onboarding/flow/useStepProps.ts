import { useState } from "react";
import { publishedProps } from "./flowState";

/** What the running step has for its screen. A screen that is leaving keeps what it had. */
export function useStepProps<Props extends object>(): Partial<Props> {
  const published = publishedProps.value;
  const [known, setKnown] = useState({ published, props: published });
  if (known.published === published) return known.props;
  const props = { ...known.props, ...published };
  setKnown({ published, props });
  return props;
}
