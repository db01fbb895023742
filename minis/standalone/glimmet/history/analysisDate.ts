/** As the mini's texts: in English, whatever the phone speaks. */
export function analysisDate(date: string, options: Intl.DateTimeFormatOptions) {
  const moment = new Date(date);
  return Number.isNaN(moment.getTime()) ? "an unknown day" : moment.toLocaleString("en-US", options);
}
