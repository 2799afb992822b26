import type {Services} from '../Services';

/** Seals what a page has to know, so that it may stand in the page's address: nobody else can make one. */
export function sealForAddress({secrets}: Pick<Services, 'secrets'>, value: object): string {
    return Buffer.from(secrets.seal(JSON.stringify(value)), 'base64').toString('base64url');
}

/** What was sealed. Nothing when somebody else has written it. */
export function unsealFromAddress<Value extends object>({secrets}: Pick<Services, 'secrets'>, token: string): Value | undefined {
    try {
        return JSON.parse(secrets.unseal(Buffer.from(token, 'base64url').toString('base64'))) as Value;
    } catch {
        return undefined;
    }
}
