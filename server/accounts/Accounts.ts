import type {DelegateRole} from '@/types';
import type {Database} from '../storage/Database';
import {normalizeLogin} from './logins';

export type SingleSignOn = 'off' | 'offered' | 'required';

export type Account = {
    accountID: number;
    login: string;
    /** 0 for somebody who was only named by others. All flags are SQLite's 0 and 1. */
    isJoined: number;
    isValidated: number;
    isLocked: number;
    isClosed: number;
    singleSignOn: SingleSignOn;
    hasDeliveryFailure: number;
    twoFactorSecret: string | null;
    isTwoFactorOn: number;
    lastTwoFactorStep: number;
};

export type OtherLogin = {login: string; accountID: number; isValidated: number};

type Changes = Partial<Omit<Account, 'accountID'>>;

/** Who has an account, and under which logins. */
export class Accounts {
    constructor(private readonly database: Database) {}

    get(accountID: number): Account {
        const account = this.find(accountID);
        if (!account) {
            throw new Error(`There is no account ${accountID}.`);
        }
        return account;
    }

    find(accountID: number): Account | undefined {
        return this.database.get<Account>('SELECT * FROM accounts WHERE accountID = ?', accountID);
    }

    /** By the primary login only. */
    findByPrimaryLogin(login: string): Account | undefined {
        return this.database.get<Account>('SELECT * FROM accounts WHERE login = ?', normalizeLogin(login));
    }

    /** By any of a person's logins. One that was added but never confirmed is not theirs: anybody can add any address. */
    findByLogin(login: string): Account | undefined {
        const primary = this.findByPrimaryLogin(login);
        const other = primary ? undefined : this.findOtherLogin(login);
        return other?.isValidated ? this.find(other.accountID) : primary;
    }

    findOtherLogin(login: string): OtherLogin | undefined {
        return this.database.get<OtherLogin>('SELECT * FROM otherLogins WHERE login = ?', normalizeLogin(login));
    }

    otherLogins(accountID: number): OtherLogin[] {
        return this.database.all<OtherLogin>('SELECT * FROM otherLogins WHERE accountID = ? ORDER BY login', accountID);
    }

    addOtherLogin(accountID: number, login: string, isValidated: boolean): void {
        this.database.run(
            'INSERT OR REPLACE INTO otherLogins (login, accountID, isValidated) VALUES (?, ?, ?)',
            normalizeLogin(login),
            accountID,
            Number(isValidated),
        );
    }

    removeOtherLogin(login: string): void {
        this.database.run('DELETE FROM otherLogins WHERE login = ?', normalizeLogin(login));
    }

    /** The person behind a login that somebody named. Who has no account yet gets one that waits for them. */
    ensure(login: string): Account {
        const known = this.findByLogin(login);
        if (known) {
            return known;
        }
        return this.get(this.database.insert('INSERT INTO accounts (login) VALUES (?)', normalizeLogin(login)));
    }

    /** What somebody may do in another person's name. Nothing, when they are no delegate. */
    getDelegateRole(ownerID: number, delegateID: number): DelegateRole | undefined {
        return this.database.get<{role: DelegateRole}>('SELECT role FROM delegates WHERE ownerID = ? AND delegateID = ?', ownerID, delegateID)?.role;
    }

    update(accountID: number, changes: Changes): Account {
        for (const [column, value] of Object.entries(changes)) {
            // The type allows only names of columns here, never a text from outside.
            this.database.run(`UPDATE accounts SET ${column} = ? WHERE accountID = ?`, value, accountID);
        }
        return this.get(accountID);
    }
}
