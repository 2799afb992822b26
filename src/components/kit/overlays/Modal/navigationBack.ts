/**
 * In a browser the way back belongs to the page. A modal that wants to use it puts an entry of its own on top of the page's history;
 * going back then takes only that entry away. The app's navigation hears nothing of these steps.
 */

type Holder = {onBack: () => void};

const MARK = 'openModals';
/** A busy page takes most of a second for a step back. One that is given up on too early takes away the page that is opened next. */
const BACK_TIMEOUT_MS = 1000;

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
        if (countEntries() === 0) {
            return undefined;
        }
        return new Promise((resolve) => {
            const finish = () => {
                clearTimeout(timer);
                resolve();
            };
            const timer = setTimeout(() => {
                const step = ownSteps.indexOf(finish);
                if (step >= 0) {
                    ownSteps.splice(step, 1);
                }
                resolve();
            }, BACK_TIMEOUT_MS);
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
