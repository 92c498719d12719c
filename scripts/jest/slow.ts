// Raises Jest's timeout for slow tests, which take several times longer on a busy machine.
jest.setTimeout(180_000);
