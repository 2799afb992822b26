import {type Command, READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {ApiResponse} from '@/types';
import {FraudProtection} from '.';

const {FRAUD_PROTECTION_EVENT: EVENT} = CONST;

/** The steps by which somebody would take over an account or its money. */
const EVENTS: ReadonlyMap<string, string> = new Map<Command, string>([
    [READ_COMMANDS.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN, EVENT.START_SUPPORT_SESSION],
    [SIDE_EFFECT_REQUEST_COMMANDS.CONNECT_AS_DELEGATE, EVENT.START_COPILOT_SESSION],
    [SIDE_EFFECT_REQUEST_COMMANDS.DISCONNECT_AS_DELEGATE, EVENT.STOP_COPILOT_SESSION],
    [WRITE_COMMANDS.SET_CONTACT_METHOD_AS_DEFAULT, EVENT.EDIT_EMAIL],
    [WRITE_COMMANDS.UPDATE_LEDGERRA_CARD_LIMIT, EVENT.EDIT_LIMIT_ADMIN_ISSUE_VIRTUAL_CARD],
]);

/** Sees the answer to every command, and tells the fraud protection of those that matter to it and have succeeded. */
export function monitorFraud(command: string, response: ApiResponse | undefined): void {
    const event = EVENTS.get(command);
    if (event && response?.jsonCode === CONST.JSON_CODE.SUCCESS) {
        FraudProtection.sendEvent(event);
    }
}
