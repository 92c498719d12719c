/** A number of units, a price or a rate, to six decimals. */
type Millionths = bigint;
/** A product of two of them. */
type Worth = bigint;

const MILLION = 1_000_000n;

/** The quotient, rounded as people round: halves away from zero. */
function divide(value: bigint, divisor: bigint): bigint {
  const half = value < 0n ? -divisor / 2n : divisor / 2n;
  return (value + half) / divisor;
}

export const millionths = (value: number): Millionths => BigInt(Math.round(value * 1e6));
export const toNumber = (value: Millionths): number => Number(value) / 1e6;

export const worthOf = (amount: Millionths, price: Millionths): Worth => amount * price;

/** What a part of the units makes up of the worth of all. */
export const shareOf = (worth: Worth, part: Millionths, all: Millionths): Worth =>
  divide(worth * part, all);

/** In whole cents, after a change of currency. */
export const toCents = (worth: Worth, rate: Millionths = MILLION): number =>
  Number(divide(worth * rate * 100n, MILLION ** 3n));
