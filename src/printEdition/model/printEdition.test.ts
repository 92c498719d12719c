import { arrangeKiosk, PrintEditionTokenMapper, readPublications } from "./printEdition";

// The mapper logs invalid responses, which would clutter the test output.
jest.spyOn(console, "log").mockImplementation(() => {});

const list = (...ids: number[]) => ({
  success: true,
  publications: ids.map((id) => ({ id, promospotDate: '"2026"-12-25"' })),
});

test("a newspaper is read whole or not at all", () => {
  const edition = { id: 7, publicationDate: '"2026-12-25"' };
  expect(readPublications(list(71), edition)).toEqual([
    { id: 71, promospotDate: "2026-12-25", contentPackageId: 7, publicationDate: "2026-12-25" },
  ]);
  const { publications } = list(71);
  const broken = { success: true, publications: [...publications, { id: 72 }] };
  for (const answer of [broken, { publications }, { success: true }, undefined])
    expect(() => readPublications(answer, edition)).toThrow();
  expect(() => readPublications(list(71), { id: 7 })).toThrow();
});

test.each([[{ success: true, tokens: [] }], [{ tokens: [{ token: "a" }] }], ["<html>"], [null]])(
  "%j has no edition token",
  (answer) => expect(() => PrintEditionTokenMapper.map(answer)).toThrow("Invalid Edition Token"),
);

test("the newest paper comes first and supplements are separate, even if the newest is one", () => {
  const ids = (all: { id?: number }[]) => all.map(({ id }) => id);
  const publications = readPublications(list(1, 2, 3, 4));
  const kiosk = arrangeKiosk(publications, readPublications(list(1, 3)));
  expect([kiosk.main.id, ids(kiosk.supplements), ids(kiosk.archive)]).toEqual([1, [1, 3], [2, 4]]);
});
