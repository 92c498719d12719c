// Pages take their time, on a busy machine a multiple of it.
jest.setTimeout(180_000);
