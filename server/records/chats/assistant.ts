import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import type {ReportAction} from '@/types';
import {buildComment, buildEvent} from '../builders';
import type {Records} from '../Records';
import {getNextTime, updateLastMessage} from './chats';

const {DOVETTA} = CONST.ACCOUNT_ID;

function post(assistant: Records, accountID: number, now: string, build: (time: string) => ReportAction): void {
    const reportID = assistant.store.getOwn(accountID, KORUNDKEYS.DOVETTA_REPORT_ID);
    if (reportID) {
        assistant.addAction(reportID, build(getNextTime(assistant, reportID, now)), {shouldNotify: true});
        updateLastMessage(assistant, reportID);
    }
}

/** Dovetta writes to somebody. @param assistant the records as Dovetta changes them */
export const tellAsDovetta = (assistant: Records, accountID: number, html: string, now: string): void =>
    post(assistant, accountID, now, (time) => buildComment(time, DOVETTA, html));

/** Dovetta asks for something that the app has a button for. */
export const askAsDovetta = (
    assistant: Records,
    accountID: number,
    actionName: ReportAction['actionName'],
    words: string,
    details: object,
    now: string,
): void => post(assistant, accountID, now, (time) => buildEvent(time, DOVETTA, actionName, words, details));
