/*
 * Plays seeded sittings of people sending commands to a running server, and after each step asks
 * an auditor whether anything is amiss. Each seed gets a server and a company of its own, and
 * takeStep then changes somebody's account, lets something happen outside or sends a command. A
 * fault from the auditor or a failure in the server's log ends the sitting at once, with the last
 * 40 entries of the story in the error.
 */
import {isFailure, startServer} from '../../../server/testing';
import {Dice} from '../chains/runChains';
import {Auditor} from './audit';
import {LIVES} from './lives';
import {type Company, openCompany} from './people';
import {ATTEMPTS, HAPPENINGS} from './steps';

/** `COMPANY=200` plays as many sittings, and `COMPANY_SEED=41 COMPANY=1` one of them again. */
const SITTINGS = Number(process.env.COMPANY ?? 3);
const FIRST_SEED = Number(process.env.COMPANY_SEED ?? 1);
const STEPS = 200;
/** So that there is money to go astray. */
const OFTEN = ['RequestMoney', 'SubmitReport', 'ApproveMoneyRequest', 'PayMoneyRequest'];

// The same seed makes the same IDs, and by these records are sorted.
const mockDice = {server: new Dice(1)};
jest.mock('node:crypto', () => {
    const crypto = jest.requireActual('node:crypto');
    return {
        ...crypto,
        // Ranges that start at exactly 1e9 draw on the seeded dice; other calls go to the real
        // function.
        randomInt: (from: number, to?: number) => (from === 1e9 && to ? from + mockDice.server.roll(1e9) : crypto.randomInt(...(to ? [from, to] : [from]))),
    };
});

const tally: Record<string, {tried: number; done: number}> = {};

async function takeStep(company: Company, auditor: Auditor): Promise<string[]> {
    const {dice, people} = company;
    if (dice.roll(25) === 0) {
        await dice.pick(Object.values(LIVES))?.(company);
        return [];
    }
    if (dice.roll(6) === 0) {
        const paid = await dice.pick(Object.values(HAPPENINGS))?.(company);
        return paid ? auditor.noteCharge(paid) : [];
    }
    // The dice are rolled before OFTEN is looked at, so each command uses up one roll. Changing
    // that order, or the entries of the table, changes what a seed plays.
    const [command = '', attempt] = dice.pick(Object.entries(ATTEMPTS).filter(([name]) => dice.roll(2) || OFTEN.includes(name))) ?? [];
    const names = Object.keys(people);
    const first = dice.roll(names.length);
    let [name, parameters]: [string, ReturnType<NonNullable<typeof attempt>>] = ['', undefined];
    // Whoever has something to do with it.
    for (let tried = 0; !parameters && tried < names.length; tried++) {
        // Wraps round from a random start: with five names and first at 3, they are asked in the
        // order 3, 4, 0, 1, 2.
        name = names[(first + tried) % names.length] ?? '';
        parameters = attempt?.(company, name);
    }
    if (!parameters) {
        return [];
    }
    // The table's names are those of commands.
    const {jsonCode} = await company.send(name, command as Parameters<Company['send']>[1], parameters);
    const {tried = 0, done = 0} = tally[command] ?? {};
    tally[command] = {tried: tried + 1, done: done + Number(jsonCode === 200)};
    return [];
}

test.each(Array.from({length: SITTINGS}, (_, index) => FIRST_SEED + index))(
    "a company's money goes only where its owners have sent it, whatever people send (seed %d)",
    async (seed) => {
        // Replaced before the server starts, so that the IDs of a sitting don't depend on the
        // sittings before it.
        mockDice.server = new Dice(-seed);
        const failures: string[] = [];
        const server = await startServer({isDev: true, log: (line) => isFailure(line) && failures.push(line)});
        const company = await openCompany(server, new Dice(seed));
        const auditor = new Auditor(company);
        for (let step = 0; step < STEPS; step++) {
            // The step is awaited before failures and the audit are read, so both show what it
            // did.
            const faults = [...(await takeStep(company, auditor)), ...failures, ...auditor.check()];
            if (faults.length > 0) {
                await server.close();
                throw new Error([`Seed ${seed}:`, ...company.story.slice(-40), ...faults].join('\n    '));
            }
        }
        await server.close();
    },
    120_000,
);

afterAll(() => {
    if (process.env.COMPANY) {
        process.stdout.write(
            `${Object.entries(tally)
                .map(([name, {tried, done}]) => `${name}: ${done} of ${tried}`)
                .join('\n')}\n`,
        );
    }
});
