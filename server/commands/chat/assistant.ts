import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {buildComment} from '../../records/builders';
import {getNextTime, updateLastMessage} from '../../records/chats/chats';
import {getWords} from '../../words';
import type {Call} from '../command';

/** Long enough to see the label. */
const THINKING_MS = 1500;

/** Nothing here understands a question. The first entry whose word stands in it is the answer. */
const ANSWERS = [
    [/receipt|scan|beleg|quittung|recibo/i, 'receipts'],
    [/approv|submit|genehmig|einreich|aprob|enviar/i, 'approvals'],
    [/thank|dank|gracias/i, 'thanks'],
] as const;

/** The assistant shows that it is at work, and answers a moment later. */
export function answerAsAssistant({accountID, records, later, store}: Call, reportID: string, question: string): void {
    const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID);
    const words = getWords(store, accountID);
    records.merge(key, {vantaroProcessingRequestIndicator: words.thinking});
    later(THINKING_MS, (recordsOf, now) => {
        const assistant = recordsOf(CONST.ACCOUNT_ID.DOVETTA);
        if (!assistant.store.getReport(reportID)) {
            return;
        }
        const html = words[ANSWERS.find(([topic]) => topic.test(question))?.[1] ?? 'other'];
        assistant.addAction(reportID, buildComment(getNextTime(assistant, reportID, now), CONST.ACCOUNT_ID.DOVETTA, html), {shouldNotify: true});
        updateLastMessage(assistant, reportID);
        assistant.merge(key, {vantaroProcessingRequestIndicator: ''});
    });
}
