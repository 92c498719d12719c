import { delay, race, type Steps, take } from "./effects";

/** The Redux action types that stop the running polling loops. Each type has at most one loop. */
const WorkerRepo = new Set<string>();

/** Repeats `run`, pausing `seconds` between runs, until the stop action is dispatched. */
export function* pollUntil(stopType: string, run: () => Steps, seconds: number): Steps {
  if (WorkerRepo.has(stopType)) return;
  WorkerRepo.add(stopType);
  try {
    yield* race({ stopped: take(stopType), polling: repeat(run, seconds) });
  } finally {
    WorkerRepo.delete(stopType);
  }
}

function* repeat(run: () => Steps, seconds: number): Steps {
  for (;;) {
    yield* run();
    yield* delay(seconds * 1000);
  }
}
