/** A seeded random number generator: the same seed text always gives the same numbers. */
export class Random {
  private state = 2166136261;

  constructor(seed: string) {
    // The random generator hashes its seed twice, so that similar seeds give different numbers.
    for (const character of seed + seed)
      this.state = Math.imul(this.state ^ character.charCodeAt(0), 16777619);
    this.state ^= this.state >>> 15;
  }

  /** Returns a pseudo-random number from 0 up to, but not including, 1. */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let value = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return ((value ^ (value >>> 14)) >>> 0) / 2 ** 32;
  }

  between(from: number, to: number): number {
    return from + (to - from) * this.next();
  }

  whole(from: number, to: number): number {
    return Math.floor(this.between(from, to + 1));
  }

  chance(probability: number): boolean {
    return this.next() < probability;
  }

  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.next() * list.length)];
  }
}
