/*
 * Checks that the steps the app offers are accepted by the server and, for plain cash expenses,
 * that they match the rules written out in `listExpected`. One server and one company serve all
 * tests, and `beforeAll` has to open the company before a report can be made. `tryEverything`
 * makes the reports, looks at them as each person in turn and collects mismatches as readable
 * lines, so a test passes when its lists are empty.
 */
import '../serverAddress';
import {CONST} from '@/CONST';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getReportAction} from '@/libs/records/reportActions';
import {getReportTransactions} from '@/libs/records/transactions';
import {type RunningServer, startServer} from '../../../server/testing';
import {startModel} from '../../setup/startModel';
import {Company, DEBTS, KINDS, OWNERS, PEOPLE, SETTINGS, STATES} from './company';
import {listExpected} from './model';
import {isLimited, listOffers, look, type Sight, STEPS} from './steps';

startModel();

let server: RunningServer;
let company: Company;

beforeAll(async () => {
    server = await startServer({isDev: true});
    company = new Company(server);
    await company.open();
});
afterAll(() => server.close());

/**
 * Reads the app's current records, so it holds only for the person whom `lookAs` was last called
 * for. Without a policy there are no facts, and the sight isn't compared. The name 'forwarded'
 * isn't enough by itself, since under some settings such a report has moved on from being
 * submitted.
 */
const describeFacts = ({report, policy, expense, action}: Sight, state: string) =>
    policy && {
        report,
        policy,
        expenses: getReportTransactions(report.reportID),
        accountID: getCurrentUserAccountID(),
        isLimited: isLimited(),
        isForwarded: state === 'forwarded' && report.statusNum === CONST.REPORT.STATUS_NUM.SUBMITTED,
        hasOtherWorkspace: getCurrentUserAccountID() !== company.findAccountID('leo'),
        holderID: expense.comment?.hold ? (getReportAction(action.childReportID, expense.comment.hold)?.actorAccountID ?? 0) : undefined,
    };

/** Everybody looks at a report in each state, and tries every step, offered or not. */
async function tryEverything(setting: string, kind: string, states = STATES, meanwhile = () => {}): Promise<{refused: string[]; surprising: string[]}> {
    const [refused, surprising]: [string[], string[]] = [[], []];
    company.arrange(SETTINGS[setting] ?? {});
    company.kind = KINDS[kind] ?? {};
    const reports = OWNERS.flatMap((owner) => {
        // A further open report for each owner, as a place that expenses can be moved to.
        const openReportID = company.claim(owner);
        return Object.entries(states).map(([state, make]) => ({owner, state, openReportID, reportID: make(company, owner)}));
    });
    // Runs when all reports are made but nobody has looked yet, so a change here meets finished
    // reports.
    meanwhile();
    for (const name of PEOPLE) {
        await company.lookAs(
            name,
            reports.flatMap(({reportID, openReportID}) => [reportID, openReportID]),
        );
        const sights = reports.flatMap(({owner, state, reportID, openReportID}) =>
            look(reportID, `${owner}@example.com`, openReportID).map((sight) => ({sight, state, what: `${name}, ${state} report of ${owner}`})),
        );
        for (const {sight, state, what} of sights) {
            const facts = describeFacts(sight, state);
            const offers = listOffers(sight);
            const expected = facts && states === STATES && kind === 'cash' ? listExpected(facts) : undefined;
            // Counts both ways: a step offered against the rules, and one that the rules allow but
            // the app leaves out. Without expectations nothing is added.
            surprising.push(...Object.keys(STEPS).flatMap((step) => (expected && !!expected[step] !== offers.has(step) ? `${what}: ${step}` : [])));
            for (const [step, getSent] of Object.entries(STEPS).filter(([one]) => offers.has(one))) {
                await company.pretend(() => {
                    const {jsonCode, message} = company.send(name, ...getSent(sight));
                    if (jsonCode !== CONST.JSON_CODE.SUCCESS) {
                        refused.push(`${what}: ${step}. ${message}`);
                    }
                });
            }
        }
    }
    return {refused, surprising};
}

/**
 * Seven settings with seven kinds make 49 runs. They take place only if OFFERS is set, to any text
 * that isn't empty; otherwise the three pairs in SOME do.
 */
const EVERYTHING = Object.keys(SETTINGS).flatMap((setting) => Object.keys(KINDS).map((kind) => [setting, kind] as const));
const SOME = [
    ['two approvers', 'cash'],
    ['no approval', 'cash'],
    ['two approvers', 'paid with a card'],
] as const;

test.each(process.env.OFFERS ? EVERYTHING : SOME)('%s, %s: what the app offers is what people may do, and the server accepts it', async (setting, kind) => {
    await company.pretend(async () => {
        expect(await tryEverything(setting, kind)).toEqual({refused: [], surprising: []});
    });
});

test('the same for money between people, also when it goes to a workspace', async () => {
    await company.pretend(async () => {
        expect(await tryEverything('two approvers', 'cash', DEBTS)).toEqual({refused: [], surprising: []});
    });
});

test('the same when somebody has left the company', async () => {
    await company.pretend(async () => {
        const leave = () => company.remove('priya');
        // Only refusals count here, because the facts for `listExpected` don't tell who has left.
        const {refused} = await tryEverything('two approvers', 'cash', STATES, leave);
        expect(refused).toEqual([]);
    });
});
