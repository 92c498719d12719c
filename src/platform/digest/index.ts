/** The first 32 bits behind the point, from which the algorithm takes its constants. */
const fraction = (value: number) => ((value % 1) * 2 ** 32) | 0;

const primes: number[] = [];
for (let number = 2; primes.length < 64; number++) {
  if (primes.every((prime) => number % prime !== 0)) primes.push(number);
}
const START = primes.slice(0, 8).map((prime) => fraction(Math.sqrt(prime)));
const ROUNDS = Int32Array.from(primes, (prime) => fraction(Math.cbrt(prime)));

const turn = (word: number, bits: number) => (word >>> bits) | (word << (32 - bits));

/** Writes the text in UTF-8 and gives the number of bytes. */
function encode(text: string, bytes: Uint8Array): number {
  let length = 0;
  for (let index = 0; index < text.length; index++) {
    const code = text.codePointAt(index) as number;
    if (code < 0x80) {
      bytes[length++] = code;
      continue;
    }
    const extra = code < 0x800 ? 1 : code < 0x10000 ? 2 : 3;
    bytes[length++] = (0xff00 >> (extra + 1)) | (code >> (6 * extra));
    for (let rest = extra - 1; rest >= 0; rest--) {
      bytes[length++] = 0x80 | ((code >> (6 * rest)) & 0x3f);
    }
    // The second half of a character beyond the first 65,536.
    if (extra === 3) index++;
  }
  return length;
}

/** The text's bytes, a 1 bit, zeros and the length in bits: a whole number of 64-byte blocks. */
function toBlocks(text: string): DataView {
  const bytes = new Uint8Array(text.length * 3 + 73);
  const length = encode(text, bytes);
  const end = Math.ceil((length + 9) / 64) * 64;
  bytes[length] = 0x80;
  const view = new DataView(bytes.buffer, 0, end);
  view.setUint32(end - 8, Math.floor(length / 2 ** 29));
  view.setUint32(end - 4, length * 8);
  return view;
}

/**
 * The SHA-256 digest of the text's UTF-8 bytes as 64 lowercase hexadecimal digits, at once: the
 * browser's own digest answers later, and only on secure pages.
 */
export function sha256Hex(text: string): string {
  const blocks = toBlocks(text);
  const hash = Int32Array.from(START);
  const words = new Int32Array(64);
  for (let block = 0; block < blocks.byteLength; block += 64) {
    let [a = 0, b = 0, c = 0, d = 0, e = 0, f = 0, g = 0, h = 0] = hash;
    for (let round = 0; round < 64; round++) {
      if (round < 16) {
        words[round] = blocks.getInt32(block + round * 4);
      } else {
        const early = words[round - 15] as number;
        const late = words[round - 2] as number;
        const mixed =
          (turn(early, 7) ^ turn(early, 18) ^ (early >>> 3)) +
          (turn(late, 17) ^ turn(late, 19) ^ (late >>> 10));
        words[round] = mixed + (words[round - 16] as number) + (words[round - 7] as number);
      }
      const first =
        h +
        (turn(e, 6) ^ turn(e, 11) ^ turn(e, 25)) +
        ((e & f) ^ (~e & g)) +
        (ROUNDS[round] as number) +
        (words[round] as number);
      const second = (turn(a, 2) ^ turn(a, 13) ^ turn(a, 22)) + ((a & b) ^ (a & c) ^ (b & c));
      h = g;
      g = f;
      f = e;
      e = (d + first) | 0;
      d = c;
      c = b;
      b = a;
      a = (first + second) | 0;
    }
    [a, b, c, d, e, f, g, h].forEach((word, index) => {
      hash[index] = (hash[index] as number) + word;
    });
  }
  return Array.from(hash, (word) => (word >>> 0).toString(16).padStart(8, "0")).join("");
}
