import type {Services} from '../Services';

/** What a sealed text opens. It is worth nothing on another page, where the same person may have fewer rights. */
type Use = 'accounting' | 'calls' | 'cardBank' | 'travel' | 'uber';

/** Seals what a page has to know, so that it may stand in the page's address: nobody else can make one. */
export function sealForAddress({secrets}: Pick<Services, 'secrets'>, use: Use, value: object): string {
    return Buffer.from(secrets.seal(JSON.stringify([use, value])), 'base64').toString('base64url');
}

/** What was sealed for this use. Nothing when somebody else has written it. */
export function unsealFromAddress<Value extends object>({secrets}: Pick<Services, 'secrets'>, use: Use, token: string): Value | undefined {
    try {
        const [sealedUse, value] = JSON.parse(secrets.unseal(Buffer.from(token, 'base64url').toString('base64'))) as [Use, Value];
        return sealedUse === use ? value : undefined;
    } catch {
        return undefined;
    }
}

const VISIT_LIFETIME_MS = 60 * 60 * 1000;

/** Somebody's way to an outside page that acts on one workspace in their name. */
export type WorkspaceVisit = {policyID: string; accountID: number; until: number};

/** A text that opens such a page for an hour, to whoever holds it. */
export function sealWorkspaceVisit(services: Pick<Services, 'clock' | 'secrets'>, use: Use, policyID: string, accountID: number): string {
    const visit: WorkspaceVisit = {policyID, accountID, until: services.clock.now() + VISIT_LIFETIME_MS};
    return sealForAddress(services, use, visit);
}

export function readWorkspaceVisit(services: Pick<Services, 'clock' | 'secrets'>, use: Use, token: string): WorkspaceVisit | undefined {
    const visit = unsealFromAddress<WorkspaceVisit>(services, use, token);
    return visit && visit.until > services.clock.now() ? visit : undefined;
}
