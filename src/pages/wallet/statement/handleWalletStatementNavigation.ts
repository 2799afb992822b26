/*
 * Turns messages from the statement's web page into navigation in the app. A message either opens
 * the chat or carries a link, whose text is searched for a known action. Anything else is ignored,
 * and since both arguments come from a web page, they are typed as unknown and checked here.
 */
import {CONST} from '@/CONST';
import {navigateToDovettaChat} from '@/libs/actions/Report';
import {generateReportID} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

const {STATEMENT_ACTIONS, WEB_MESSAGE_TYPE} = CONST.WALLET;
const {ACTION, OPTIMISTIC_TRANSACTION_ID, TYPE} = CONST.IOU;

const start = (type: string, reportID: string) => ROUTES.MONEY_REQUEST_CREATE.getRoute(ACTION.CREATE, type, OPTIMISTIC_TRANSACTION_ID, reportID);

/** By what a link of the statement contains. The first one counts. */
const STARTS: ReadonlyArray<readonly [string, () => string]> = [
    [STATEMENT_ACTIONS.SUBMIT_EXPENSE, () => start(TYPE.SUBMIT, generateReportID())],
    [STATEMENT_ACTIONS.PAY_SOMEONE, () => start(TYPE.PAY, String(CONST.DEFAULT_NUMBER_ID))],
    [STATEMENT_ACTIONS.SPLIT_EXPENSE, () => start(TYPE.SPLIT, generateReportID())],
];

/** Does what somebody has pressed on the page of a statement. */
export function handleWalletStatementNavigation(type: unknown, url: unknown): void {
    if (type === WEB_MESSAGE_TYPE.DOVETTA) {
        navigateToDovettaChat();
    } else if (type === WEB_MESSAGE_TYPE.STATEMENT && typeof url === 'string') {
        // Routes are kept as functions, so a report ID is generated for the matching action alone,
        // at the moment it is needed.
        const [, getRoute] = STARTS.find(([key]) => url.includes(key)) ?? [];
        if (getRoute) {
            Navigation.navigate(getRoute());
        }
    }
}
