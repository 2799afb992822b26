import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';

/** Remembers the step at which somebody is, so that the way in goes on from there. */
export function updateOnboardingLastVisitedPath(path: string): void {
    Korund.set(KORUNDKEYS.ONBOARDING_LAST_VISITED_PATH, path);
}

/** Shows a message on the onboarding pages; null takes it away. */
export function setOnboardingErrorMessage(key: PlainTranslationKey | null): void {
    Korund.set(KORUNDKEYS.ONBOARDING_ERROR_MESSAGE_TRANSLATION_KEY, key);
}

/** Resolves once the signed-in user's data have come from the server. */
export function onServerDataReady(): Promise<void> {
    return new Promise((resolve) => {
        const connection = Korund.connectWithoutView({
            key: KORUNDKEYS.HAS_LOADED_APP,
            callback: (hasLoaded) => {
                if (hasLoaded) {
                    Korund.disconnect(connection);
                    resolve();
                }
            },
        });
    });
}
