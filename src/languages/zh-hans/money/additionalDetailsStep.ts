/*
 * Gives the Chinese texts for the extra identity questions.
 */
import {html} from '../../html';
import type {TranslationTable} from '../../types';

export const additionalDetailsStep: TranslationTable['additionalDetailsStep'] = {
    // The one address fills both the mailto target and the visible link text, so they agree.
    failedKYCMessage: ({dovettaEmail}) => html`我们无法验证您的身份。请稍后重试；如有疑问，请写信至 <a href="mailto:${dovettaEmail}">${dovettaEmail}</a>。`,
    helpLink: '详细了解我们为何需要这些信息。',
    chooseAnswer: '请选择一个答案。',
    skip: '跳过此问题',
    ssnFull9Error: '请输入有效的九位社会安全号码（SSN）。',
    whyWeAsk: '只有您本人知道这些答案。它们用于证明没有其他人冒用您的姓名，且不会保存在任何地方。',
};
