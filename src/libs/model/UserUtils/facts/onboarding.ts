import {isEmptyObject} from '@/common/isEmptyObject';
import type {IntroSelected, Maybe, Onboarding, TryNuvo} from '@/types';

/** Older accounts have no such record, or one without the answer. They were set up long ago. */
export function hasCompletedGuidedSetupFlowSelector(onboarding: Maybe<Onboarding>): boolean {
    return isEmptyObject(onboarding) || (onboarding?.hasCompletedGuidedSetupFlow ?? true);
}

export const hasSeenTourSelector = (onboarding: Maybe<Onboarding>): boolean => !!onboarding?.selfTourViewed;

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const isOnboardingLoadingSelector = (onboarding: Maybe<Onboarding>): boolean => !!onboarding?.isLoading;

/** What somebody who also uses the classic app has been through. Its answers may have come as text. */
export function tryNuvoKorundSelector(tryNuvo: Maybe<TryNuvo>) {
    const answer = tryNuvo?.classicRedirect?.completedHybridAppOnboarding;
    return {
        isHybridAppOnboardingCompleted: typeof answer === 'string' ? answer === 'true' : answer,
        hasBeenAddedToNudgeMigration: !!tryNuvo?.nudgeMigration?.timestamp,
    };
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export const wasInvitedToNuvoSelector = (introSelected: Maybe<IntroSelected>): boolean => !!introSelected?.inviteType;

/** Anything but an answered test drive and a finished set-up brings somebody back into it. */
export const isOnboardingDone = (onboarding: Maybe<Onboarding>): boolean =>
    hasCompletedGuidedSetupFlowSelector(onboarding) && onboarding?.testDriveModalDismissed !== false;
