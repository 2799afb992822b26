import type {PersonalDetails} from '@/types';
import {escapeHTML} from '../records/builders';
import {buildPage} from './page';

/** Outside services at which people can sign in. Each has a stand-in here, so that the app's road through them can be tried. */
export const IDENTITY_SERVICES = {
    apple: {name: 'Apple', tokenName: 'id_token'},
    google: {name: 'Google', tokenName: 'id_token'},
    saml: {name: 'your company', tokenName: 'shortLivedAuthToken'},
} as const;

export type IdentityService = keyof typeof IDENTITY_SERVICES;

export function isIdentityService(name: string): name is IdentityService {
    return Object.hasOwn(IDENTITY_SERVICES, name);
}

/** The page on which somebody says who they are. */
export function buildIdentityPage(service: IdentityService, people: PersonalDetails[], returnTo: string): string {
    const rows = people.map(
        ({accountID, displayName = '', login = ''}) => `<li><form method="post">
            <input type="hidden" name="accountID" value="${accountID}"><input type="hidden" name="returnTo" value="${escapeHTML(returnTo)}">
            <button class="card"><span class="subject">${escapeHTML(displayName)}</span><br><span class="soft">${escapeHTML(login)}</span></button>
        </form></li>`,
    );
    const {name} = IDENTITY_SERVICES[service];
    return buildPage(
        `Sign in with ${name}`,
        `<h1>Sign in with ${escapeHTML(name)}</h1><p class="soft">A stand-in of the local server. Choose who you are.</p><ul class="list">${rows.join('')}</ul>`,
    );
}

/** Hands the token to the window of the app that has opened this page. The address holds it too, for apps that read that. */
export function buildIdentityDonePage(tokenName: string, token: string): string {
    const message = JSON.stringify({[tokenName]: token}).replaceAll('<', '\\u003c');
    const script = `<script>
        const app = window.opener ?? (window.parent === window ? null : window.parent);
        app?.postMessage(${message}, location.origin);
        if (window.opener) window.close();
    </script>`;
    return buildPage('Signed in', `<h1>You are signed in</h1><p class="soft">Go back to the app.</p>${script}`);
}
