const sides = "bottom left right top".split(" ");
const corners = "bottom-left bottom-right top-left top-right".split(" ");

const lengths = new Set([
  "border-radius",
  "border-width",
  ...sides.map((side) => `border-${side}-width`),
  ...corners.map((corner) => `border-${corner}-radius`),
]);

const alignments = new Set(
  "flex-start flex-end center space-between space-around space-evenly".split(" "),
);

// The CSS colour names that are allowed in an article's inline styles.
const colorNames = new Set(
  (
    "aliceblue antiquewhite aqua aquamarine azure beige bisque black blanchedalmond blue " +
    "blueviolet brown burlywood cadetblue chartreuse chocolate coral cornflowerblue cornsilk " +
    "crimson darkblue darkcyan darkgoldenrod darkgray darkgreen darkgrey darkkhaki darkmagenta " +
    "darkolivegreen darkorange darkorchid darkred darksalmon darkseagreen darkslateblue " +
    "darkslategray darkslategrey darkturquoise darkviolet deeppink deepskyblue dimgray dimgrey " +
    "dodgerblue firebrick floralwhite forestgreen fuchsia gainsboro ghostwhite gold goldenrod " +
    "gray green greenyellow grey honeydew hotpink indianred indigo ivory khaki lavender " +
    "lavenderblush lawngreen lemonchiffon lightblue lightcoral lightcyan lightgoldenrodyellow " +
    "lightgray lightgreen lightgrey lightpink lightsalmon lightseagreen lightskyblue " +
    "lightslategray lightslategrey lightsteelblue lightyellow lime limegreen linen maroon " +
    "mediumaquamarine mediumblue mediumorchid mediumpurple mediumseagreen mediumslateblue " +
    "mediumspringgreen mediumturquoise mediumvioletred midnightblue mintcream mistyrose " +
    "moccasin navajowhite navy oldlace olive olivedrab orange orangered orchid palegoldenrod " +
    "palegreen paleturquoise palevioletred papayawhip peachpuff peru pink plum powderblue " +
    "purple rebeccapurple red rosybrown royalblue saddlebrown salmon sandybrown seagreen " +
    "seashell sienna silver skyblue slateblue slategray slategrey snow springgreen steelblue " +
    "tan teal thistle tomato turquoise violet wheat white whitesmoke yellow yellowgreen"
  ).split(" "),
);

const colorPattern =
  /^(#([\da-f]{3}|[\da-f]{4}|[\da-f]{6}|[\da-f]{8})|(rgb|hsl)a?\((-?\d+%?[,\s]+){2,3}[\d.]+%?\))$/;

const isColor = (value: string): boolean => colorNames.has(value) || colorPattern.test(value);

const isOpacity = (value: string): boolean => {
  const opacity = Number.parseFloat(value);
  return opacity >= 0 && opacity <= 1;
};

const rules = new Map([
  ["opacity", isOpacity],
  ["background-color", isColor],
  ["border-color", isColor],
  ["color", isColor],
  ["justify-content", (value: string) => alignments.has(value)],
]);

/** Returns the sanitised CSS declaration, or an empty list if it is not allowed. */
function validateDeclaration(declaration: string): string[] {
  const parts = declaration.split(":").map((part) => part.trim().toLowerCase());
  if (parts.length !== 2) return [];
  const [property, value] = parts;
  const isAccepted = rules.get(property);
  if (isAccepted) return isAccepted(value) ? [`${property}:${value}`] : [];
  // The article screen renders CSS lengths in points, so a unit such as "px" is removed.
  const length = lengths.has(property) ? Number.parseFloat(value) : 0;
  return length ? [`${property}:${length}`] : [];
}

export const validateStyle = (style: string): string =>
  style.split(";").flatMap(validateDeclaration).join(";");
