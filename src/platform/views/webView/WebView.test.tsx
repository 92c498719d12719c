import { render } from "@testing-library/react";
import { useLayoutEffect } from "react";
import { WebView } from ".";

const source = { html: "<p>Text</p>" };

/** Posts its height as early as Safari lets it: as soon as the iframe is in the document. */
function QuickPage({ onMessage }: { onMessage: (text: string) => void }) {
  useLayoutEffect(() => {
    const page = document.querySelector("iframe")?.contentWindow;
    window.dispatchEvent(new MessageEvent("message", { source: page, data: { text: "400" } }));
  }, []);
  return <WebView source={source} title="Embed" onMessage={onMessage} />;
}

test("the app hears a page that posts its height at once", () => {
  const onMessage = jest.fn();
  render(<QuickPage onMessage={onMessage} />);
  expect(onMessage.mock.calls).toEqual([["400"]]);
});
