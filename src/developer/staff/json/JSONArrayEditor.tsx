import { VStack } from "@/shared/components/layout/Stack";
import { JSONEditor } from "./JSONEditor";
import type { Preset } from "./PresetPicker";

interface Props<Element> {
  array: readonly Element[];
  setArray: (array: Element[]) => void;
  title?: string | null;
  presets?: readonly Preset<Element>[];
}

/** Edits a list: all of its elements at once, or each by itself. */
export function JSONArrayEditor<Element>({ array, setArray, title, presets }: Props<Element>) {
  const name = title ?? "";
  return (
    <VStack gap="space-16">
      <JSONEditor<Element | undefined>
        title={`${name}[*]`}
        object={array[0]}
        setObject={(value) => setArray(array.map(() => value as Element))}
        presets={presets as readonly Preset<Element | undefined>[] | undefined}
      />
      {array.map((element, index) => (
        <JSONEditor
          // biome-ignore lint/suspicious/noArrayIndexKey: an element is known by its place alone.
          key={index}
          title={`${name}[${index}]`}
          object={element}
          setObject={(value) => setArray(array.map((other, at) => (at === index ? value : other)))}
          presets={presets}
        />
      ))}
    </VStack>
  );
}
