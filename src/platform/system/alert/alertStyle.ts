export const alertStyle = `
.alert {
  box-sizing: border-box;
  width: min(20em, 100vw - 32px);
  padding: 0;
  border: 0;
  border-radius: 14px;
  overflow: auto;
  background: light-dark(#fff, #2a2a2c);
  color: light-dark(#111, #fff);
  font-family: TextSans-Regular, system-ui, sans-serif;
  line-height: 1.35;
  text-align: center;
  box-shadow: 0 12px 40px rgba(0, 0, 0, 0.3);
}
.alert::backdrop { background: rgba(0, 0, 0, 0.48); }
.alert h2 {
  margin: 20px 20px 0;
  font-family: TextSans-Bold, system-ui, sans-serif;
  font-size: 1.0625em;
  font-weight: normal;
}
.alert p { margin: 6px 20px 0; font-size: 0.875em; white-space: pre-line; }
.alert div { display: flex; flex-wrap: wrap; margin-top: 20px; }
.alert button {
  flex: 1 1 45%;
  min-height: 44px;
  padding: 8px;
  border: 0;
  border-top: 1px solid #8884;
  background: none;
  color: inherit;
  font: inherit;
  cursor: pointer;
}
.alert button + button { border-left: 1px solid #8884; }
.alert button:hover { background: light-dark(#f5f5f5, #38383a); }
.alert button:focus-visible { outline: 2px solid currentColor; outline-offset: -4px; }
.alert .cancel { font-family: TextSans-Bold, system-ui, sans-serif; }
.alert .destructive { color: light-dark(#b3261e, #ff9a90); }
@media (prefers-reduced-motion: no-preference) {
  .alert[open] { animation: alert 0.15s ease-out; }
  @keyframes alert { from { opacity: 0; transform: scale(1.06); } }
}
`;
