import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey, setUpdate} from '@/korund';
import {addMembersToWorkspace, removeMembers, updateWorkspaceMembersRole} from '@/libs/actions/Policy/people';
import {aWorkspace} from '../../tests/builders';
import {startStore} from '../account';
import {median, printTable} from '../table';

const SIZES = [50, 5000];
const CHANGES = 20;
const {COLLECTION} = KORUNDKEYS;
const {ADMIN, USER} = CONST.POLICY.ROLE;
const POLICY_ID = aWorkspace().id;

const loginOf = (person: number) => `person${person}@example.com`;

/** A workspace whose members each have a chat for their expenses. Person 1 owns it and acts. */
async function fill(size: number): Promise<void> {
    const people = Array.from({length: size}, (_none, index) => index + 1);
    await Korund.clear();
    await Korund.set(KORUNDKEYS.SESSION, {accountID: 1, email: loginOf(1), authToken: 'token'});
    await Korund.set(
        KORUNDKEYS.PERSONAL_DETAILS_LIST,
        Object.fromEntries(people.map((person) => [person, {accountID: person, login: loginOf(person), displayName: `Person ${person}`}])),
    );
    const employeeList = Object.fromEntries(people.map((person) => [loginOf(person), {email: loginOf(person), role: USER, submitsTo: loginOf(1)}]));
    await Korund.update([
        setUpdate(memberKey(COLLECTION.POLICY, POLICY_ID), aWorkspace({owner: loginOf(1), ownerAccountID: 1, approver: loginOf(1), role: ADMIN, employeeList})),
        ...people.map((person) =>
            setUpdate(memberKey(COLLECTION.REPORT, String(person)), {
                reportID: String(person),
                type: CONST.REPORT.TYPE.CHAT,
                chatType: CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT,
                policyID: POLICY_ID,
                ownerAccountID: person,
                participants: {1: {notificationPreference: 'always'}, [person]: {notificationPreference: 'always'}},
            }),
        ),
    ]);
}

const STEPS: Record<string, (turn: number) => void> = {
    'one made an admin': (turn) => updateWorkspaceMembersRole(POLICY_ID, [loginOf(turn + 2)], ADMIN),
    'one removed': (turn) => removeMembers(POLICY_ID, [loginOf(turn + 2)]),
    'one invited': (turn) => addMembersToWorkspace({[`new${turn}@example.com`]: 900_000 + turn}, 'Welcome', POLICY_ID, USER),
};

async function main(): Promise<void> {
    await startStore();
    const results = new Map<string, number[]>();
    for (const size of SIZES) {
        for (const [name, act] of Object.entries(STEPS)) {
            await fill(size);
            const times: number[] = [];
            for (let turn = 0; turn < CHANGES; turn++) {
                const start = performance.now();
                act(turn);
                times.push(performance.now() - start);
                await new Promise((resolve) => setImmediate(resolve));
            }
            results.set(name, [...(results.get(name) ?? []), median(times)]);
        }
    }
    await Korund.close();
    printTable({
        title: `One member changed, from the press until the store has it (medians of ${CHANGES})`,
        columns: [...SIZES.map((size) => `${size} members`), 'more'],
        rows: [...results].map(([name, [small = Number.NaN, large = Number.NaN]]) => ({
            name,
            values: [`${small.toFixed(2)} ms`, `${large.toFixed(2)} ms`, `${(large - small).toFixed(2)} ms`],
        })),
        notes: ['Goal: less than a frame more. The list of members is one record, which is copied for each change.'],
    });
}

void main();
