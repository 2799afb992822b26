import {createMemoryHistory as createLibraryHistory} from '@react-navigation/native/createMemoryHistory';
import {changePages, changePresentEntry, startListening} from './modalEntries';

/** Some steps never arrive, such as one that another step has overtaken. */
const LATEST_ARRIVAL_MS = 15_000;

const getEntryID = (): unknown => window.history.state?.id;

/**
 * Keeps the browser's history in step with the app's pages. The library does that, but gives up on a step back after a second. On a busy device
 * the step arrives later, and the library then takes it for the user's own: it leaves the page that they have opened meanwhile.
 * This one goes on waiting. The pages don't wait for it, only the browser's address does. It takes the library's place in metro.config.js.
 */
export function createMemoryHistory() {
    startListening();
    const history = createLibraryHistory();
    let finishLateStep: (() => void) | undefined;
    /** Pages whose entries wait for a step that is on its way. */
    let comingPages = 0;

    async function step(distance: number): Promise<void> {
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

    const go = (distance: number) =>
        new Promise<void>((resolve, reject) => {
            changePages(() => {
                const arrival = step(distance);
                arrival.then(resolve, reject);
                return arrival;
            });
        });

    function push(entry: Parameters<typeof history.push>[0]): void {
        comingPages += 1;
        changePages(() => {
            comingPages -= 1;
            history.push(entry);
        });
    }

    function replace(entry: Parameters<typeof history.replace>[0]): void {
        const write = () => {
            const {href} = window.location;
            const notes = window.history.state;
            history.replace(entry);
            // The library writes an entry anew whenever the page changes. What others have noted in it must last for as long as its address.
            if (window.location.href === href) {
                window.history.replaceState({...notes, ...window.history.state}, '');
            }
        };
        const {pathname, search} = window.location;
        // The entry of an open modal has the address of the page beneath.
        (entry.path.split('#')[0] === pathname + search ? changePresentEntry : changePages)(write);
    }

    return {
        ...history,
        push,
        replace,
        get index() {
            return history.index + comingPages;
        },
        go,
        listen: (onUserStep: () => void) => history.listen(() => (finishLateStep ?? onUserStep)()),
    };
}
