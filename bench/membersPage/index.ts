import {WORKSPACE_ID} from '../../server/demo/studio';
import {control, startServer} from '../../server/testing';
import {KORUNDKEYS} from '../../src/KORUNDKEYS';
import {memberKey, mergeUpdate} from '../../src/korund/types';
import {ROUTES} from '../../src/ROUTES';
import {getAppFolder} from '../getAppFolder';
import {measureTyping, meterWork} from '../lists';
import {type Measured, measureEvent} from '../measureEvent';
import {openContext, signIn} from '../signedInBrowser';
import {countRounds, formatMs, median, printTable} from '../table';

const MAYA = 'maya@example.com';
const SIZES = [20, 5000];
const ROUNDS = countRounds(7);
const FIRST_ACCOUNT_ID = 90_000;

const loginOf = (person: number) => `person${person}@example.com`;

function buildMembers(count: number) {
    const people = Array.from({length: count}, (_, person) => person);
    const details = people.map((person) => {
        const accountID = FIRST_ACCOUNT_ID + person;
        return [accountID, {accountID, login: loginOf(person), displayName: `Person ${(person * 7919) % count}`, avatar: ''}];
    });
    const employees = people.map((person) => [loginOf(person), {email: loginOf(person), role: 'user', submitsTo: MAYA}]);
    return {employeeList: Object.fromEntries(employees), details: Object.fromEntries(details)};
}

async function main(): Promise<void> {
    const server = await startServer({app: await getAppFolder(), isDev: true});
    const context = await openContext();
    try {
        const page = await context.newPage();
        await signIn(page, server, MAYA);
        const readWork = await meterWork(page);
        const menu = (name: string) => page.getByTestId('WorkspaceInitialPage').getByRole('button', {name, exact: true});
        const rows = [];
        for (const size of SIZES) {
            const {employeeList, details} = buildMembers(size);
            const korundData = [
                mergeUpdate(KORUNDKEYS.PERSONAL_DETAILS_LIST, details),
                mergeUpdate(memberKey(KORUNDKEYS.COLLECTION.POLICY, WORKSPACE_ID), {employeeList}),
            ];
            await control(server.url, {do: 'tell', login: MAYA, korundData});
            await page.waitForTimeout(2000);
            await page.goto(server.url + ROUTES.WORKSPACE_OVERVIEW.getRoute(WORKSPACE_ID));
            const openings: Measured[] = [];
            for (let round = 0; round <= ROUNDS; round++) {
                await menu('Overview').click();
                await page.getByTestId('WorkspaceOverviewPage').waitFor();
                await page.waitForTimeout(700);
                openings.push(
                    await measureEvent(page, readWork, 'pointerup', '[data-testid=WorkspaceMembersPage] [role=option]', () => menu('Members').click()),
                );
                await page.waitForTimeout(700);
            }
            const before = await readWork();
            const keys = await measureTyping(page);
            const workOfKeys = ((await readWork()) - before) / keys.length;
            // The first round loads code, which the app does ahead.
            const counted = openings.slice(1);
            const values = [median(counted.map(({time}) => time)), median(counted.map(({work}) => work)), median(keys), workOfKeys];
            rows.push({name: `${size} members`, values: values.map(formatMs)});
        }
        printTable({
            title: 'The members page of a workspace, in Chromium',
            columns: ['opening', 'its work', 'a typed letter', 'its work'],
            rows,
            notes: ['Goals: 150 ms to open, 50 ms for a letter. On a busy machine only the work of the processor counts.'],
        });
    } finally {
        await context.close();
        await server.close();
    }
}

void main();
