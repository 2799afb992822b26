/*
 * Lets people write their settings: any pair whose name passes a pattern, and some that have
 * commands of their own with checked values. Most handlers replace or merge one record of the
 * caller. Unlocking also changes the account itself.
 */
import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {mergeUpdate} from '@/korund/types';
import {command} from './command';
import {anyText, flag, oneOf, optional, text} from './parameters';
import {Refusal} from './Refusal';

/** Settings that people write themselves. The others of this kind say what the server has decided about them. */
const OWN_PAIR = /^(nvp_(?!private_)|ledgerra_)/;

/**
 * "true" becomes a boolean and "12" a number, while "dark" isn't JSON and stays the text it is. So
 * a bare word needs no quotes.
 */
function parseValue(value: string): unknown {
    try {
        return JSON.parse(value);
    } catch {
        return value;
    }
}

export const preferenceCommands = [
    command({
        name: WRITE_COMMANDS.SET_NAME_VALUE_PAIR,
        parameters: {name: text, value: anyText},
        run: ({accountID, records}, {name, value}) => {
            // Only the start of the name counts: "nvp_x" passes, "nvp_private_x" doesn't.
            if (!OWN_PAIR.test(name)) {
                throw Refusal.notAllowed(`"${name}" is no setting that a person may write.`);
            }
            records.setOwnPair(accountID, name, parseValue(value));
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_PREFERRED_LOCALE,
        parameters: {value: oneOf(...Object.values(CONST.LOCALES))},
        run: ({records}, {value}) => records.setOwn(KORUNDKEYS.NVP_PREFERRED_LOCALE, value),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_THEME,
        parameters: {value: oneOf(...Object.values(CONST.THEME))},
        run: ({records}, {value}) => records.setOwn(KORUNDKEYS.PREFERRED_THEME, value),
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_CHAT_PRIORITY_MODE,
        parameters: {value: oneOf(...Object.values(CONST.PRIORITY_MODE)), automatic: optional(flag)},
        run: ({records}, {value}) => {
            records.setOwn(KORUNDKEYS.NVP_PRIORITY_MODE, value);
            // Set whichever mode was chosen.
            records.setOwn(KORUNDKEYS.NVP_TRY_FOCUS_MODE, true);
        },
    }),

    command({
        name: WRITE_COMMANDS.TOGGLE_PLATFORM_MUTE,
        parameters: {platformToMute: text},
        run: ({accountID, records, store}, {platformToMute}) => {
            // Takes the platform out of the record and keeps the rest. With {ios: true} stored,
            // "ios" leads to {} and "web" to {ios: true, web: true}. The record has to be set as a
            // whole, since a merge would keep the platform that was left out.
            const {[platformToMute]: isMuted, ...others} = store.getOwn(accountID, KORUNDKEYS.NVP_MUTED_PLATFORMS) ?? {};
            records.setOwn(KORUNDKEYS.NVP_MUTED_PLATFORMS, isMuted ? others : {...others, [platformToMute]: true});
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_NEWSLETTER_SUBSCRIPTION,
        parameters: {isSubscribed: flag},
        run: ({records}, {isSubscribed}) => records.mergeOwn(KORUNDKEYS.ACCOUNT, {isSubscribedToNewsletter: isSubscribed}),
    }),

    /** Somebody locked their account and asks the assistant to open it again. Here it does so at once. */
    command({
        name: WRITE_COMMANDS.REQUEST_UNLOCK_ACCOUNT,
        parameters: {},
        isForOwnerOnly: true,
        run: ({accountID, accounts, records}) => {
            // The lock stands in two places, which have to change together: as a number in the
            // account, and as a flag with its time in the person's record.
            accounts.update(accountID, {isLocked: 0});
            records.tell(accountID, mergeUpdate(KORUNDKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {isLocked: false, lockedAt: null}));
        },
    }),
];
