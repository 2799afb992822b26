import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';

/** Remembers the step at which somebody is, so that the way in goes on from there. */
export function updateOnboardingLastVisitedPath(path: string): void {
    Korund.set(KORUNDKEYS.ONBOARDING_LAST_VISITED_PATH, path);
}
