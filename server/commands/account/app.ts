import {READ_COMMANDS, SIDE_EFFECT_REQUEST_COMMANDS, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {getDBTime} from '@/common/dbTime';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type KorundUpdate, mergeUpdate} from '@/korund/types';
import {getCallingCode} from '../../accounts/country';
import {describeAccount} from '../../accounts/describeAccount';
import {getUserChannelName} from '../../channel/names';
import {describeEverything, describeReport} from '../../records/views';
import {type Answer, type Call, command, publicCommand} from '../command';
import {getCurrencies} from '../currencies';
import {flag, number, optional, text, textList} from '../parameters';
import {Refusal} from '../Refusal';

const HALF_A_YEAR_MS = 180 * 24 * 60 * 60 * 1000;

/** Whoever has been here for half a year is asked how they like the app. The app holds the question back once it has an answer. */
function askForOpinion({accountID, clock, store, token}: Call): KorundUpdate[] {
    const joined = store.getReport(store.findSelfChat(accountID) ?? '')?.created;
    const isDue = token.actorID === accountID && !!joined && joined < getDBTime(clock.now() - HALF_A_YEAR_MS);
    return isDue ? [mergeUpdate(KORUNDKEYS.NVP_APP_REVIEW, {trigger: 'halfYear'})] : [];
}

/** Everything that a person has, with the number from which on the app counts changes. */
function openApp(call: Call): Answer {
    const {accountID, account, country, token, store, updateLog} = call;
    const shared: KorundUpdate[] = [
        // First, so that a record which has come back since is there in the end.
        ...updateLog.readRemovals(accountID),
        // For a delegate the app shows the person for whom they act.
        mergeUpdate(KORUNDKEYS.SESSION, {accountID, email: account.login}),
        mergeUpdate(KORUNDKEYS.BETAS, [CONST.BETAS.DEFAULT_ROOMS, CONST.BETAS.IS_TRAVEL_VERIFIED]),
        mergeUpdate(KORUNDKEYS.COUNTRY, country),
        mergeUpdate(KORUNDKEYS.COUNTRY_CODE, getCallingCode(country)),
        mergeUpdate(KORUNDKEYS.CURRENCY_LIST, getCurrencies()),
        // The person's own choices come later in the list and win.
        mergeUpdate(KORUNDKEYS.NVP_PRIORITY_MODE, CONST.PRIORITY_MODE.DEFAULT),
        mergeUpdate(KORUNDKEYS.NVP_TRY_FOCUS_MODE, false),
        // The device still has that of the person before.
        mergeUpdate(KORUNDKEYS.PREFERRED_THEME, CONST.THEME.DEFAULT),
        // Whoever goes to the classic app is asked why.
        mergeUpdate(KORUNDKEYS.NVP_TRY_NUVO, {classicRedirect: {dismissed: false}}),
        ...askForOpinion(call),
    ];
    // What was said there since the room was opened counts as told from now on.
    const visited = store.listVisitedRooms(accountID).flatMap((reportID) => describeReport(store, accountID, reportID));
    return {
        korundData: [...shared, ...describeAccount(call, account, token.actorID), ...describeEverything(store, accountID), ...visited],
        lastUpdateID: updateLog.lastID(accountID),
    };
}

/** Statistics and logs that a real server would keep. This one only takes them. */
const accept = () => undefined;

export const appCommands = [
    command({
        name: WRITE_COMMANDS.OPEN_APP,
        parameters: {policyIDList: optional(textList), enablePriorityModeFilter: optional(flag)},
        isForVisitors: true,
        run: openApp,
    }),

    command({
        name: WRITE_COMMANDS.RECONNECT_APP,
        parameters: {policyIDList: optional(textList), updateIDFrom: optional(number)},
        isForVisitors: true,
        run: (call, {updateIDFrom}) => {
            const missed = updateIDFrom ? call.updateLog.read(call.accountID, updateIDFrom) : undefined;
            return missed ? {korundData: missed.korundData, lastUpdateID: missed.lastUpdateID} : openApp(call);
        },
    }),

    /** Changes after the first number, up to and with the second. */
    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.GET_MISSING_KORUND_MESSAGES,
        parameters: {updateIDFrom: number, updateIDTo: optional(number)},
        isForVisitors: true,
        run: (call, {updateIDFrom, updateIDTo}) => {
            const missed = call.updateLog.read(call.accountID, updateIDFrom, updateIDTo);
            return missed ? {korundData: missed.korundData, lastUpdateID: missed.lastUpdateID, previousUpdateID: missed.previousUpdateID} : openApp(call);
        },
    }),

    command({
        name: READ_COMMANDS.OPEN_INITIAL_SETTINGS_PAGE,
        parameters: {},
        run: (call) => ({korundData: describeAccount(call, call.account, call.token.actorID)}),
    }),

    /** Shows the app that the real-time channel is alive. */
    command({
        name: WRITE_COMMANDS.PUSHER_PING,
        parameters: {pingID: text, pingTimestamp: number},
        isForVisitors: true,
        run: ({accountID, channel, updateLog}, {pingID, pingTimestamp}) => {
            channel.send(getUserChannelName(accountID), 'pong', {pingID, pingTimestamp});
            // A device on which the channel is silent sees by these that it has missed something.
            const lastUpdateID = updateLog.lastID(accountID);
            return {lastUpdateID, previousUpdateID: lastUpdateID};
        },
    }),

    publicCommand({name: 'Log', parameters: {}, run: accept}),
    publicCommand({name: READ_COMMANDS.SEND_PERFORMANCE_TIMING, parameters: {name: text, value: optional(number)}, run: accept}),
    publicCommand({name: READ_COMMANDS.GRAPHITE, parameters: {type: text, statName: text, value: optional(number)}, run: accept}),

    command({
        name: SIDE_EFFECT_REQUEST_COMMANDS.OPEN_VETUS_LINK,
        parameters: {},
        isForOwnerOnly: true,
        run: ({accountID, sessions}) => ({shortLivedAuthToken: sessions.createHandOverToken(accountID)}),
    }),

    publicCommand({
        name: 'SetPassword',
        parameters: {},
        run: () => {
            throw new Refusal('Nobody has a password here. Sign in with a magic code.');
        },
    }),
];
