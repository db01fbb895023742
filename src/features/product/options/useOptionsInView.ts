import { useState } from "react";
import { moveSelectedValueIntoView, type PickerOption } from "./pickerOptions";

/**
 * The options that have room, always with the chosen one. One that was moved into view stays there when another is
 * chosen: the others keep their places.
 */
export function useOptionsInView(options: readonly PickerOption[], limit: number): readonly PickerOption[] {
  const [persistedSwatch, persistSwatch] = useState<string>();
  const inView = (value: string | undefined) =>
    moveSelectedValueIntoView({ options, limit, persistedSwatch: value }).slice(0, limit);
  const shown = inView(persistedSwatch);
  const chosen = options.find(({ selected }) => selected);
  if (!chosen || shown.includes(chosen)) return shown;
  if (persistedSwatch !== chosen.value) persistSwatch(chosen.value);
  return inView(chosen.value);
}
