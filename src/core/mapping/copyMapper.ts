import { Mapper } from "./Mapper";
import { copyObjectProperties } from "./properties";

/** A mapper that takes fields over under their own names. */
export const copyMapper = <Result extends object>(
  name: string,
  requiredKeys: readonly (keyof Result & string)[],
  optionalKeys: readonly (keyof Result & string)[] = [],
): Mapper<Result> =>
  new Mapper<Result>(name, (json) => copyObjectProperties(json, requiredKeys, optionalKeys));
