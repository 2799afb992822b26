// How long an app stands still: work in pieces lets taps and drawing in between them.

/** The processor's time of this thread, which tells the same on a busy machine. */
function readWork(): number {
    const {user, system} = process.threadCpuUsage();
    return (user + system) / 1000;
}

const AFTERMATH_TURNS = 60;

/** Runs something and gives its longest piece in milliseconds, with what follows from it soon after. */
export async function measureLongestPiece(start: () => Promise<unknown>): Promise<number> {
    let isDone = false;
    let longest = 0;
    let before = readWork();
    void start().then(() => {
        isDone = true;
    });
    for (let turns = 0; turns < AFTERMATH_TURNS; turns += isDone ? 1 : 0) {
        longest = Math.max(longest, readWork() - before);
        before = readWork();
        await new Promise((resolve) => setTimeout(resolve, 0));
    }
    return longest;
}
