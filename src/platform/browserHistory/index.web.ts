import {createMemoryHistory as createLibraryHistory} from '@react-navigation/native/createMemoryHistory';

/** Some steps never arrive, such as one that another step has overtaken. */
const LATEST_ARRIVAL_MS = 15_000;

const getEntryID = (): unknown => window.history.state?.id;

/**
 * Keeps the browser's history in step with the app's pages. The library does that, but gives up on a step back after a second. On a busy device
 * the step arrives later, and the library then takes it for the user's own: it leaves the page that they have opened meanwhile.
 * This one goes on waiting. The pages don't wait for it, only the browser's address does. It takes the library's place in metro.config.js.
 */
export function createMemoryHistory() {
    const history = createLibraryHistory();
    let finishLateStep: (() => void) | undefined;

    async function go(distance: number): Promise<void> {
        const entryID = getEntryID();
        try {
            await history.go(distance);
        } catch (error) {
            if (getEntryID() !== entryID) {
                throw error;
            }
            await new Promise<void>((resolve, reject) => {
                const timer = setTimeout(() => {
                    finishLateStep = undefined;
                    reject(error);
                }, LATEST_ARRIVAL_MS);
                finishLateStep = () => {
                    finishLateStep = undefined;
                    clearTimeout(timer);
                    resolve();
                };
            });
        }
    }

    /** The library writes an entry anew whenever the page changes. What others have noted in it must last for as long as its address. */
    function replace(entry: Parameters<typeof history.replace>[0]): void {
        const {href} = window.location;
        const notes = window.history.state;
        history.replace(entry);
        if (window.location.href === href) {
            window.history.replaceState({...notes, ...window.history.state}, '');
        }
    }

    return {
        ...history,
        replace,
        get index() {
            return history.index;
        },
        go,
        listen: (onUserStep: () => void) => history.listen(() => (finishLateStep ?? onUserStep)()),
    };
}
