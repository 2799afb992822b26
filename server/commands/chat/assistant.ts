import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {buildComment, buildEvent} from '../../records/builders';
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

const {DOVETTA_CATEGORY_OPTIONS, DOVETTA_DESCRIPTION_OPTIONS} = CONST.REPORT.ACTIONS.TYPE;
const MOST_OPTIONS = 5;

/** What the assistant would like to know first. It offers answers to choose from. */
function findCounterQuestion({accountID, store}: Pick<Call, 'accountID' | 'store'>, question: string) {
    const {whichCategory, whichDescription, descriptions} = getWords(store, accountID);
    if (/[ck]at[eé]gor|カテゴリ|类别/i.test(question)) {
        const policyID = store.getOwn(accountID, KORUNDKEYS.NVP_ACTIVE_POLICY_ID) ?? '';
        const categories = Object.values(store.get(memberKey(KORUNDKEYS.COLLECTION.POLICY_CATEGORIES, policyID)) ?? {});
        const options = categories.flatMap(({name, enabled}) => (enabled ? name : [])).slice(0, MOST_OPTIONS);
        return options.length > 0 ? {actionName: DOVETTA_CATEGORY_OPTIONS, words: whichCategory, options} : undefined;
    }
    return /descri|beschreib|omschrijv|opis|説明|描述|说明/i.test(question)
        ? {actionName: DOVETTA_DESCRIPTION_OPTIONS, words: whichDescription, options: descriptions}
        : undefined;
}

/** The app sends what was chosen as a message. Other devices learn from the question that it has its answer. */
function noteChoice({records, store}: Call, reportID: string, answer: string): void {
    const question = store.actions.listNamed(reportID, DOVETTA_CATEGORY_OPTIONS, DOVETTA_DESCRIPTION_OPTIONS).at(-1);
    const details = question?.originalMessage;
    if (question && typeof details === 'object' && 'options' in details && details.options.includes(answer)) {
        const field = question.actionName === DOVETTA_CATEGORY_OPTIONS ? 'selectedCategory' : 'selectedDescription';
        records.mergeAction({reportID, action: question}, {originalMessage: {[field]: answer}});
    }
}

/** The assistant shows that it is at work, and answers a moment later. */
export function answerAsAssistant(call: Call, reportID: string, question: string): void {
    const {accountID, records, later, store} = call;
    const key = memberKey(KORUNDKEYS.COLLECTION.REPORT_NAME_VALUE_PAIRS, reportID);
    const words = getWords(store, accountID);
    noteChoice(call, reportID, question);
    records.merge(key, {vantaroProcessingRequestIndicator: words.thinking});
    later(THINKING_MS, (recordsOf, now) => {
        const assistant = recordsOf(CONST.ACCOUNT_ID.DOVETTA);
        if (!assistant.store.getReport(reportID)) {
            return;
        }
        const time = getNextTime(assistant, reportID, now);
        const asked = findCounterQuestion({accountID, store: assistant.store}, question);
        const answer = asked
            ? buildEvent(time, CONST.ACCOUNT_ID.DOVETTA, asked.actionName, asked.words, {options: asked.options})
            : buildComment(time, CONST.ACCOUNT_ID.DOVETTA, words[ANSWERS.find(([topic]) => topic.test(question))?.[1] ?? 'other']);
        assistant.addAction(reportID, answer, {shouldNotify: true});
        updateLastMessage(assistant, reportID);
        assistant.merge(key, {vantaroProcessingRequestIndicator: ''});
    });
}
