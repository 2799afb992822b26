/*
 * Plays random approval workflows against a running server and compares the report's manager with
 * whom a small model in the test expects. A sitting signs everybody in, writes random ways into
 * the policy and submits one expense. Then it repeats a few absences or dismissals, a check and an
 * approval until the report is approved. The choices all come from one seeded roll, so adding,
 * dropping or moving a roll changes the course of every seed.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {FESTIVAL_ID} from '../../demo/festival';
import {control, type RunningServer, startServer, TestClient} from '../../testing';
import {createID} from '../builders';
import {findExpenseChat} from '../reports/reportPlaces';

// Whom a report waits for, in workflows with limits whose people go on vacation and come back, and leave the company: after each of these the report has
// to be with whom plain words name. `APPROVERS=300 jest approvers` follows many reports, and `APPROVERS_SEED=41 APPROVERS=1` one again.

const {APPROVED, SUBMITTED} = CONST.REPORT.STATUS_NUM;
const COUNT = Number(process.env.APPROVERS ?? 20);
const FIRST_SEED = Number(process.env.APPROVERS_SEED ?? 1);

const OWNER = 'priya@example.com';
const ADMIN = 'maya@example.com';
const NEW_PEOPLE = ['ines@example.com', 'nadia@example.com'];
const PEOPLE = [ADMIN, 'tomas@example.com', 'leo@example.com', ...NEW_PEOPLE];

/**
 * The limit and whom it leads to are set together or not at all. The names are those of the
 * policy's employee list, so that a way can be spread over a member as it is.
 */
type Way = {forwardsTo?: string; approvalLimit?: number; overLimitForwardsTo?: string};

let server: RunningServer;
beforeAll(async () => {
    server = await startServer({isDev: true});
});
afterAll(() => server.close());

/** The same numbers for the same seed. */
function rollFrom(seed: number) {
    let state = seed;
    return (sides: number) => {
        // The product stays below 2 ** 53, so it is exact. A state of 0 would stay 0 for ever.
        // Seed 41 first gives 41 * 48271 = 1979111, which is 1 among five sides, so reports go
        // first to the second of PEOPLE.
        state = (state * 48_271) % 2_147_483_647;
        return state % sides;
    };
}

class Sitting {
    private readonly clients = new Map<string, TestClient>();

    private readonly ways = new Map<string, Way>();

    /**
     * From those on vacation to whom they have named. Whoever is named was not away at that
     * moment, so following the entries never leads round in a circle.
     */
    private readonly away = new Map<string, string>();

    private readonly reportID = createID();

    /** Who has to approve, in their order, and who has. */
    private chain: string[] = [];

    private readonly given = new Set<string>();

    private readonly gone = new Set<string>();

    readonly log: string[] = [];

    constructor(private readonly roll: (sides: number) => number) {}

    private pick = (people: readonly string[]): string => people[this.roll(people.length)] ?? ADMIN;

    private async send(login: string, ...[command, sent]: Parameters<TestClient['send']>): Promise<void> {
        this.log.push(`${login}: ${command} ${JSON.stringify(sent ?? {})}`);
        // The log stands on both sides so that a failure prints everything up to the command that
        // failed.
        expect([...this.log, await this.clients.get(login)?.send(command, sent)]).toMatchObject([...this.log, {jsonCode: 200}]);
    }

    private async hire(): Promise<void> {
        for (const login of [...PEOPLE, OWNER]) {
            const client = new TestClient(server.url);
            if (NEW_PEOPLE.includes(login)) {
                await client.send('SignUpUser', {email: login});
            }
            await client.signIn(login);
            this.clients.set(login, client);
        }
        const {store} = server.services;
        const {employeeList = {}} = store.getPolicy(FESTIVAL_ID) ?? {};
        const employees = JSON.stringify(PEOPLE.filter((login) => !employeeList[login]).map((email) => ({email, role: 'user'})));
        await this.send(ADMIN, 'AddMembersToWorkspace', {policyID: FESTIVAL_ID, employees, welcomeNote: '', reportCreationData: '{}'});
    }

    /** Everybody's reports go to the same person first, who may pass them on, above a limit to somebody else. */
    private async chooseWays(): Promise<string> {
        const first = this.pick(PEOPLE);
        for (const login of PEOPLE) {
            const others = PEOPLE.filter((other) => other !== login);
            const limit = {approvalLimit: 5000 * (1 + this.roll(3)), overLimitForwardsTo: this.pick(others)};
            // A rolled 0 spreads to nothing, which leaves the limit out. An undefined forwardsTo
            // still overwrites the one a member had before.
            this.ways.set(login, {forwardsTo: this.roll(2) ? this.pick(others) : undefined, ...(this.roll(2) && limit)});
        }
        const {store} = server.services;
        const policy = store.getPolicy(FESTIVAL_ID);
        const members = Object.entries(policy?.employeeList ?? {}).map(([login, member]) => [login, {...member, submitsTo: first, ...this.ways.get(login)}]);
        const settings = {approvalMode: CONST.POLICY.APPROVAL_MODE.ADVANCED, approver: ADMIN, employeeList: Object.fromEntries(members)};
        store.set(memberKey(KORUNDKEYS.COLLECTION.POLICY, FESTIVAL_ID), policy && {...policy, ...settings});
        return first;
    }

    private async submit(first: string): Promise<void> {
        const amount = 1000 * (4 + this.roll(14));
        // Ends when nobody comes next or somebody would come twice. Who has no limit gets the
        // amount itself as one, which it never exceeds. At a limit of 10000, an amount of 12000
        // goes on to overLimitForwardsTo, and one of exactly 10000 to forwardsTo.
        for (let next: string | undefined = first; next && !this.chain.includes(next); ) {
            this.chain.push(next);
            const {approvalLimit = amount, forwardsTo, overLimitForwardsTo}: Way = this.ways.get(next) ?? {};
            next = amount > approvalLimit ? overLimitForwardsTo : forwardsTo;
        }
        const chatReportID = findExpenseChat(server.services.store, FESTIVAL_ID, this.clients.get(OWNER)?.accountID ?? 0)?.reportID;
        const expense = {amount, currency: 'USD', created: '2026-12-01', merchant: 'Ropes', category: 'Production'};
        const ids = {chatReportID, iouReportID: this.reportID, transactionID: createID(), reportActionID: createID()};
        await this.send(OWNER, 'RequestMoney', {...expense, ...ids});
        await this.send(OWNER, 'SubmitReport', {reportID: this.reportID, reportActionID: createID()});
    }

    /** People name somebody who is there. That one may go too, later. */
    private async leaveOrComeBack(): Promise<void> {
        const login = this.pick(PEOPLE);
        if (this.away.delete(login)) {
            await this.send(login, 'DeleteVacationDelegate');
            return;
        }
        // The owner is never away, so there is always somebody to name.
        const delegate = this.pick([...PEOPLE, OWNER].filter((other) => other !== login && !this.away.has(other)));
        await this.send(login, 'SetVacationDelegate', {creator: login, vacationDelegateEmail: delegate, overridePolicyDiffWarning: true});
        this.away.set(login, delegate);
    }

    private async dismiss(): Promise<void> {
        const login = this.pick(PEOPLE.filter((other) => other !== ADMIN && !this.gone.has(other)));
        await this.send(ADMIN, 'DeleteMembersFromWorkspace', {policyID: FESTIVAL_ID, emailList: login});
        this.gone.add(login);
    }

    /** Somebody who is there, by way of those who stand in. Nobody does that for their own report, or after they have left. */
    private findPresent(login: string): string {
        const next = this.away.get(login);
        // Whoever named the owner or somebody who has left keeps the report, although they are
        // away.
        return next && next !== OWNER && !this.gone.has(next) ? this.findPresent(next) : login;
    }

    private check(): string | undefined {
        const {accounts, store} = server.services;
        const report = store.getReport(this.reportID);
        const decider = accounts.get(report?.managerID ?? 0).login;
        const turn = this.chain.find((login) => !this.given.has(login));
        if (report?.statusNum === APPROVED) {
            // Others take the places of those who have left, so only the number of approvals is known then.
            expect([...this.log, this.gone.size > 0 || !turn]).toEqual([...this.log, true]);
            return undefined;
        }
        // While nobody has left, the chain tells who must decide, and a report still open after
        // its end fails here. Later the decider is only held against their own absence: nobody may
        // be standing in for them.
        const wanted = this.gone.size === 0 ? turn && this.findPresent(turn) : this.findPresent(decider);
        expect([...this.log, report?.statusNum, decider, this.gone.has(decider)]).toEqual([...this.log, SUBMITTED, wanted, false]);
        // Who stands in approves for both. If the chain is A, B and A has named B, one approval by
        // B uses up both turns, and the next check expects the report to be approved.
        this.given.add(turn ?? decider).add(decider);
        return decider;
    }

    async play(hasDismissals: boolean): Promise<void> {
        await this.hire();
        const first = await this.chooseWays();
        await this.submit(first);
        // A bound for reports that never get approved: eleven rounds, while a chain has at most
        // five people.
        for (let approvals = 0; approvals <= 2 * PEOPLE.length; approvals += 1) {
            for (let count = this.roll(3); count > 0; count -= 1) {
                // At most three of the four who can be dismissed go, so dismiss always finds
                // somebody. Without dismissals the roll is not drawn, so the same seed takes
                // another course in each of the two tests.
                await (hasDismissals && this.gone.size < 3 && this.roll(2) ? this.dismiss() : this.leaveOrComeBack());
            }
            const decider = this.check();
            if (!decider) {
                return;
            }
            await this.send(decider, 'ApproveMoneyRequest', {reportID: this.reportID, approvedReportActionID: createID(), full: true});
        }
        throw new Error(`The report is approved for ever: ${this.log.join('\n')}`);
    }
}

test.each([false, true])('a report finds whoever has to decide about it. People are dismissed meanwhile: %s', async (hasDismissals) => {
    for (let seed = FIRST_SEED; seed < FIRST_SEED + COUNT; seed += 1) {
        // All sittings share one server, and each has written its ways and absences there.
        await control(server.url, {do: 'reset'});
        await new Sitting(rollFrom(seed)).play(hasDismissals);
    }
});
