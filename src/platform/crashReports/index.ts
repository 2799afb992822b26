import {addTrail, captureException, setUserID} from '../errorTracing';

let isCollecting = true;

/** What the maker learns of a crash. It goes to the tracing service, and nowhere in a build without one. */
export const crashReports = {
    setCollectionEnabled(isEnabled: boolean): void {
        isCollecting = isEnabled;
    },
    log(line: string): void {
        if (isCollecting) {
            addTrail(line);
        }
    },
    recordError(error: unknown): void {
        if (isCollecting) {
            captureException(error);
        }
    },
    setUserID(userID: string): void {
        if (isCollecting) {
            setUserID(userID);
        }
    },
};
