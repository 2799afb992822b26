import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Maybe, OnboardingPurpose, Report} from '@/types';
import {isAdminRoom} from '../facts/kinds';
import {isDovettaChatReport} from './chatKinds';

/** Who came to run a workspace finds their first tasks in its admins room. */
export function isPostingTasksInAdminsRoom(choice: Maybe<OnboardingPurpose>): boolean {
    return choice === CONST.ONBOARDING_CHOICES.MANAGE_TEAM || choice === CONST.ONBOARDING_CHOICES.TRACK_WORKSPACE;
}

/**
 * The chat with the tasks of the first days.
 *
 * @deprecated Nothing uses this. It stays because its name is agreed.
 */
export function isChatUsedForOnboarding(report: Maybe<Report>, choice?: Maybe<OnboardingPurpose>): boolean {
    const onboarding = Korund.get(KORUNDKEYS.NVP_ONBOARDING);
    if (onboarding?.chatReportID) {
        return onboarding.chatReportID === report?.reportID;
    }
    if (!isEmptyObject(onboarding) && isPostingTasksInAdminsRoom(choice)) {
        return isAdminRoom(report);
    }
    return report?.isDovettaChat ?? isDovettaChatReport(report);
}
