const HINT = "//# allFunctionsCalledOnLoad\n";

/**
 * Adds a hint that makes the browser compile a script in the background while it downloads. Without
 * the hint, a first visit spends a fifth of its time compiling functions one by one.
 */
function compileOnArrival(serializer) {
  const serialize = serializer.customSerializer;
  const withHint = async (entry, modules, graph, options) => {
    const output = await serialize(entry, modules, graph, options);
    if (graph.transformOptions.platform !== "web" || !output.artifacts) return output;
    const artifacts = output.artifacts.map((file) =>
      file.type === "js" ? { ...file, source: HINT + file.source } : file,
    );
    return { ...output, artifacts };
  };
  serializer.customSerializer = Object.assign(withHint, serialize);
}

module.exports = { compileOnArrival };
