// Pages take their time.
jest.setTimeout(60_000);
