import { createHash } from "node:crypto";
import { sha256Hex } from ".";

test("the digest is SHA-256 for texts of every length and of any script", () => {
  const characters = [..."aé€😀".repeat(75)];
  const texts = characters.map((_, length) => characters.slice(0, length).join(""));
  for (const text of [...texts, "x".repeat(1_000_000)]) {
    expect(sha256Hex(text)).toBe(createHash("sha256").update(text, "utf8").digest("hex"));
  }
});
