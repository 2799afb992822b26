import {CLINIC_ID, CLINIC_PEOPLE} from '../../server/demo/areas/clinic';
import {control, startServer} from '../../server/testing';
import {KORUNDKEYS} from '../../src/KORUNDKEYS';
import {memberKey, mergeUpdate} from '../../src/korund/types';
import {ROUTES} from '../../src/ROUTES';
import {getAppFolder} from '../getAppFolder';
import {meterWork} from '../lists';
import {type Measured, measureEvent} from '../measureEvent';
import {openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';

const MEMBERS = 1000;
const WORKFLOWS = 200;
const ROUNDS = countRounds(7);
const FIRST_ACCOUNT_ID = 90_000;

const loginOf = (person: number) => `person${person}@example.com`;

/** Each of the first people approves for five, and passes reports on to the one before. */
function buildMembers() {
    const people = Array.from({length: MEMBERS}, (_, person) => person);
    const employees = people.map((person) => {
        const forwardsTo = person > 0 && person < WORKFLOWS && person % 5 ? loginOf(person - 1) : '';
        return [loginOf(person), {email: loginOf(person), role: 'user', submitsTo: loginOf(person % WORKFLOWS), forwardsTo}];
    });
    const details = people.map((person) => {
        const accountID = FIRST_ACCOUNT_ID + person;
        return [accountID, {accountID, login: loginOf(person), displayName: `Person ${person}`, avatar: ''}];
    });
    return {employeeList: Object.fromEntries(employees), details: Object.fromEntries(details)};
}

async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true});
    const context = await openContext();
    try {
        const page = await context.newPage();
        await signIn(page, server, CLINIC_PEOPLE.helena);
        const {employeeList, details} = buildMembers();
        const korundData = [
            mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, details),
            mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, CLINIC_ID), {employeeList}),
        ];
        await control(server.url, {do: 'tell', login: CLINIC_PEOPLE.helena, korundData});
        await page.waitForTimeout(2000);
        await page.goto(server.url + ROUTES.WORKSPACE_RULES.getRoute(CLINIC_ID));
        const readWork = await meterWork(page);
        const menu = (name: string) => page.getByTestId('WorkspaceInitialPage').getByRole('button', {name, exact: true});

        const openings: Measured[] = [];
        for (let round = 0; round <= ROUNDS; round++) {
            await menu('Rules').click();
            await page.getByTestId('WorkspaceRulesPage').waitFor();
            await page.waitForTimeout(700);
            const card = '[data-testid=WorkspaceWorkflowsPage] [data-testid=ApprovalWorkflowCard]';
            openings.push(await measureEvent(page, readWork, 'pointerup', card, () => menu('Workflows').click()));
            await page.waitForTimeout(700);
        }
        // The first round loads code, which the app does ahead.
        const counted = openings.slice(1);
        printTable({
            title: `The workflows page with ${MEMBERS} members in ${WORKFLOWS} workflows, in Chromium`,
            columns: ['median', 'its work'],
            rows: [{name: 'opening', values: [median(counted.map(({time}) => time)), median(counted.map(({work}) => work))].map(formatMs)}],
            notes: ['Goal: 150 ms to open. On a busy machine only the work of the processor counts.'],
        });
    } finally {
        await context.close();
        await server.close();
    }
}

void main();
