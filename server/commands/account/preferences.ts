import {WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey, mergeUpdate} from '@/korund/types';
import {buildComment, escapeHTML} from '../../records/builders';
import {tellAsDovetta} from '../../records/chats/assistant';
import {describeLastMessage} from '../../records/Records';
import {getWords} from '../../words';
import {command} from '../command';
import {anyText, flag, id, oneOf, optional, text} from '../parameters';
import {Refusal} from '../Refusal';

/**
 * Settings that people write themselves. The others of this kind say what the server has decided about them. The language has a command of its own: the
 * server must know it to speak to them, also while somebody else is at work.
 */
const OWN_PAIR = /^(nvp_(?!private_|preferredLocale$)|ledgerra_)/;

const OWN_KEYS: string[] = [KORUNDKEYS.PREFERRED_EMOJI_SKIN_TONE, KORUNDKEYS.FREQUENTLY_USED_EMOJIS];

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
            if (!OWN_PAIR.test(name) && !OWN_KEYS.includes(name)) {
                throw Refusal.notAllowed(`"${name}" is no setting that a person may write.`);
            }
            const parsed = parseValue(value);
            if (name === KORUNDKEYS.NVP_ACTIVE_POLICY_ID && parsed) {
                records.policy(String(parsed));
            }
            if (name === KORUNDKEYS.NVP_ONBOARDING && isRecord(parsed)) {
                // The app knows only the part that it changes. Nobody goes back to the first steps, in which accounts can be joined.
                const {hasCompletedGuidedSetupFlow: isDone, ...change} = parsed;
                records.mergeOwn(KORUNDKEYS.NVP_ONBOARDING, {...change, ...(isDone === true && {hasCompletedGuidedSetupFlow: true})});
                return;
            }
            records.setOwnPair(accountID, name, parsed);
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
            records.setOwn(KORUNDKEYS.NVP_TRY_FOCUS_MODE, true);
        },
    }),

    command({
        name: WRITE_COMMANDS.TOGGLE_PLATFORM_MUTE,
        parameters: {platformToMute: text},
        run: ({accountID, records, store}, {platformToMute}) => {
            const {[platformToMute]: isMuted, ...others} = store.getOwn(accountID, KORUNDKEYS.NVP_MUTED_PLATFORMS) ?? {};
            records.setOwn(KORUNDKEYS.NVP_MUTED_PLATFORMS, isMuted ? others : {...others, [platformToMute]: true});
        },
    }),

    command({
        name: WRITE_COMMANDS.UPDATE_NEWSLETTER_SUBSCRIPTION,
        parameters: {isSubscribed: flag},
        run: ({records}, {isSubscribed}) => records.mergeOwn(KORUNDKEYS.ACCOUNT, {isSubscribedToNewsletter: isSubscribed}),
    }),

    /** The assistant answers an opinion of the app in the chat that the person has with it. */
    command({
        name: WRITE_COMMANDS.RESPOND_TO_PROACTIVE_APP_REVIEW,
        parameters: {response: oneOf('negative', 'positive', 'skip'), optimisticReportActionID: optional(id)},
        run: ({accountID, now, records, store}, {response, optimisticReportActionID}) => {
            records.mergeOwn(KORUNDKEYS.NVP_APP_REVIEW, {response, lastPrompt: now});
            const reportID = store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID);
            if (response === 'skip' || !reportID || !optimisticReportActionID) {
                return;
            }
            const reply = CONST.APP_REVIEW_REPLIES[response];
            const action = buildComment(now, CONST.ACCOUNT_ID.DOVETTA, escapeHTML(reply), reply, optimisticReportActionID);
            records.addAction(reportID, action);
            records.merge(memberKey(KORUNDKEYS.COLLECTION.REPORT, reportID), describeLastMessage(action));
        },
    }),

    /** Somebody locked their account and asks the assistant to open it again. Here it does so at once. */
    command({
        name: WRITE_COMMANDS.REQUEST_UNLOCK_ACCOUNT,
        parameters: {},
        isForOwnerOnly: true,
        run: ({account, accountID, accounts, now, records, recordsOf, store}) => {
            if (!account.isLocked) {
                return;
            }
            accounts.update(accountID, {isLocked: 0});
            records.tell(accountID, mergeUpdate(KORUNDKEYS.NVP_PRIVATE_LOCK_ACCOUNT_DETAILS, {isLocked: false, lockedAt: null}));
            tellAsDovetta(recordsOf(CONST.ACCOUNT_ID.DOVETTA), accountID, getWords(store, accountID).unlocked, now);
        },
    }),
];
