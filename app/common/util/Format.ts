const twoDigits = (number: number) => String(number).padStart(2, '0');

/** Durations in seconds, as texts and numbers for the screen. */
export class Format {
  /** "05:09" or, from an hour on, "01:05:09". Fractions of a second are dropped. */
  static formatTime(seconds: number): string {
    const whole = Math.max(0, Math.floor(seconds) || 0);
    const hours = Math.floor(whole / 3600);
    const clock = [Math.floor((whole % 3600) / 60), whole % 60];
    return (hours ? [hours, ...clock] : clock).map(twoDigits).join(':');
  }

  static getMinute(seconds: number): number {
    return Math.floor(seconds / 60);
  }
}

/** An amount written with two decimals, as "12.50", without its trailing zeros: 12.5. */
export function floatNoneZero(amount: string | number): number {
  return Number(amount);
}

const DIGITS = ['', '一', '二', '三', '四', '五', '六', '七', '八', '九'];

/** 1 to 40 as Chinese numerals; anything else comes back as it is. */
export function numberToChinese<T>(number: T): T | string {
  if (typeof number !== 'number' || !Number.isInteger(number) || number < 1 || number > 40) {
    return number;
  }
  const tens = Math.floor(number / 10);
  return (tens > 1 ? DIGITS[tens] : '') + (tens ? '十' : '') + DIGITS[number % 10];
}

/** 1 to 26 as "A" to "Z"; anything else comes back as it is. */
export function numberToEnglish<T>(number: T): T | string {
  if (typeof number !== 'number' || !Number.isInteger(number) || number < 1 || number > 26) {
    return number;
  }
  return String.fromCharCode('A'.charCodeAt(0) + number - 1);
}

/** The text on one line, without white space around it. */
export function trimAll<T extends string | null | undefined>(text: T): T | string {
  return text ? text.replace(/[\r\n]/g, '').trim() : text;
}
