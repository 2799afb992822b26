/** The older form of a next step: an English sentence in parts, in which each reader finds their own name as "you". */

import {format} from 'date-fns/format';
import {parseISO} from 'date-fns/parseISO';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import type {NextStep} from '@/types';
import type {DecidedNextStep, NextStepKey} from './nextStep';

type Part = NonNullable<NextStep['message']>[number];

/**
 * This is a part of its own, right after the actor. toNextStepParts writes it and parseMessage
 * compares against it, so both must keep using this constant for "your" to be found.
 */
const POSSESSIVE = "'s";

/**
 * Each text follows " to " in the sentence. "%expenses" is a placeholder that parseMessage
 * replaces once the HTML is joined. The two keys left out have sentences of their own in
 * toNextStepParts.
 */
const TASKS: Readonly<Record<Exclude<NextStepKey, 'noFurtherAction' | 'waitingForAutomaticSubmit'>, string>> = {
    waitingToAddBankAccount: 'add a bank account',
    waitingToAddExpenses: 'add %expenses',
    waitingToApprove: 'approve %expenses',
    waitingToFixIssues: 'fix the issues',
    waitingToPay: 'pay %expenses',
    waitingToSubmit: 'submit %expenses',
};

const TIMES: Readonly<Record<string, string>> = {
    shortly: 'shortly',
    today: 'later today',
    endOfWeek: 'on Sunday',
    semiMonthly: 'on the 1st and 16th of each month',
    lastDayOfMonth: 'on the last day of the month',
    lastBusinessDayOfMonth: 'on the last business day of the month',
    endOfTrip: 'at the end of the trip',
};

/** @param actor absent for any admin */
export function toNextStepParts({messageKey, icon, eta}: DecidedNextStep, actor: {name: string; login?: string} | undefined): NextStep {
    const step = (...message: Part[]) => ({type: 'neutral', icon, message});
    if (messageKey === 'noFurtherAction') {
        return step({text: 'No further action required!'});
    }
    // The login goes along in clickToCopyText, so parseMessage can recognise the reader even where
    // the name is not the login.
    const who: Part = actor ? {text: actor.name, type: 'strong', clickToCopyText: actor.login} : {text: 'an admin'};
    if (messageKey !== 'waitingForAutomaticSubmit') {
        return step({text: 'Waiting for '}, who, {text: ` to ${TASKS[messageKey]}.`});
    }
    // A date wins over a key. A key that TIMES lacks gives undefined, and the sentence then ends
    // right after "submit".
    const time = eta?.dateTime ? `on ${format(parseISO(eta.dateTime), CONST.DATE.LONG_DATE_FORMAT_WITH_WEEKDAY)}` : TIMES[eta?.etaKey ?? ''];
    return step({text: 'Waiting for '}, who, {text: POSSESSIVE, type: 'strong'}, {text: ` %expenses to automatically submit${time ? ` ${time}` : ''}.`});
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function trimMailTo(text: string): string {
    return text.replace('mailto:', '');
}

/** Lets a long address break at its dots and its "@". */
export function prefixMailSeparatorsWithBreakOpportunities(text: string): string {
    return text.replace(/[.@]/g, '\u200b$&');
}

/** HTML */
export function parseMessage(parts: readonly Part[] | undefined, currentUserLogin: string | undefined): string {
    // Without a login nobody matches. The check is needed because a part without clickToCopyText
    // would otherwise equal an undefined login and turn into "you".
    const isCurrentUser = (part: Part | undefined) => !!currentUserLogin && (part?.text === currentUserLogin || part?.clickToCopyText === currentUserLogin);
    const element = (tag: string, content: string) => `<${tag}>${content}</${tag}>`;
    const elements = (parts ?? []).map((part, index, all) => {
        // The type becomes a tag name, so it must be a letter followed by letters, digits or
        // hyphens. Others, such as "a b", fall back to span.
        const tag = part.type && /^[a-z][a-z\d-]*$/i.test(part.type) ? part.type : 'span';
        const content = Str.safeEscape(part.text ?? '');
        if (isCurrentUser(part)) {
            // For the reader, a name followed by "'s" becomes "your" and an empty element. Without
            // the "'s" the name becomes "you".
            return element('strong', all[index + 1]?.text === POSSESSIVE ? 'your' : 'you');
        }
        if (part.text === POSSESSIVE && isCurrentUser(all[index - 1])) {
            return element(tag, '');
        }
        return Str.isValidEmail(part.text) ? element('next-step-email', prefixMailSeparatorsWithBreakOpportunities(content)) : element(tag, content);
    });
    return element('next-step', elements.join('').replaceAll('%expenses', 'expenses').replaceAll('%Expenses', 'Expenses').replaceAll('%tobe', 'are'));
}
