import type { Story } from "../../story.ts";

export const magazine: Story[] = [
  {
    id: 11001,
    section: "magazine",
    topic: "food",
    hours: 10,
    by: ["noa"],
    picture: "food | Geroosterde venkel met bruine boter en hazelnoot.",
    title: "Het restaurant met één tafel en een wachtlijst tot de lente",
    over: "Food",
    intro:
      "Chef Lotte Verbruggen kookt voor acht vreemden die elkaar na het dessert om een telefoonnummer vragen.",
    readMore: true,
    text: `
De tafel is van notelaar, vier meter lang en ouder dan de chef. Wie reserveert, krijgt geen uur maar een stoel. Wie ernaast zit, is een verrassing.

> Ik kook geen menu. Ik kook een gesprek. | Lotte Verbruggen | chef

## Eerst het brood

Er is geen kaart. Wel is er brood, dat je moet breken en doorgeven. "Wie brood heeft gedeeld, praat," zegt Verbruggen. Daarna volgen venkel, zeebaars en een taart waar niemand de naam van kent.

@image food | De zeebaars komt van één visser, die belt als hij iets heeft. | Nele Broos | 3/2

@location Tafel Acht | Vlierstraat 8 | Leuven | België | 50.8798 | 4.7005

% 8 | Stoelen | en geen enkele tegenover een muur

@slider Acht gangen | food | shop | home

@story 11002 | Zelf proberen? Zo maakt u de venkel

@links Reserveren = https://example.org/tafel-acht | De route = /mirelo/route

@audio 484 | Luister naar de chef

Een avond kost 95 euro, wijn inbegrepen. De afwas doet de gast die het laatst aankomt. Dat staat nergens, maar het gebeurt altijd.
`,
  },
  {
    id: 11002,
    section: "magazine",
    topic: "food",
    hours: 33,
    by: ["noa"],
    picture: "food | Venkel wordt zoet als u geduld hebt.",
    title: "Venkel met bruine boter en hazelnoot",
    over: "Recept",
    intro: "Vier ingrediënten, een halfuur en een huis dat naar koekjes ruikt.",
    text: `
- 2 grote venkelknollen
- 80 gram boter
- Een handvol hazelnoten
- Een halve citroen

Snij de venkel in dikke plakken en bak ze traag, tien minuten per kant. Niet duwen. Smelt intussen de boter tot ze bruin kleurt en naar noten ruikt.

Hak de hazelnoten grof, giet alles over elkaar en werk af met citroen. Wie geen venkel lust, heeft hem nooit lang genoeg gebakken.
`,
  },
  {
    id: 11003,
    section: "magazine",
    topic: "food",
    hours: 78,
    by: ["bas"],
    picture: "food | Een winters kaasbord hoeft maar drie kazen te tellen.",
    title: "Drie kazen zijn genoeg",
    over: "Food",
    intro: "Affineur Koen Raes legt uit waarom een vol kaasbord een teken van twijfel is.",
    text: `
"Een harde, een zachte en een die stinkt," zegt Koen Raes. "Al de rest is decoratie." Hij rijpt 900 kazen in een voormalige bankkluis in Kortrijk.

Haal ze twee uur vooraf uit de koelkast. Leg ze in volgorde van moed. En snij de punt er nooit af: dat is het lekkerste stuk, en iedereen aan tafel weet het.
`,
  },
  {
    id: 11004,
    section: "magazine",
    topic: "travel",
    hours: 12,
    by: ["bas"],
    picture: "lake | De nachttrein rijdt langs het meer als u net wakker wordt.",
    title: "In slaap vallen in Brussel, wakker worden in de bergen",
    over: "Reizen",
    intro: "De nachttrein is terug. Hij rammelt, hij is te warm en u wilt nooit meer vliegen.",
    text: `
Om 21.14 uur vertrekt hij van spoor 4, blauw en een beetje te oud. In de bar drinkt een professor thee met een fietskoerier. Om elf uur gaat het licht uit en begint het wiegen.

De truc is het bovenste bed. Het is er smal, maar u hoort er alleen de rails. Om zes uur schuift de conducteur een croissant onder de deur door. Buiten is alles wit.

% 89 euro | Een bed, enkele reis | ontbijt en uitzicht inbegrepen

@location Berghotel Sonnwies | Dorfplatz 3 | Mittelried | Oostenrijk | 47.1167 | 11.8833

Neem oordoppen mee, en een boek dat u niet uitleest.
`,
  },
  {
    id: 11005,
    section: "magazine",
    topic: "travel",
    hours: 102,
    by: ["noa"],
    picture: "beach | Buiten het seizoen is het strand van niemand.",
    title: "Waarom u in januari naar zee moet",
    over: "Reizen",
    intro: "Geen parkeerprobleem, geen ijsjes, geen muziek. Alleen wind en garnaalkroketten.",
    text: `
In juli delen 190 mensen een strook zand van honderd meter. In januari zijn dat er twee, en een daarvan is een hond.

Slaap in De Haan, wandel naar Wenduine en neem de tram terug als uw oren het begeven. De kroketten zijn dezelfde als in de zomer, maar de kok heeft tijd om ze te bakken.
`,
  },
  {
    id: 11006,
    section: "magazine",
    topic: "interior",
    hours: 15,
    by: ["noa"],
    picture: "home | De keuken staat in het midden, de muren zijn verdwenen.",
    title: "Wonen in 38 vierkante meter, met een piano",
    over: "Interieur",
    intro:
      "Architecte Sien Matthijs haalde alle deuren weg en kreeg er een muziekkamer voor terug.",
    text: `
Alles in het appartement doet twee dingen. De trap is een boekenkast, de bank een gastenbed, de keukentafel rolt over de badkuip. Alleen de piano is gewoon een piano.

"Mensen denken dat klein wonen gaat over weggooien," zegt Sien Matthijs. "Het gaat over kiezen wat mag blijven staan."

@slider Vijf hoeken van één kamer | home | gallery | office

De verbouwing kostte 61.000 euro. De buren vonden vooral de verhuis van de piano gedenkwaardig.
`,
  },
  {
    id: 11007,
    section: "magazine",
    topic: "design",
    hours: 37,
    by: ["bas"],
    picture: "home | De lamp weegt 90 gram en heeft geen schakelaar.",
    title: "Een lamp die u aanzet door hem een duwtje te geven",
    over: "Design",
    intro:
      "Ontwerper Jef Muylaert haatte schakelaars. Twaalf jaar later heeft hij er een weggelaten.",
    text: `
Duw tegen de lamp en ze schommelt zichzelf wakker. Hoe langer ze schommelt, hoe feller ze schijnt. Staat ze stil, dan dimt ze uit, precies lang genoeg om in bed te raken.

De eerste reeks van 500 stuks is verkocht. Katten blijken de belangrijkste doelgroep.
`,
  },
  {
    id: 11008,
    section: "magazine",
    topic: "car",
    hours: 49,
    by: ["bas"],
    picture: "car | De elektrische ombouw past onder de oude motorkap.",
    title: "Oldtimer zoekt stopcontact",
    over: "Auto",
    intro:
      "In een garage in Aalter krijgen klassiekers een elektrisch hart. Puristen komen kijken om boos te worden, en bestellen.",
    text: `
De motor ligt op een kussentje, als een uitgenomen kies. In de plaats komt een pakket van 30 kilowattuur en een stilte waar eigenaars even van moeten bekomen.

De ombouw kost 28.000 euro en is omkeerbaar. "Geen enkele klant heeft het ooit teruggevraagd," zegt garagist Wendy Blomme. "Wel het geluid. Dat verkopen we apart, via de luidsprekers."
`,
  },
  {
    id: 11009,
    section: "magazine",
    topic: "fashion",
    hours: 58,
    by: ["noa"],
    picture: "fashion | De jas van Atelier Noorderzon is gemaakt van zeildoek.",
    title: "Eén jas voor de rest van uw leven",
    over: "Mode",
    intro:
      "Atelier Noorderzon herstelt elke naad gratis, ook over dertig jaar. Dat verandert hoe je een jas maakt.",
    text: `
"Wie levenslang moet herstellen, naait beter," zegt Hilde Aspeslagh. Haar jassen zijn van afgedankt zeildoek, met knopen die aan vijf draden hangen in plaats van twee.

Ze kosten 690 euro. Klanten sturen ze terug met een brief erbij: deze scheur was in Lissabon, die vlek was onze dochter. De brieven gaan in de voering.
`,
  },
  {
    id: 11010,
    section: "magazine",
    topic: "architecture",
    hours: 82,
    by: ["bas"],
    picture: "city | Vanop 31 meter ziet u 's nachts de lichten van de stad.",
    title: "Slapen in een watertoren, douchen op 31 meter",
    over: "Architectuur",
    intro: "Zes jaar lang zei iedereen dat het niet kon. De brandweer zei het twee keer.",
    text: `
Een watertoren is gebouwd om vol te zijn. Leeg zingt hij. Architect Pim Saelens hing er zes houten kamers in als lades in een kast, los van de muur, zodat het zingen ophield.

Bovenaan staat een douche tussen vier ramen. Bij helder weer ziet u de zee. De zee ziet u ook.
`,
  },
  {
    id: 11011,
    section: "magazine",
    topic: "art",
    hours: 94,
    by: ["noa"],
    picture: "gallery | De installatie gebruikt 1.200 wekkers.",
    title: "Deze kunstenaar verzamelt ochtenden",
    over: "Kunst",
    intro:
      "Mila Devreese vroeg 1.200 mensen om hun wekker. Ze gaan allemaal af, maar nooit tegelijk.",
    text: `
In een oude sporthal in Deinze tikken 1.200 wekkers. Elk staat op het uur waarop zijn eigenaar het liefst wakker werd: 6.10 uur voor een visser, 11.45 uur voor een drummer.

Kom om zeven uur en het is oorverdovend. Kom om drie uur 's nachts en u hoort er één, van een verpleegster die daarna vrij had.
`,
  },
  {
    id: 11012,
    section: "magazine",
    topic: "sport",
    hours: 125,
    by: ["bas"],
    picture: "field | De loopclub traint zonder horloge.",
    title: "De loopclub waar tijd verboden is",
    over: "Sport",
    intro:
      "Geen horloges, geen schema's, geen applaus. De Slakken zijn met 340 en niemand weet wie de snelste is.",
    text: `
Elke zondag om tien uur, of daaromtrent, vertrekken ze aan de sluis. Wie praat, loopt goed. Wie hijgt, moet een mop vertellen.

Dokter Ilse Vrancken richtte de club op na haar derde loopblessure. Sindsdien is er één lid geblesseerd geraakt. Hij struikelde over een andere club.
`,
  },
  {
    id: 11013,
    section: "magazine",
    topic: "lifestyle",
    hours: 66,
    by: ["noa"],
    picture: "home | Een goede lijst past op een envelop.",
    title: "Het geluk van een korte lijst",
    over: "Lifestyle",
    intro:
      "Wij vroegen twintig drukke mensen wat ze dit jaar niet meer doen. Het antwoord dat vaakst terugkwam: antwoorden.",
    locked: true,
    text: `
Een chirurg stopte met nieuws voor de middag. Een burgemeester met 'even bellen'. Een moeder van vier met gestreken lakens, "en niemand is gestorven".

Opvallend: niemand miste wat hij schrapte. Wel misten ze de trots waarmee ze erover klaagden.
`,
  },
  {
    id: 11014,
    section: "magazine",
    topic: "lifestyle",
    hours: 110,
    by: ["noa"],
    picture: "paper | De grote kerstquiz van Mirelo.",
    title: "Speel de grote eindejaarsquiz van Mirelo",
    over: "Quiz",
    intro: "Twintig vragen over eten, reizen en mensen die het beter hadden moeten weten.",
    redirect: "/mirelo/quiz",
    text: "De quiz opent in een eigen venster.",
  },
  {
    id: 11015,
    section: "magazine",
    topic: "travel",
    hours: 42,
    by: ["noa", "bas"],
    picture: "beach | Het strand van Middelkerke, gezien vanuit de kusttram.",
    title: "Zevenenzestig kilometer zee voor 3 euro",
    mobile: {
      title: "67 kilometer zee voor 3 euro",
      intro: "Drie dagen in de kusttram, met veertien haltes, één contrabas en te veel garnalen.",
    },
    over: "Reizen",
    intro:
      "De kusttram doet er 2 uur en 24 minuten over. Wij deden er drie dagen over, en stapten veertien keer uit.",
    lead: "slider",
    sources: ["Kustarchief Wenduine"],
    text: `
@slider Van Knokke tot De Panne | beach | ship | harbour | canal

De eerste tram vertrekt om 5.04 uur in Knokke. Er zitten twee bakkers in, een verpleger en wij. Niemand kijkt naar zee, want die is er nog niet.

In Heist komt de zon op boven een parking. Het is mooier dan het klinkt. Een man met een metaaldetector toont zijn oogst: vier munten, een oorbel en een vork.

@youtube De zonsopgang boven Heist, zestig keer versneld

## Zeebrugge: koffie met kranen

In het zeemanshuis kost een koffie 1 euro en krijgt u er een verhaal bij. Het onze ging over een kok, een storm en 300 eieren.

De tram rijdt hier dwars door de haven. Links een rij nieuwe auto's, rechts een rij oude schepen, en in het midden een mevrouw met een taart.

@box 11016

Voorbij Blankenberge worden de gebouwen lager en de mensen luider. Een school stapt op. Een school stapt af. Er blijft één handschoen achter.

% 67 km | De langste tramlijn ter wereld | zeggen ze zelf, en wij spreken niemand tegen met zand in de schoenen

## De Haan: alsof er niets gebeurd is

Witte villa's, rode daken, geen torens. In 1889 schreef iemand op dat het hier laag moest blijven. Iedereen heeft geluisterd.

We slapen boven een bloemenwinkel. Het ontbijt is een mand die men aan een touw naar boven hijst. In januari is er [altijd een kamer vrij](/mirelo/waarom-u-in-januari-naar-zee-moet-11005.html).

> De zee is gratis. Daarom kijken zo weinig mensen er echt naar. | Rosa Dewaele | al 51 jaar strandredder

In Bredene eten we garnalen uit een papieren zak. De meeuwen weten hoe laat het is.

@tweet 1790410

@location Café De Laatste Halte | Zeedijk 12 | Oostende | België | 51.2344 | 2.9131

Oostende is een stad en gedraagt zich zo. We missen de tram, twee keer, omdat iemand in een café aan het orgel zat.

@html Tip
<p style="margin:0 8px;font-family:Georgia,serif;font-size:18px;text-align:center"><em>Tip van de bestuurder:</em> zit links achteraan. Daar draait de tram het langst naar zee.</p>

Tussen Raversijde en Middelkerke ligt het mooiste stuk. Zes kilometer rijdt de tram zo dicht bij het water dat de ramen zout worden.

@image beach | Bij storm likt de zee aan de sporen. | Nele Broos | 16/9

@ad midbanner

@audio 484 | Luister naar de tram bij windkracht 7

In Nieuwpoort steekt een jongen een brug over met een contrabas op zijn rug. Niemand vindt dat vreemd, ook de brug niet.

@slider Wat mensen meenemen naar zee | fashion | paper | food

## Wat in uw tas moet

- Een trui, ook in **augustus**
- Muntjes voor de telescoop in _Middelkerke_
- Een boek dat [zand verdraagt](https://example.org/boeken)

De trams rijden op stroom van Merwind {MERW}, zegt een sticker op het raam. Een meeuw heeft er een bril op gepikt.

@video 830

De laatste haltes heten naar dingen die er niet meer zijn: het casino, de vuurtoren, de melkerij.

In De Panne stopt het spoor in de duinen. De bestuurder loopt naar de andere kant van de tram, verzet zijn kussen en zegt: "Terug dan maar?"

@story 11005 | Nog meer zee

@links Dienstregeling = https://example.org/kusttram | De mooiste haltes = /mirelo/haltes
`,
  },
  {
    id: 11016,
    section: "magazine",
    topic: "travel",
    hours: 168,
    by: ["bas"],
    picture: "harbour | De eerste tram van de dag, ergens voorbij Zeebrugge.",
    title: "Zo reist u als een bestuurder",
    over: "Reizen",
    intro: "Drie raadgevingen van iemand die de zee 11.000 keer voorbijreed.",
    text: `
## Zo reist u als een bestuurder

**Stap in waar niemand instapt.** De halte vóór de drukke halte heeft altijd plaats.

@image harbour | Links is de zee, rechts staat de rest. | Nele Broos | 3/2

> Wie haast heeft, neemt de trein. | Gerda Maes | 26 jaar kusttram
`,
  },
];
