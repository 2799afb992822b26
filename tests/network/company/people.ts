import {CONST} from '@/CONST';
import type {ApiResponse} from '@/types';
import {FESTIVAL_ID} from '../../../server/demo/festival';
import {WORKSPACE_ID} from '../../../server/demo/studio';
import {control, type RunningServer, TestClient} from '../../../server/testing';
import type {Dice} from '../chains/runChains';

/** Whoever sends commands, with the workspaces of which they have ever heard. Nobody here keeps to what the app offers. */
export type Company = {
    server: RunningServer;
    dice: Dice;
    people: Record<string, TestClient>;
    /** Under which address each of them is known today. */
    logins: Record<string, string>;
    /** Of everybody who has ever been here. */
    accountIDs: Set<number>;
    /** By the accounts that have gone, those that have taken them in. */
    heirs: Map<number, number>;
    /** Bank accounts that somebody has set up for a workspace of their own, and who. */
    ownAccounts: Map<number, number>;
    /** In the order in which they came about. */
    policyIDs: string[];
    story: string[];
    createID: () => string;
    send: (name: string, command: Parameters<TestClient['send']>[0], parameters: Parameters<TestClient['send']>[1]) => Promise<ApiResponse>;
    happen: (event: string, sent: Record<string, unknown>) => Promise<boolean>;
};

const COPILOT = "leo in maya's name";

export async function signInAll({server, people, logins, accountIDs}: Company): Promise<void> {
    for (const [name, login] of Object.entries(logins)) {
        people[name] ??= new TestClient(server.url);
        await people[name].signIn(login);
        accountIDs.add(people[name].accountID);
    }
    const copilot = new TestClient(server.url);
    const {restrictedToken, jsonCode} = (await people.leo?.send('ConnectAsDelegate', {to: logins.maya})) ?? {};
    if (jsonCode === CONST.JSON_CODE.SUCCESS) {
        Object.assign(copilot, {authToken: String(restrictedToken), accountID: people.maya?.accountID});
        people[COPILOT] = copilot;
    }
}

/** The festival belongs to Maya, who lets Tomas pay from its account. Leo may do no more than submit in her name. */
export async function openCompany(server: RunningServer, dice: Dice): Promise<Company> {
    const people: Company['people'] = {};
    const logins = Object.fromEntries(['maya', 'tomas', 'priya', 'leo'].map((name) => [name, `${name}@example.com`]));
    const story: string[] = [];
    let lastID = 10 ** 15;
    const company: Company = {
        server,
        dice,
        people,
        logins,
        story,
        accountIDs: new Set(),
        heirs: new Map(),
        ownAccounts: new Map(),
        policyIDs: [FESTIVAL_ID, WORKSPACE_ID],
        createID: () => String(++lastID),
        send: async (name, command, parameters) => {
            const answer = (await people[name]?.send(command, parameters)) ?? {};
            story.push(`${name}: ${command} ${JSON.stringify(parameters)} ${answer.jsonCode === CONST.JSON_CODE.SUCCESS ? '' : answer.message}`);
            return answer;
        },
        happen: async (event, sent) => {
            const isDone = await control(server.url, {do: 'happenOutside', system: 'cardIssuer', event, sent}).then(
                () => true,
                () => false,
            );
            story.push(`${event} ${JSON.stringify(sent)} ${isDone ? '' : 'declined'}`);
            return isDone;
        },
    };
    await signInAll(company);
    const {maya} = people;
    company.ownAccounts.set(74_821, maya?.accountID ?? 0);
    await maya?.send('ResendValidateCode');
    const validateCode = await maya?.readCode('maya@example.com');
    await maya?.send('AddDelegate', {delegateEmail: 'leo@example.com', role: CONST.DELEGATE_ROLE.SUBMITTER, validateCode});
    await maya?.send('ShareBankAccount', {bankAccountID: 74_821, emailList: 'tomas@example.com'});
    await signInAll(company);
    return company;
}
