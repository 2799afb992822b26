/**
 * In a browser the way back belongs to the pages. A modal that wants to use it has an entry of its own on top of theirs; going back then takes only
 * that entry away, and the app's navigation hears nothing of it.
 *
 * A step through the history takes its time, and whatever is written before it has arrived lands in the wrong place: a page that opens while a
 * dialog closes would leave with the dialog. So pages and modals take turns here, and nobody who closes a dialog has to wait before they move on.
 */

type Change = () => void | Promise<void>;
type Holder = {onBack: () => void};

const MARK = 'openModals';
/** A step that is given up on too early takes away the page that is opened next, and a busy device takes seconds for one. */
const CHECK_INTERVAL_MS = 1000;
const LATEST_CHECK = 10;

/** Modals that use the way back, the topmost last. */
const holders: Holder[] = [];

const countEntries = (): number => Number((history.state as Record<string, unknown> | null)?.[MARK] ?? 0);

const waitingChanges: Change[] = [];
let isChanging = false;

function makeNextChange(): void {
    const next = isChanging ? undefined : waitingChanges.shift();
    if (!next) {
        return;
    }
    isChanging = true;
    const goOn = () => {
        isChanging = false;
        makeNextChange();
    };
    let arrival: Promise<void> | void | undefined;
    try {
        arrival = next();
    } finally {
        // A browser may refuse to write an entry. The others must not wait for it.
        if (!arrival) {
            goOn();
        }
    }
    arrival?.then(goOn, goOn);
}

/** Changes the history at once when nothing is on its way. */
function change(...changes: Change[]): void {
    waitingChanges.push(...changes);
    makeNextChange();
}

/** Ends the step back that was asked for here. */
let finishOwnStep: (() => void) | undefined;
/** The navigation is on its way through the pages' entries. */
let isPageMoving = false;

function onPopState(event: PopStateEvent): void {
    if (finishOwnStep) {
        event.stopImmediatePropagation();
        finishOwnStep();
        return;
    }
    const holder = isPageMoving ? undefined : holders.pop();
    if (holder) {
        event.stopImmediatePropagation();
        holder.onBack();
    }
}

let isListening = false;

/** Hears of every step first, and keeps those of the modals to itself. The window calls its listeners in the order in which they have come. */
export function startListening(): void {
    if (!isListening) {
        isListening = true;
        window.addEventListener('popstate', onPopState);
    }
}

function stepBack(distance: number): Promise<void> {
    startListening();
    const entries = countEntries();
    return new Promise((resolve) => {
        const finish = () => {
            clearInterval(timer);
            finishOwnStep = undefined;
            resolve();
        };
        let checks = 0;
        // Together with a step of the user's it may arrive as one, and then it isn't heard of.
        const timer = setInterval(() => {
            checks += 1;
            if (countEntries() !== entries || checks === LATEST_CHECK) {
                finish();
            }
        }, CHECK_INTERVAL_MS);
        finishOwnStep = finish;
        history.go(-distance);
    });
}

/** Takes away the entries of modals that have closed, and lays down those of modals that have opened. */
function matchModals(): void | Promise<void> {
    const surplus = countEntries() - holders.length;
    if (surplus > 0) {
        return stepBack(surplus);
    }
    for (let missing = surplus; missing < 0; missing += 1) {
        // The page's own marks stay, so that its navigation still knows where it is.
        history.pushState({...(history.state as object | null), [MARK]: countEntries() + 1}, '');
    }
}

function uncoverPage(): void | Promise<void> {
    const entries = countEntries();
    return entries > 0 ? stepBack(entries) : undefined;
}

/** Changes the pages' own entries. Those of open modals are out of the way meanwhile. */
export function changePages(changeEntries: Change): void {
    const moveOn = () => {
        const arrival = changeEntries();
        if (!arrival) {
            return;
        }
        isPageMoving = true;
        const end = () => {
            isPageMoving = false;
        };
        return arrival.then(end, end);
    };
    change(uncoverPage, moveOn, matchModals);
}

/** Changes what is written in the present entry, be it a page's or that of a modal over it. */
export function changePresentEntry(changeEntry: Change): void {
    change(changeEntry);
}

/** Calls back on the next step back. Returns what gives the way back free; it settles when the history has come to rest. */
export function holdNavigationBack(onBack: () => void): () => Promise<void> | undefined {
    startListening();
    const holder: Holder = {onBack};
    holders.push(holder);
    change(matchModals);

    return () => {
        const index = holders.indexOf(holder);
        if (index < 0) {
            return undefined;
        }
        holders.splice(index, 1);
        // While pages change there is no entry of a modal, and nothing to wait for.
        const hasEntry = countEntries() > 0;
        const rest = new Promise<void>((resolve) => {
            change(matchModals, resolve);
        });
        return hasEntry ? rest : undefined;
    };
}

/** Calls back when the browser goes to another page. */
export function listenToNavigation(onNavigate: () => void): () => void {
    window.addEventListener('popstate', onNavigate);
    return () => window.removeEventListener('popstate', onNavigate);
}
