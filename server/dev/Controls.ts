import {CONST} from '@/CONST';
import type {KorundUpdate} from '@/korund/types';
import {Refusal} from '../commands/Refusal';

/** Kinds of refusal for which the app has rules of its own. */
const KNOWN_REFUSALS = {
    /** The app applies neither success nor failure data. */
    withheld: () => new Refusal('The change is withheld.', {jsonCode: 460}),
    /** The app signs the user out. */
    accountDeleted: () => new Refusal('The account you are trying to use is deleted.', {jsonCode: 408}),
    /** A support agent sees a dialog. */
    supportNotAllowed: () => Refusal.supportNotAllowed(),
    notAuthenticated: () => Refusal.notAuthenticated('The token is taken as expired.'),
    throttled: () => Refusal.throttled(CONST.ERROR.THROTTLED),
    duplicateRecord: () => Refusal.duplicateRecord(),
} as const;

export type KnownRefusal = keyof typeof KNOWN_REFUSALS;

type Scope = {
    /** Every command when there is none. */
    command?: string;
    /** How many requests it hits. All from now on when there is none. */
    times?: number;
};

/** What a test can ask of the requests that follow. */
export type Trouble = Scope &
    (
        | {do: 'refuse'; as?: KnownRefusal; jsonCode?: number; message?: string; korundData?: KorundUpdate[]}
        | {do: 'delay'; milliseconds: number}
        /** Without an answer. "after" carries the command out first, as when a network fails on the way back. */
        | {do: 'drop'; when: 'before' | 'after'}
    );

type Effects = {refusal?: Refusal; delay: number; drop?: 'before' | 'after'};

/** Troubles that tests have ordered. Without any, everything runs as usual. */
export class Controls {
    private troubles: Trouble[] = [];
    private readonly lostPushes = new Map<number, number>();

    order(trouble: Trouble): void {
        this.troubles.push({...trouble});
    }

    clear(): void {
        this.troubles = [];
        this.lostPushes.clear();
    }

    losePushes(accountID: number, count: number): void {
        this.lostPushes.set(accountID, count);
    }

    readonly isPushLost = (accountID: number): boolean => {
        const left = this.lostPushes.get(accountID) ?? 0;
        if (left > 0) {
            this.lostPushes.set(accountID, left - 1);
        }
        return left > 0;
    };

    /** What happens to one request. Counts it. */
    take(command: string): Effects {
        const effects: Effects = {delay: 0};
        for (const trouble of this.troubles) {
            if (trouble.command !== undefined && trouble.command !== command) {
                continue;
            }
            if (trouble.do === 'delay') {
                effects.delay += trouble.milliseconds;
            } else if (trouble.do === 'drop') {
                effects.drop = trouble.when;
            } else {
                effects.refusal = trouble.as
                    ? KNOWN_REFUSALS[trouble.as]()
                    : new Refusal(trouble.message ?? 'Refused for a test.', {jsonCode: trouble.jsonCode, korundData: trouble.korundData});
            }
            if (trouble.times !== undefined) {
                trouble.times -= 1;
            }
        }
        this.troubles = this.troubles.filter(({times}) => times === undefined || times > 0);
        return effects;
    }
}
