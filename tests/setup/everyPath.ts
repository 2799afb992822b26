import {ROUTES} from '@/ROUTES';

/** Addresses that sign somebody in or out. */
const SIGN_IN_PATHS = /^(v|u|transition|sign-in-)/;
const WORDS: Readonly<Record<string, string>> = {iouType: 'create', action: 'create'};

/** Every address of the app. Parameters that are not given name records that are not there. */
export function listEveryPath(given: Readonly<Record<string, string>> = {}): string[] {
    const paths = Object.values(ROUTES)
        .map((route) => (typeof route === 'string' ? route : route.route))
        .map((pattern) => pattern.replace(/:(\w+)(\([^/]*\))?\??/g, (_, name: string) => given[name] ?? WORDS[name] ?? '12'))
        .filter((path) => !SIGN_IN_PATHS.test(path));
    // Nobody gets out of onboarding by an address.
    return [...new Set(paths)].sort((one, other) => Number(one.startsWith('onboarding')) - Number(other.startsWith('onboarding')));
}
