import {CONST} from '@/CONST';
import type {KorundUpdate} from '@/korund/types';
import type {RefusalReason} from '@/types';

/** Codes that the app has no rule for. It takes each as a refusal and undoes the change. */
export const REFUSAL_CODE = {
    BAD_PARAMETER: 400,
    NOT_ALLOWED: 403,
    NOT_FOUND: 404,
} as const;

type Details = {
    jsonCode?: number;
    /** 200 unless the app's transport is to see a failure of its own kind. */
    httpStatus?: number;
    /** Changes for the asking device, such as an error text beside a form field. */
    korundData?: KorundUpdate[];
    /** Wrong codes count although the command is refused. */
    keepsChanges?: boolean;
    /** What the app tells the person. Without one it can only say that something went wrong. */
    reason?: RefusalReason;
};

/** Thrown by a command that will not be carried out. The message says what was wrong, for the developer who reads the answer. */
export class Refusal extends Error {
    readonly jsonCode: number;
    readonly httpStatus: number;
    readonly korundData: KorundUpdate[];
    readonly keepsChanges: boolean;
    readonly reason: RefusalReason | undefined;

    constructor(message: string, {jsonCode = REFUSAL_CODE.BAD_PARAMETER, httpStatus = 200, korundData = [], keepsChanges = false, reason}: Details = {}) {
        super(message);
        this.name = 'Refusal';
        this.jsonCode = jsonCode;
        this.httpStatus = httpStatus;
        this.korundData = korundData;
        this.keepsChanges = keepsChanges;
        this.reason = reason;
    }

    static notAllowed(message: string, reason: RefusalReason = CONST.REFUSAL_REASON.NOT_ALLOWED): Refusal {
        return new Refusal(message, {jsonCode: REFUSAL_CODE.NOT_ALLOWED, reason});
    }

    /** For somebody who may do no more than submit in another person's name. */
    static limitedAccess(what: string): Refusal {
        return Refusal.notAllowed(`${what} is not for a delegate with limited access.`, CONST.REFUSAL_REASON.LIMITED_ACCESS);
    }

    static locked(what: string): Refusal {
        return Refusal.notAllowed(`${what} waits until the account is unlocked.`, CONST.REFUSAL_REASON.ACCOUNT_LOCKED);
    }

    /** The same for what does not exist and for what this person may not see, so that nobody learns which. */
    static notFound(kind: string, id: string | number): Refusal {
        return new Refusal(`There is no ${kind} "${id}" that you may see.`, {jsonCode: REFUSAL_CODE.NOT_FOUND, reason: CONST.REFUSAL_REASON.GONE});
    }

    static notAuthenticated(message: string): Refusal {
        return new Refusal(message, {jsonCode: CONST.JSON_CODE.NOT_AUTHENTICATED});
    }

    /** The app shows a support agent a dialog for exactly these words. */
    static supportNotAllowed(): Refusal {
        return new Refusal('You are not authorized to take this action when support logged in.', {jsonCode: 411});
    }

    static throttled(message: string): Refusal {
        return new Refusal(message, {jsonCode: 429, httpStatus: 429});
    }

    /** The app takes it that an earlier request of its own has come through. */
    static duplicateRecord(): Refusal {
        return new Refusal(CONST.ERROR.DUPLICATE_RECORD, {jsonCode: 409, httpStatus: 409});
    }
}
