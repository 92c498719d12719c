const HINT = "//# allFunctionsCalledOnLoad\n";

/**
 * A browser that knows the hint compiles a script on another thread while it still arrives. Without
 * it the first visit spends a fifth of its time on compiling one function after the other.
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
