/** Waits for something that happens over the network. Says what it waited for when it doesn't. */
export async function waitUntil(description: string, condition: () => boolean, timeoutMs = 5000): Promise<void> {
    const end = Date.now() + timeoutMs;
    while (!condition()) {
        if (Date.now() > end) {
            throw new Error(`Waited ${timeoutMs} ms in vain until ${description}.`);
        }
        await new Promise((resolve) => {
            setTimeout(resolve, 5);
        });
    }
}
