import { useEffect, useId, useMemo, useState } from "react";
import { parse, type SvgProps, SvgXml } from "react-native-svg";
import { bugsnag } from "@/core/crash/bugsnag";
import { useActions } from "@/core/state/hooks";

const MAX_ENTRIES = 200;

/** The drawings by their address; the first is the one that was used least recently. */
const drawings = new Map<string, string>();

function store(uri: string, xml: string) {
  drawings.delete(uri);
  drawings.set(uri, xml);
  if (drawings.size > MAX_ENTRIES) drawings.delete(drawings.keys().next().value as string);
}

function read(uri: string | null | undefined) {
  const xml = uri ? drawings.get(uri) : undefined;
  if (uri && xml) store(uri, xml);
  return xml;
}

/** The renderer throws for a text that is none. */
function isDrawing(text: string) {
  try {
    return parse(text) !== null;
  } catch {
    return false;
  }
}

async function load(uri: string) {
  const response = await fetch(uri);
  if (!response.ok) throw new Error(`No drawing at ${uri}: ${response.status}`);
  const text = await response.text();
  if (!isDrawing(text)) return undefined;
  store(uri, text);
  return text;
}

/** In a browser all drawings of a page share their ids: one would be painted with the gradients of another. */
const withOwnIds = (xml: string, id: string) =>
  xml.replace(/(?:\sid=["']|href=["']#|url\(["']?#)/g, `$&${id}`);

interface Props extends Omit<SvgProps, "onError"> {
  uri?: string | null;
  /** Default: a report. */
  onError?: (error: unknown) => void;
}

/**
 * Draws an SVG of the web, from the first frame on if it was drawn before. Its other properties go before the
 * drawing's own, and `color` is its "currentColor".
 */
export function SvgUriWithCache({ uri, onError = bugsnag.warn, ...overrides }: Props) {
  const [xml, setXml] = useState(() => read(uri));
  const id = useId().replace(/\W/g, "");
  const drawing = useMemo(() => xml && withOwnIds(xml, id), [xml, id]);
  const { send } = useActions(() => ({ fail: onError }));

  useEffect(() => {
    const known = read(uri);
    if (!uri || known) {
      setXml(known);
      return;
    }
    // One that comes after the address has changed is kept, and not drawn.
    let isWanted = true;
    load(uri).then(
      (loaded) => isWanted && loaded && setXml(loaded),
      (error) => isWanted && send.fail(error),
    );
    return () => {
      isWanted = false;
    };
  }, [uri, send]);

  return drawing ? <SvgXml xml={drawing} override={overrides} /> : null;
}
