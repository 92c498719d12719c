/** A share quantity, price or exchange rate, stored as a whole number of millionths. */
type Millionths = bigint;
/** The value of a holding: its number of shares times the share price, both in millionths. */
type Worth = bigint;

const MILLION = 1_000_000n;

/** Divides and rounds to the nearest integer. Halves are rounded away from zero. */
function divide(value: bigint, divisor: bigint): bigint {
  const half = value < 0n ? -divisor / 2n : divisor / 2n;
  return (value + half) / divisor;
}

export const millionths = (value: number): Millionths => BigInt(Math.round(value * 1e6));
export const toNumber = (value: Millionths): number => Number(value) / 1e6;

export const worthOf = (amount: Millionths, price: Millionths): Worth => amount * price;

/** Returns the proportional value of a part of a holding: `worth` * `part` / `all`, rounded. */
export const shareOf = (worth: Worth, part: Millionths, all: Millionths): Worth =>
  divide(worth * part, all);

/** Converts a holding's value to another currency at `rate`, and rounds it to whole cents. */
export const toCents = (worth: Worth, rate: Millionths = MILLION): number =>
  Number(divide(worth * rate * 100n, MILLION ** 3n));
