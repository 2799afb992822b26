/** Nothing takes as long on a machine that works at all. */
const PATIENCE_MS = 30_000;

/** Waits for something that happens over the network. Says what it waited for when it doesn't. */
export async function waitUntil(description: string, condition: () => boolean | Promise<boolean>): Promise<void> {
    const end = Date.now() + PATIENCE_MS;
    while (!(await condition())) {
        if (Date.now() > end) {
            throw new Error(`Waited ${PATIENCE_MS} ms in vain until ${description}.`);
        }
        await new Promise((resolve) => {
            setTimeout(resolve, 2);
        });
    }
}
