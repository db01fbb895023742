import type { DateDialogOptions, DateFieldProps } from "./types";

export type { DateDialogSettings, DateFieldSettings } from "./types";

export const hasDateDialog = () => false;
export const openDateDialog = (_options: DateDialogOptions) => () => {};

/** A day as date fields write it, in the user's own time. */
function dayOf(date: Date) {
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()];
  return `${String(year).padStart(4, "0")}-${String(month).padStart(2, "0")}-${String(day).padStart(2, "0")}`;
}

/** The browser's own date field. Like a phone's wheel, it leaves the time of day alone. */
export const DateField = ({
  value,
  onValueChange,
  minimumDate,
  maximumDate,
  disabled,
  themeVariant,
  accessibilityLabel,
  testID,
}: DateFieldProps) => (
  <input
    type="date"
    aria-label={accessibilityLabel}
    data-testid={testID}
    // Set anew, it would take away what is being typed.
    defaultValue={dayOf(value)}
    min={minimumDate && dayOf(minimumDate)}
    max={maximumDate && dayOf(maximumDate)}
    disabled={disabled}
    onChange={({ target: { value: day, validity } }) => {
      const [year, month, date] = day.split("-").map(Number);
      if (!validity.valid || !year || !month || !date) return;
      const chosen = new Date(value);
      chosen.setFullYear(year, month - 1, date);
      onValueChange(chosen);
    }}
    style={{
      boxSizing: "border-box",
      width: "100%",
      minHeight: 48,
      padding: "8px 16px",
      border: "1px solid #8883",
      borderRadius: 12,
      background: "transparent",
      // That of the theme that the browser is told.
      color: "CanvasText",
      colorScheme: themeVariant,
      font: "17px system-ui, sans-serif",
    }}
  />
);
