import { writerOf } from "./authors.ts";
import { image } from "./images.ts";
import { inLanguage, type World } from "./world.ts";

/** An author on the wire, with a portrait for those who have one. */
export function author(world: World, key: string) {
  const { firstName, lastName, role, portrait } = writerOf(world.brand, key);
  const number = [...key].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 100_000;
  return {
    firstName,
    lastName,
    ...(role && { function: inLanguage(world.brand, role) }),
    ...(portrait && {
      embedded: {
        images: [image(world, `urn:image:${number}`, portrait, ["0/0", "1/1"])],
      },
    }),
  };
}
