// These tests are slow, and several times slower on a busy machine.
jest.setTimeout(180_000);
