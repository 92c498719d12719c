// Pages take their time.
jest.setTimeout(60_000);
// Some tests look at the clock: a busy machine may be late once, the app never twice.
jest.retryTimes(1);
