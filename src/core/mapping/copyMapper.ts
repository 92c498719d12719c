import { copyTexts } from "./copyTexts";
import { Mapper } from "./Mapper";

/** Creates a mapper that copies texts without renaming them. */
export const copyMapper = <Result extends object>(
  name: string,
  requiredKeys: readonly (keyof Result & string)[],
  optionalKeys: readonly (keyof Result & string)[] = [],
): Mapper<Result> =>
  new Mapper<Result>(
    name,
    (json) => copyTexts(json, requiredKeys, optionalKeys) as Partial<Result>,
  );
