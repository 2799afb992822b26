const STEP_MS = 1;

/**
 * Gives the app time. It goes by in small steps, between which everything that is due has its turn: a machine that stands still for a
 * moment uses up one step, not all of the time.
 */
export async function pause(milliseconds: number): Promise<void> {
    for (let passed = 0; passed < milliseconds; passed += STEP_MS) {
        await new Promise((resolve) => {
            setTimeout(resolve, STEP_MS);
        });
    }
}
