import { clean, INVALID_OPTIONAL, type Json, optional } from "./optional";

/** The object that a JSON mapping function returns. TypeScript checks only its field names. */
type Draft<Result> = { [Field in keyof Result]?: unknown };

type Step<Result, Context> = (
  json: Json,
  /**
   * The server's JSON, wrapped so that reading a missing key returns the `INVALID_OPTIONAL` marker
   * instead of undefined.
   */
  view: Json,
  context: Context,
  /**
   * The item's index in the array, when the mapping function is called for each item of a JSON
   * array.
   */
  index?: number,
) => Draft<Result> | undefined;

/** JSON that fails to map is logged up to this length, so that one bad feed cannot fill the log. */
const LOGGED_LENGTH = 2000;

/**
 * Converts JSON from the server into typed records with the given mapping function. If the function
 * throws, `map` rethrows the error, whereas `mapArray` leaves the invalid item out of its result.
 */
export class Mapper<Result, Context = undefined> {
  constructor(
    readonly name: string,
    private readonly _map: Step<Result, Context>,
    /** For personal data, a mapping failure logs only the JSON's keys, not its values. */
    private readonly isPersonal = false,
  ) {}

  /**
   * Maps one JSON object to its model. An error is logged and then rethrown; if `swallow` is set,
   * undefined is returned instead of rethrowing.
   */
  map(json: unknown, swallow = false, context?: Context): Result | undefined {
    try {
      return this.mapOrThrow(json, context);
    } catch (error) {
      console.log(
        `Caught an error in ${this.name}.map():`,
        String(error),
        "data: ",
        this.log(json),
      );
      return Mapper.bubbleOrThrow(error, swallow);
    }
  }

  static bubbleOrThrow(error: unknown, swallow = false): undefined {
    if (!swallow) throw error;
  }

  /**
   * Maps each item of a JSON array and never throws. Returns undefined if the value is not an
   * array.
   */
  mapArray(list: unknown, context?: Context): Result[] | undefined {
    if (list === INVALID_OPTIONAL) return INVALID_OPTIONAL;
    if (!Array.isArray(list)) return undefined;
    const items = list.filter((item) => item !== null && item !== undefined);
    return clean(items.map((item, index) => this.mapQuietly(item, context, index))) as Result[];
  }

  private mapQuietly(json: unknown, context?: Context, index?: number): Result | undefined {
    try {
      return this.mapOrThrow(json, context, index);
    } catch {
      return undefined;
    }
  }

  private mapOrThrow(json: unknown, context?: Context, index?: number): Result | undefined {
    if (json === INVALID_OPTIONAL) return INVALID_OPTIONAL;
    if (typeof json !== "object" || !json) throw new Error(`Missing object for ${this.name}`);
    const source = json as Json;
    return clean(this._map(source, optional(source), context as Context, index)) as Result;
  }

  private log(json: unknown): string | undefined {
    const data = this.isPersonal && json ? Object.keys(json) : json;
    return JSON.stringify(data)?.slice(0, LOGGED_LENGTH);
  }
}
