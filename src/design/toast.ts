type Listener = (text: string) => void;

const listeners = new Set<Listener>();

/** Shows a short message over the app for a moment. Callable from anywhere. */
export function showToast(text: string): void {
  for (const listener of listeners) listener(text);
}

export function onToast(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
