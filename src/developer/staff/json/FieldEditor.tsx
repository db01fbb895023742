import { JSONArrayEditor } from "./JSONArrayEditor";
import { JSONEditor } from "./JSONEditor";
import type { Preset } from "./PresetPicker";

interface Props<Whole extends object> {
  /** The object and its setter, as `useState` gives them. */
  state: readonly [Whole, (changed: Whole) => void];
  /** The path of keys to the value, joined by dots. */
  field: string;
  presets?: readonly Preset[];
}

/** Edits one value within an object. Draws nothing where the object has no such field. */
export const FieldEditor = <Whole extends object>({ state, field, presets }: Props<Whole>) => (
  <PathEditor
    title={field}
    state={state as unknown as PathEditorProps["state"]}
    path={field.split(".")}
    presets={presets}
  />
);

interface PathEditorProps {
  title: string;
  state: readonly [unknown, (changed: unknown) => void];
  path: readonly string[];
  presets?: readonly Preset[];
}

function PathEditor({
  title,
  state: [whole, setWhole],
  path: [key = "", ...rest],
  presets,
}: PathEditorProps) {
  if (typeof whole !== "object" || whole === null || !Object.hasOwn(whole, key)) return null;
  const child = (whole as Record<string, unknown>)[key];
  const setChild = (value: unknown) =>
    setWhole(Object.assign(Array.isArray(whole) ? [...whole] : { ...whole }, { [key]: value }));
  if (rest.length > 0) {
    return <PathEditor title={title} state={[child, setChild]} path={rest} presets={presets} />;
  }
  return Array.isArray(child) ? (
    <JSONArrayEditor title={title} array={child} setArray={setChild} presets={presets} />
  ) : (
    <JSONEditor title={title} object={child} setObject={setChild} presets={presets} />
  );
}
