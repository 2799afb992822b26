/*
 * Turns a next step record into one translated sentence inside a next-step element.
 * buildNextStepMessage looks the message key up among the known ones, finds a name for the actor,
 * compares the actor with the current user and adds the time if there is one. These values go to
 * the translation together, so the wording for the reader, an admin or somebody else is left to
 * the texts of each language.
 */
import {parseISO} from 'date-fns/parseISO';
import {CONST} from '@/CONST';
import type {Translate} from '@/languages';
import {getNextApproverAccountID} from '@/libs/model/ReportUtils/relations/approval';
import {getDisplayNameForParticipant} from '@/libs/model/ReportUtils/texts/displayNames';
import {getPersonalDetail} from '@/libs/records/people';
import {formatToLongDateWithWeekday} from '@/libs/text/DateUtils';
import {isPlainTranslationKey} from '@/libs/text/Localize';
import type {Maybe, Report, ReportNextStep, ValueOf} from '@/types';
import {ANY_ADMIN} from '../facts/nextStep';

const {ACTOR_TYPE, ETA_TYPE} = CONST.NEXT_STEP;

/**
 * The key of a record is looked up here, which also narrows it to a literal that fits the
 * translation key. A key missing from this list gives an empty element.
 */
const MESSAGE_KEYS = [
    'noFurtherAction',
    'waitingForAutomaticSubmit',
    'waitingToAddBankAccount',
    'waitingToAddExpenses',
    'waitingToApprove',
    'waitingToExport',
    'waitingToFinishPayment',
    'waitingToFixIssues',
    'waitingToPay',
    'waitingToSubmit',
] as const;

/** What a next step calls somebody. Empty for somebody of whom nothing is known. */
export function getActorName(accountID: number | undefined): string {
    return getDisplayNameForParticipant({accountID}) || (getPersonalDetail(accountID)?.login ?? '');
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getNextApproverDisplayName(report: Maybe<Report>, isUnapprove = false): string {
    return getActorName(getNextApproverAccountID(report, isUnapprove));
}

/**
 * A key with a translation wins over a date. With neither, the result is empty and the step
 * carries no eta or etaType at all.
 */
function describeEta({etaKey, dateTime}: NonNullable<ReportNextStep['eta']>, translate: Translate): {eta?: string; etaType?: string} {
    const key = `nextStep.eta.${etaKey}`;
    if (isPlainTranslationKey(key)) {
        return {eta: translate(key), etaType: ETA_TYPE.KEY};
    }
    if (!dateTime) {
        return {};
    }
    // A day without a time is that day everywhere.
    return {eta: formatToLongDateWithWeekday(dateTime.includes(':') ? dateTime : parseISO(dateTime)), etaType: ETA_TYPE.DATE_TIME};
}

function getActorType(actorAccountID: number | undefined, currentUserAccountID: number): ValueOf<typeof ACTOR_TYPE> {
    if (actorAccountID === currentUserAccountID) {
        return ACTOR_TYPE.CURRENT_USER;
    }
    return actorAccountID === ANY_ADMIN ? ACTOR_TYPE.UNSPECIFIED_ADMIN : ACTOR_TYPE.OTHER_USER;
}

/** HTML. The element is empty for a step that this version of the app does not know. */
export function buildNextStepMessage(nextStep: ReportNextStep, translate: Translate, currentUserAccountID: number): string {
    const {actorAccountID, eta = {}} = nextStep;
    const messageKey = MESSAGE_KEYS.find((key) => key === nextStep.messageKey);
    // Somebody without a name or login is called hidden, so the sentence does not get a gap.
    const actor = getActorName(actorAccountID) || translate('common.hidden');
    const step = {actor, actorType: getActorType(actorAccountID, currentUserAccountID), ...describeEta(eta, translate)};
    return `<next-step>${messageKey ? translate(`nextStep.message.${messageKey}`, step) : ''}</next-step>`;
}
