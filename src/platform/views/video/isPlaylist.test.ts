import { isPlaylist } from "./isPlaylist";

test.each([
  { address: "https://films.test/1.M3U8?token=a.mp4", expected: true },
  { address: "https://films.test/1", expected: false },
  { address: "https://films.test/1", isStream: true, expected: true },
  { address: "https://films.test/v1.2", isStream: true, expected: true },
  { address: "https://films.test/1?token=a.b.c", isStream: true, expected: true },
  { address: "https://films.test/1.mp4?width=640", isStream: true, expected: false },
  { address: "https://films.test/1.mov", isStream: true, expected: false },
])("the address $address leads to a playlist: $expected", ({ address, isStream, expected }) => {
  expect(isPlaylist({ address, isStream })).toBe(expected);
});
