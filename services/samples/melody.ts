const RATE = 8000;
const BYTES_PER_SECOND = RATE * 2;
const HEADER = 44;
/** The four chords of the melody that sample podcasts play, as semitones above the note A3. */
const CHORDS = [
  [0, 7, 12, 16],
  [-4, 3, 8, 12],
  [-7, 0, 5, 9],
  [-2, 5, 10, 14],
];
const CHORD_SECONDS = 2;

let loop: Buffer | undefined;

/** Synthesises eight seconds of plucked chords that loop seamlessly. */
function playLoop(): Buffer {
  const samples = CHORDS.length * CHORD_SECONDS * RATE;
  const buffer = Buffer.alloc(samples * 2);
  for (let sample = 0; sample < samples; sample += 1) {
    const time = sample / RATE;
    const chord = CHORDS[Math.floor(time / CHORD_SECONDS)];
    const level = chord.reduce((sum, step, index) => {
      const since = (time % CHORD_SECONDS) - index * 0.22;
      if (since < 0) return sum;
      const tone = Math.sin(2 * Math.PI * 220 * 2 ** (step / 12) * since);
      return sum + tone * Math.min(since * 80, 1) * Math.exp(-2.6 * since);
    }, 0);
    buffer.writeInt16LE(Math.round(level * 5500), sample * 2);
  }
  return buffer;
}

function header(length: number): Buffer {
  const buffer = Buffer.alloc(HEADER);
  buffer.write("RIFF", 0);
  buffer.writeUInt32LE(length - 8, 4);
  buffer.write("WAVEfmt ", 8);
  buffer.writeUInt32LE(16, 16);
  buffer.writeUInt16LE(1, 20);
  buffer.writeUInt16LE(1, 22);
  buffer.writeUInt32LE(RATE, 24);
  buffer.writeUInt32LE(BYTES_PER_SECOND, 28);
  buffer.writeUInt16LE(2, 32);
  buffer.writeUInt16LE(16, 34);
  buffer.write("data", 36);
  buffer.writeUInt32LE(length - HEADER, 40);
  return buffer;
}

/** Returns the size in bytes of a WAV file with the given duration. */
export const melodyLength = (seconds: number) => HEADER + seconds * BYTES_PER_SECOND;

/** Generates the bytes `from` to `to` (inclusive) of the WAV file that sample podcasts play. */
export function* melody(seconds: number, from: number, to: number): Generator<Buffer> {
  loop ??= playLoop();
  let place = from;
  if (place < HEADER) {
    yield header(melodyLength(seconds)).subarray(place, to + 1);
    place = HEADER;
  }
  while (place <= to) {
    const start = (place - HEADER) % loop.length;
    const part = loop.subarray(start, start + to - place + 1);
    yield part;
    place += part.length;
  }
}
