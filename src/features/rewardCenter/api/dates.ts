const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const ISO_DATE = /^(\d{4})-(\d\d)-(\d\d)(?:[T ](.+))?$/;

/** The day that an ISO 8601 text names. Without a time it is the same day in every time zone. */
const readDay = (text: unknown) => {
  const [, year, month, day, time] = ISO_DATE.exec(String(text)) ?? [];
  // `Date` would turn 30 February into a day of March.
  if (new Date(Number(year), Number(month) - 1, Number(day)).getMonth() !== Number(month) - 1) return undefined;
  const date = new Date(`${year}-${month}-${day}T${time ?? '12:00:00'}`);
  return Number.isNaN(date.getTime()) ? undefined : date;
};

const twoDigits = (number: number) => String(number).padStart(2, '0');

/** "05 Mar 2025", or false for an invalid date. */
export const formatLoyaltyExpiry = (text: unknown) => {
  const date = readDay(text);
  return date ? `${twoDigits(date.getDate())} ${MONTHS[date.getMonth()]} ${date.getFullYear()}` : false;
};

/** "05/03/2025"; an invalid date is returned unchanged. */
export const formatHistoryDate = (text: string) => {
  const date = readDay(text);
  return date ? `${twoDigits(date.getDate())}/${twoDigits(date.getMonth() + 1)}/${date.getFullYear()}` : text;
};
