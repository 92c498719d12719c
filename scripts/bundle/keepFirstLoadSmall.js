const files = require("@expo/metro-config/build/serializer/computeChunkFilenames");

const { precomputeChunkFilenames } = files;

/**
 * Expo's bundler puts every module that two lazy screens share into a common chunk that loads at
 * startup, so each new screen would slow startup down. This file limits the common chunk to the
 * modules that the first screens need. Any other shared module is copied into each screen's chunk;
 * Metro ignores later copies, so no module runs twice.
 */
function keepFirstLoadSmall(firstScreens) {
  files.precomputeChunkFilenames = (options) => {
    const common = [...options.chunks].find((chunk) => chunk.isVendor && chunk.deps.size > 0);
    if (common) splitCommonChunk(common, options, firstScreens);
    return precomputeChunkFilenames(options);
  };
}

function splitCommonChunk(common, { chunks, chunksByPath }, firstScreens) {
  const modules = common.graph.dependencies;
  const screens = [...chunks].filter((chunk) => chunk.isAsync && !chunk.sealed);
  const first = firstScreens.map((path) => {
    const screen = screens.find((chunk) => [...chunk.entries].some((it) => it.path.endsWith(path)));
    if (!screen) throw new Error(`No file of its own for the first screen ${path}`);
    return screen;
  });
  const kept = reach(
    first.flatMap((chunk) => [...chunk.entries]),
    modules,
  );
  const moved = [...common.deps].filter((module) => !kept.has(module));

  // A module that is imported both lazily and statically also needs a chunk of its own.
  const lazy = new Set(
    [...modules.values()]
      .flatMap((module) => [...module.dependencies.values()])
      .filter(isLazy)
      .map((dependency) => dependency.absolutePath),
  );
  for (const module of moved) {
    if (!lazy.has(module.path) || screens.some((chunk) => chunk.entries.has(module))) continue;
    const Chunk = common.constructor;
    const screen = new Chunk(module.path, new Set([module]), common.graph, common.options, true);
    screen.requiredChunks = new Set(common.requiredChunks);
    chunks.add(screen);
    chunksByPath.set(module.path, screen);
    screens.push(screen);
  }

  for (const screen of screens) {
    const needed = reach(screen.entries, modules);
    for (const module of moved) if (needed.has(module)) screen.deps.add(module);
  }
  for (const module of moved) common.deps.delete(module);
}

const isLazy = (dependency) => Boolean(dependency.data.data.asyncType);

/** Returns the given entry modules and all modules that they import statically. */
function reach(entries, modules) {
  const reached = new Set(entries);
  for (const module of reached) {
    for (const dependency of module.dependencies.values()) {
      const next = !isLazy(dependency) && modules.get(dependency.absolutePath);
      if (next) reached.add(next);
    }
  }
  return reached;
}

module.exports = { keepFirstLoadSmall };
