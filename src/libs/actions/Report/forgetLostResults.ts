import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Report} from '@/types';

const {POLICY, REPORT, REPORT_ACTIONS, SNAPSHOT} = KORUNDKEYS.COLLECTION;

const {TYPE} = CONST.REPORT;

type Data = Readonly<Record<string, unknown>>;

const readReport = (value: unknown): Partial<Report> => Object(value);

/** What a search has found, without some reports, what was said in them, and the threads and expenses there. */
export function withoutReports(data: Data, lostIDs: ReadonlySet<string>): Data {
    const gone = new Set(lostIDs);
    // A thread may be listed before what it hangs on.
    for (let known = 0; known < gone.size; ) {
        known = gone.size;
        for (const [key, value] of Object.entries(data)) {
            const {parentReportID = '', type} = readReport(value);
            // An approver has a report also without the chat that it stands in.
            if (key.startsWith(REPORT) && gone.has(parentReportID) && (type === TYPE.CHAT || type === TYPE.TASK)) {
                gone.add(key.slice(REPORT.length));
            }
        }
    }
    const isGone = (key: string, value: unknown) =>
        [REPORT, REPORT_ACTIONS].some((collection) => key.startsWith(collection) && gone.has(key.slice(collection.length))) ||
        gone.has(readReport(value).reportID ?? '');
    const kept = Object.entries(data).filter(([key, value]) => !isGone(key, value));
    return kept.length === Object.keys(data).length ? data : Object.fromEntries(kept);
}

/** A search brings the workspaces of its results along, and their admins see more of them than others. */
function withPolicyOfToday(data: Data, policyID: string): Data {
    const key = memberKey(POLICY, policyID);
    return data[key] ? {...data, [key]: Korund.get(key)} : data;
}

async function changeResults(change: (data: Data) => Data): Promise<void> {
    await Korund.load([SNAPSHOT]);
    for (const [key, snapshot] of Object.entries(Korund.getAll(SNAPSHOT))) {
        const data = snapshot?.data && change(snapshot.data);
        if (data && data !== snapshot.data) {
            Korund.set(memberKey(SNAPSHOT, key.slice(SNAPSHOT.length)), {...snapshot, data});
        }
    }
}

// Results that can't be read from the disk aren't shown either.
const changeInBackground = (change: (data: Data) => Data) => changeResults(change).catch(() => {});

/** Results of earlier searches stay on the device, to be shown at once. Whoever loses a report or a role loses what they hold of it. */
export function forgetLostResults(): void {
    const roles = new Map<string, string | undefined>();
    Korund.connectWithoutView({
        key: POLICY,
        callback: (policy, key) => {
            const former = roles.get(key);
            roles.set(key, policy?.role);
            if (former && former !== policy?.role) {
                changeInBackground((data) => withPolicyOfToday(data, key.slice(POLICY.length)));
            }
        },
    });
    let lostIDs = new Set<string>();
    Korund.connectWithoutView({
        key: REPORT,
        initWithStoredValues: false,
        callback: (report, key) => {
            if (report) {
                return;
            }
            if (lostIDs.size === 0) {
                // Several go together, such as a room with its threads.
                Promise.resolve().then(() => {
                    const ids = lostIDs;
                    lostIDs = new Set();
                    return changeInBackground((data) => withoutReports(data, ids));
                });
            }
            lostIDs.add(key.slice(REPORT.length));
        },
    });
}
