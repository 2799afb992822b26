/** A warning that nobody reads is a fault that nobody mends: an unexpected console.error fails the test that caused it. */
const logged: string[] = [];

beforeEach(() => {
    logged.length = 0;
    jest.spyOn(console, 'error').mockImplementation((...parts: unknown[]) => {
        logged.push(parts.map(String).join(' '));
    });
});

afterEach(() => {
    const wasReplaced = !jest.isMockFunction(console.error);
    jest.restoreAllMocks();
    if (!wasReplaced && logged.length > 0) {
        throw new Error(`This test logged an error: ${logged.join('\n')}`);
    }
});
