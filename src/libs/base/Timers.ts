type TimerID = ReturnType<typeof setTimeout> | ReturnType<typeof setInterval>;

let timerIDs: TimerID[] = [];

/** Remembers a timer that must not outlive the session. */
function register<ID extends TimerID>(timerID: ID): ID {
    timerIDs.push(timerID);
    return timerID;
}

/** Ends them all, whatever kind they are. */
function clearAll(): void {
    for (const timerID of timerIDs) {
        clearTimeout(timerID);
        clearInterval(timerID);
    }
    timerIDs = [];
}

export const Timers = {register, clearAll};
