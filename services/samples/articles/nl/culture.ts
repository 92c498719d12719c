/*
 * Offers Dutch sample culture stories as a static array of records, ordered by rising hours from 7
 * to 145. Their bodies are the plain case of the article format: paragraphs split by blank lines,
 * with no @ lines, no headings and no codes in braces, so nothing here refers to another story by
 * id. The exception in layout is 10603, an interview that adds bold questions and one quotation
 * line. Importers receive the array itself rather than a fresh copy, so sorting or editing it in
 * place would change it for every other importer in the same program.
 */
import type { Story } from "../../story.ts";

/**
 * Each body opens with a line break after the backtick and closes with one before it, so the
 * string starts and ends with a newline that code comparing or measuring text must allow for. In
 * 10603 the interview form is stated twice, by type and by the label in over, and its questions
 * are whole paragraphs in ** with the answers in the next paragraph, so the blank lines between
 * them matter. Its title contains single quotes, which is why the outer quotes are double. The
 * budget in 10604 has to add up: 24.000 plus 9.000 minus 31.000 leaves the 2.000 euro it mentions.
 */
export const culture: Story[] = [
  {
    id: 10601,
    section: "culture",
    hours: 7,
    by: ["lien"],
    picture: "stage | De grote zaal van het Scheldetheater na de verbouwing.",
    title: "Het Scheldetheater heropent met stilte",
    intro:
      "Na vier jaar werken en 61 miljoen euro begint het nieuwe seizoen met een concert van acht minuten zonder noten.",
    text: `
De akoestiek van de oude zaal was berucht. Op rij dertien hoorde je de hoorns dubbel en de sopraan niet. Nu hangen er 4.200 eiken latten aan het plafond, elk in een andere hoek.

Om te tonen dat het werkt, opent het theater met stilte. Acht minuten lang zit het orkest klaar en speelt niet. "Je hoort je buurman knipperen," zegt artistiek leider Wannes Tijtgat.

Daarna volgt gewoon een symfonie. Op rij dertien zijn er nog kaarten.
`,
  },
  {
    id: 10602,
    section: "culture",
    hours: 40,
    by: ["lien"],
    picture: "gallery | Het doek hing dertig jaar boven een radiator.",
    title: "Kringloopwinkel verkoopt schilderij voor 15 euro, expert schat het op 400.000",
    intro: "De koper wil de winkel laten meedelen. De winkel wil vooral weten wie het bracht.",
    text: `
Tussen een broodrooster en een wandbord met een molen hing een klein zeegezicht. Kathleen Ooms vond de lijst mooi en betaalde 15 euro.

Onder de lijst zat een etiket van een galerie uit Oostende, gesloten in 1912. Veilinghuis Van Hoorebeke herkende de hand van Alida Merckx, een schilderes van wie maar negen doeken bekend zijn. Dit is het tiende.

Ooms wil de helft van de opbrengst aan de kringloop schenken. Die zoekt intussen de vorige eigenaar. Er hebben zich al elf mensen gemeld.
`,
  },
  {
    id: 10603,
    section: "culture",
    hours: 70,
    by: ["lien"],
    picture: "man | Schrijver Teun Wijffels bewaart elk kasticket.",
    title: "'Een roman is een boekhouding van wat er niet gebeurd is'",
    over: "Interview",
    intro:
      "Teun Wijffels was negentien jaar accountant. Zijn debuut over een vervalste balans is de verrassing van het najaar.",
    type: "interview",
    text: `
**Uw hoofdpersoon vervalst cijfers uit liefde. Komt dat vaak voor?**

"Vaker dan uit hebzucht. Wie voor zichzelf steelt, maakt fouten. Wie het voor iemand anders doet, werkt netjes."

**U schreef het boek tussen januari en maart, de drukste maanden van een accountant.**

"Dan staat het hoofd op scherp. In juli schrijf ik alleen postkaarten."

> Elke balans klopt. Dat is precies het verdachte eraan. | Teun Wijffels | schrijver

**Er komt een film.**

"Ja. Ze vroegen of er een achtervolging in kon. Ik heb er een btw-controle in gezet."
`,
  },
  {
    id: 10604,
    section: "culture",
    hours: 145,
    by: ["lien"],
    picture: "skyline | Het festival speelt op daken, in liften en één keer in een silo.",
    title: "Waarom het kleinste festival van het land altijd winst maakt",
    intro:
      "Er zijn 300 kaarten, geen vips en de artiesten slapen bij de buren. Het overschot gaat naar regenjassen.",
    text: `
Dakgoot heet het, en meer dan 300 mensen passen er niet op. Het festival speelt al elf jaar op platte daken in Gent, telkens een ander, telkens pas op de dag zelf bekend.

De begroting past op één blad: 24.000 euro aan kaarten, 9.000 aan soep, 31.000 aan kosten. Blijft 2.000 euro over. Daarvan koopt de organisatie regenjassen, die mensen na afloop vergeten terug te geven.

Grote festivals kwamen al kijken hoe het moet. "Minder mensen," antwoordde organisator Bieke Torfs. Ze bleven niet lang.
`,
  },
];
