/*
 * Lets several people send commands to a test server from within its own process, and shows this
 * process's app what one of them would see. `enter` has to come before `send`, since it keeps the
 * tokens that `send` looks up by name. Signing in uses the server's address, whereas commands go
 * straight to the runner.
 */
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {ApiResponse} from '@/types';
import {CommandRunner} from '../../../server/commands/CommandRunner';
import {COMMANDS} from '../../../server/commands/index';
import type {Upload} from '../../../server/commands/parameters';
import {type RunningServer, TestClient} from '../../../server/testing';

export type Parameters = Record<string, string | number | boolean | Upload | undefined>;

/** The demo's people. All of them act on this server without the network between, since there are thousands of steps. */
export class Actors<Name extends string> {
    private readonly runner: CommandRunner;
    protected readonly tokens = new Map<Name, string>();

    constructor(protected readonly server: RunningServer) {
        this.runner = new CommandRunner(server.services, COMMANDS, () => false);
    }

    get store() {
        return this.server.services.store;
    }

    protected async signIn(login: string): Promise<TestClient> {
        const client = new TestClient(this.server.url);
        await client.signIn(login);
        return client;
    }

    async enter(...names: Name[]): Promise<void> {
        for (const name of names) {
            this.tokens.set(name, (await this.signIn(`${name}@example.com`)).authToken ?? '');
        }
    }

    /** What happens in `work` has never been. */
    async pretend(work: () => unknown): Promise<void> {
        const {database} = this.server.services;
        database.run('SAVEPOINT pretence');
        try {
            await work();
        } finally {
            // Rolling back undoes the changes but leaves the savepoint open, so it has to be
            // released as well. Both happen even if `work` throws. Only the database is restored.
            database.run('ROLLBACK TO pretence');
            database.run('RELEASE pretence');
        }
    }

    send(name: Name, command: string, parameters: Parameters = {}): ApiResponse {
        // Values become text, so 5 is sent as '5', while uploads stay objects and undefined fields
        // are left out. A token among the parameters replaces the person's own.
        const sent = Object.entries({authToken: this.tokens.get(name), ...parameters}).flatMap(([field, value]) =>
            value === undefined ? [] : [[field, typeof value === 'object' ? value : String(value)] as const],
        );
        return this.runner.run(command, new Map(sent)).answer;
    }

    mustSend(name: Name, command: string, parameters: Parameters): void {
        const {jsonCode, message} = this.send(name, command, parameters);
        if (jsonCode !== CONST.JSON_CODE.SUCCESS) {
            throw new Error(`${command} of ${name} was refused: ${message}`);
        }
    }

    findAccountID(name: string): number {
        return this.store.accounts.ensure(`${name}@example.com`).accountID;
    }

    /** Puts on this process's app what somebody has on their device after opening these reports. */
    async lookAs(name: Name, reportIDs: readonly string[]): Promise<void> {
        // Cuts off everything up to the last space, so a name may have words before it and still
        // mean the same account.
        const accountID = this.findAccountID(name.replace(/.* /, ''));
        const {login} = this.store.accounts.get(accountID);
        // Otherwise records of the person before would remain and be taken for this one's.
        await Korund.clear();
        await Korund.set(KORUNDKEYS.SESSION, {accountID, email: login, authToken: 'token'});
        // Threads are opened too, after the reports they hang on.
        const threadIDs = reportIDs.flatMap((reportID) => this.store.listThreadsIn(reportID));
        const answers = [this.send(name, 'OpenApp'), ...[...reportIDs, ...threadIDs].map((reportID) => this.send(name, 'OpenReport', {reportID}))];
        await Korund.update(answers.flatMap(({korundData = []}) => korundData));
    }
}
