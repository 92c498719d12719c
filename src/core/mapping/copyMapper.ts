import { Mapper } from "./Mapper";
import { copyObjectProperties } from "./properties";

/** Creates a mapper that copies fields without renaming them. */
export const copyMapper = <Result extends object>(
  name: string,
  requiredKeys: readonly (keyof Result & string)[],
  optionalKeys: readonly (keyof Result & string)[] = [],
): Mapper<Result> =>
  new Mapper<Result>(name, (json) => copyObjectProperties(json, requiredKeys, optionalKeys));
