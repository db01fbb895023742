import { t } from "@/core/i18n/translator";

type TimeUnit = "hours" | "minutes" | "seconds";

export interface CountdownComponent {
  type: TimeUnit;
  /** Hours as they are, minutes and seconds with two digits. */
  value: string;
}

export interface CountdownValue {
  /** The time left as a screen reader says it; empty once it is over. */
  a11yText: string;
  /** May exceed a day. */
  hoursUntilEnd: number;
  secondsUntilEnd: number;
  /** Always hours, minutes, seconds. */
  countdownComponents: CountdownComponent[];
}

type Time = string | number | Date;

const secondsUntil = (end: Time) =>
  Math.max(Math.floor((new Date(end).getTime() - Date.now()) / 1000), 0) || 0;

export const hoursUntilDate = (end: Time) => Math.floor(secondsUntil(end) / 3600);

/** The time left until then, at this moment. Text that is no date counts as over. */
export function countdown(end: Time): CountdownValue {
  const secondsUntilEnd = secondsUntil(end);
  const hoursUntilEnd = Math.floor(secondsUntilEnd / 3600);
  const hours = String(hoursUntilEnd);
  const minutes = twoDigits(Math.floor((secondsUntilEnd % 3600) / 60));
  const seconds = twoDigits(secondsUntilEnd % 60);
  return {
    a11yText: secondsUntilEnd
      ? t("ShoppingEvents.CountdownLabels.A11yText", { hours, minutes, seconds })
      : "",
    hoursUntilEnd,
    secondsUntilEnd,
    countdownComponents: [
      { type: "hours", value: hours },
      { type: "minutes", value: minutes },
      { type: "seconds", value: seconds },
    ],
  };
}

const twoDigits = (value: number) => String(value).padStart(2, "0");

export const timeLabel = (unit: TimeUnit) =>
  ({
    hours: t("ShoppingEvents.CountdownLabels.Hours"),
    minutes: t("ShoppingEvents.CountdownLabels.Minutes"),
    seconds: t("ShoppingEvents.CountdownLabels.Seconds"),
  })[unit];

/** Each value with its unit, as in "12h". */
export const getCountdown = ([hours, minutes, seconds]: readonly CountdownComponent[]) => ({
  hours: `${hours?.value ?? "0"}${timeLabel("hours")}`,
  minutes: `${minutes?.value ?? "00"}${timeLabel("minutes")}`,
  seconds: `${seconds?.value ?? "00"}${timeLabel("seconds")}`,
});

/** As in "Friday" and "9:05 PM EST": in English and the phone's time zone, like the server's texts about events. */
export function getFormattedDayAndTime(date: Time) {
  const moment = new Date(date);
  return {
    day: moment.toLocaleDateString("en-US", { weekday: "long" }),
    time: moment.toLocaleTimeString("en-US", {
      hour: "numeric",
      minute: "2-digit",
      timeZoneName: "short",
    }),
  };
}
