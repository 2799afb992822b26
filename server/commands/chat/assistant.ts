import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {buildComment} from '../../records/builders';
import {getNextTime, updateLastMessage} from '../../records/chats';
import type {Call} from '../command';

/** Long enough to see the label. */
const THINKING_MS = 1500;
const THINKING_LABEL = 'Thinking...';

/** Nothing here understands a question. The first entry whose word stands in it is the answer. */
const ANSWERS: [words: RegExp, html: string][] = [
    [/receipt|scan/i, 'Add the receipt to an expense, and I will read the merchant, the date and the amount from it.'],
    [/approv|submit/i, 'Submit the report in your workspace chat. Whoever approves it is told at once.'],
    [/thank/i, 'You are welcome!'],
];
const OTHER_ANSWER = 'Noted! On a local server I only know a few made-up answers. Try asking about receipts or approvals.';

/** The assistant shows that it is at work, and answers a moment later. */
export function answerAsAssistant({records, later}: Call, reportID: string, question: string): void {
    const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID);
    records.merge(key, {vantaroProcessingRequestIndicator: THINKING_LABEL});
    later(THINKING_MS, (recordsOf, now) => {
        const assistant = recordsOf(CONST.ACCOUNT_ID.DOVETTA);
        if (!assistant.store.getReport(reportID)) {
            return;
        }
        const html = ANSWERS.find(([words]) => words.test(question))?.[1] ?? OTHER_ANSWER;
        assistant.addAction(reportID, buildComment(getNextTime(assistant, reportID, now), CONST.ACCOUNT_ID.DOVETTA, html), {shouldNotify: true});
        updateLastMessage(assistant, reportID);
        assistant.merge(key, {vantaroProcessingRequestIndicator: ''});
    });
}
