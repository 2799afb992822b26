/*
 * Decides when the identity questions are done and fills up the list to send, with one skipped
 * question allowed.
 */
import type {IdentityAnswer} from '@/libs/actions/Wallet';
import type {WalletAdditionalQuestionDetails} from '@/types';

export const SKIP_QUESTION_TEXT = 'Skip Question';
const MOST_SKIPPED = 1;

export const canSkip = (answers: readonly IdentityAnswer[]): boolean => countSkipped(answers) < MOST_SKIPPED;

const countSkipped = (answers: readonly IdentityAnswer[]) => answers.filter(({answer}) => answer === SKIP_QUESTION_TEXT).length;

/** One question may stay open. @returns what to send as soon as all others are answered */
export function completeAnswers(questions: readonly WalletAdditionalQuestionDetails[], answers: readonly IdentityAnswer[]): IdentityAnswer[] | undefined {
    // With three questions, two real answers are enough, and the third is added as skipped. One
    // answer and one skip give 1 < 2, so the third is still asked.
    if (answers.length - countSkipped(answers) < questions.length - MOST_SKIPPED) {
        return undefined;
    }
    return [...answers, ...questions.slice(answers.length).map(({type = ''}) => ({question: type, answer: SKIP_QUESTION_TEXT}))];
}
