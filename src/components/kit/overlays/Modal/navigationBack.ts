/**
 * In a browser the way back belongs to the page. A modal that wants to use it puts an entry of its own on top of the page's history;
 * going back then takes only that entry away. The app's navigation hears nothing of these steps.
 */

type Holder = {onBack: () => void};

const MARK = 'openModals';
/** A step back that is given up on too early takes away the page that is opened next, and a busy device takes seconds for one. */
const CHECK_INTERVAL_MS = 1000;
const LATEST_CHECK = 10;

const holders: Holder[] = [];
/** Steps back that were asked for here, in their order, each with what waits for it. */
const ownSteps: Array<() => void> = [];

const countEntries = (): number => Number((history.state as Record<string, unknown> | null)?.[MARK] ?? 0);

function onPopState(event: PopStateEvent) {
    const finishOwnStep = ownSteps.shift();
    if (finishOwnStep) {
        event.stopImmediatePropagation();
        finishOwnStep();
        return;
    }
    const holder = holders.pop();
    if (holder) {
        event.stopImmediatePropagation();
        holder.onBack();
    }
}

let isListening = false;
function startListening() {
    if (!isListening) {
        isListening = true;
        // Ahead of the app's navigation, which listens to the same event.
        window.addEventListener('popstate', onPopState, {capture: true});
    }
}

/** Calls back on the next step back. Returns what gives the way back free; it settles when the history has come to rest. */
export function holdNavigationBack(onBack: () => void): () => Promise<void> | undefined {
    startListening();
    const holder: Holder = {onBack};
    holders.push(holder);
    // The page's own marks stay, so that its navigation still knows where it is.
    history.pushState({...(history.state as object | null), [MARK]: countEntries() + 1}, '');

    return () => {
        const index = holders.indexOf(holder);
        if (index < 0) {
            return undefined;
        }
        holders.splice(index, 1);
        // A page that was opened meanwhile lies on top: going back would leave it.
        const entries = countEntries();
        if (entries === 0) {
            return undefined;
        }
        return new Promise((resolve) => {
            const finish = () => {
                clearInterval(timer);
                resolve();
            };
            let checks = 0;
            // Two steps at once may arrive as one, so not each is heard of.
            const timer = setInterval(() => {
                checks += 1;
                if (countEntries() !== entries || checks === LATEST_CHECK) {
                    ownSteps.splice(ownSteps.indexOf(finish), 1);
                    finish();
                }
            }, CHECK_INTERVAL_MS);
            ownSteps.push(finish);
            history.back();
        });
    };
}

/** Calls back when the browser goes to another page. */
export function listenToNavigation(onNavigate: () => void): () => void {
    window.addEventListener('popstate', onNavigate);
    return () => window.removeEventListener('popstate', onNavigate);
}
