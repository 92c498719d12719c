import { isRecord } from "./isRecord";

/**
 * Lays what has changed in this tab over what another one has stored meanwhile, field by field, so
 * that neither undoes the other's work.
 */
export function mergeChanges(before: unknown, now: unknown, stored: unknown): unknown {
  if (stored === before) return now;
  if (now === before && stored !== undefined) return stored;
  if (!isRecord(before) || !isRecord(now) || !isRecord(stored)) return now;
  // Emptied is emptied, also of what this tab has never seen.
  if (Object.keys(now).length === 0) return now;

  const merged: Record<string, unknown> = {};
  for (const name of new Set([...Object.keys(stored), ...Object.keys(now)])) {
    const isRemovedHere = !(name in now) && name in before;
    const isRemovedThere = !(name in stored) && name in before && now[name] === before[name];
    if (isRemovedHere || isRemovedThere) continue;
    merged[name] = name in now ? mergeChanges(before[name], now[name], stored[name]) : stored[name];
  }
  return merged;
}
