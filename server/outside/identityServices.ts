/*
 * Lets somebody sign in through an outside service by picking a person from a list. The choice is
 * posted back, a hand-over token is made for that account, and the browser is sent to the app's
 * own address or to a callback page here. The callback shares `open` with the list: a token in the
 * address makes it hand the token to the app's window. For company sign-in, the email narrows the
 * list and the company's metadata can name the provider.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import type {PersonalDetails} from '@/types';
import type {Account} from '../accounts/Accounts';
import {listPeople} from '../accounts/listPeople';
import {Refusal} from '../commands/Refusal';
import {buildPage} from '../dev/page';
import {escapeHTML} from '../records/builders';
import {findSignOnCompany, getSingleSignOn} from '../records/workspaces/domains';
import {readIdentityProvider} from '../records/workspaces/samlMetadata';
import type {Services} from '../Services';
import {type OutsideSystem, type PageReply, readSent, type Visit} from './system';

/** Outside services at which people can sign in. */
const SERVICES = {
    apple: {name: 'Apple', tokenName: 'id_token'},
    google: {name: 'Google', tokenName: 'id_token'},
    saml: {name: 'your company', tokenName: 'shortLivedAuthToken'},
} as const;

function findService({path: {service = ''}}: Visit) {
    // Only the services listed above count. A name such as "constructor", which every object
    // inherits, finds nothing.
    return Object.hasOwn(SERVICES, service) ? SERVICES[service as keyof typeof SERVICES] : undefined;
}

/** The provider that somebody's company has named. */
function findProvider({store}: Services, account: Account): string | undefined {
    // The metadata is kept under the account ID of the company's domain. If the company or its
    // metadata is missing, the result is undefined and the page uses the general name of the
    // service.
    const company = findSignOnCompany(store, account);
    const metadata = company && store.get(memberKey(KORUNDKEYS.COLLECTION.SAML_METADATA, company.domain.accountID))?.metaIdentity;
    return metadata ? readIdentityProvider(metadata) : undefined;
}

/** The page on which somebody says who they are. */
function buildChoice(name: string, people: PersonalDetails[], returnTo: string): string {
    // Each person has a form of their own, so one press sends both the account and the address to
    // return to.
    const rows = people.map(
        ({accountID, displayName = '', login = ''}) => `<li><form method="post">
            <input type="hidden" name="accountID" value="${accountID}"><input type="hidden" name="returnTo" value="${escapeHTML(returnTo)}">
            <button class="card"><span class="subject">${escapeHTML(displayName)}</span><br><span class="soft">${escapeHTML(login)}</span></button>
        </form></li>`,
    );
    return buildPage(
        `Sign in with ${name}`,
        `<h1>Sign in with ${escapeHTML(name)}</h1><p class="soft">A stand-in of the local server. Choose who you are.</p><ul class="list">${rows.join('')}</ul>`,
    );
}

/** Hands the token to the window of the app that has opened this page. The address holds it too, for apps that read that. */
function buildEnd(tokenName: string, token: string): string {
    const message = JSON.stringify({[tokenName]: token}).replaceAll('<', '\\u003c');
    // A page opened as a window answers its opener, and one in a frame answers its parent. On a
    // page that stands alone, `parent` is the window itself, so `app` is null and no message is
    // sent.
    const script = `<script>
        const app = window.opener ?? (window.parent === window ? null : window.parent);
        app?.postMessage(${message}, location.origin);
        if (window.opener) window.close();
    </script>`;
    return buildPage('Signed in', `<h1>You are signed in</h1><p class="soft">Go back to the app.</p>${script}`);
}

function open(visit: Visit): PageReply {
    const {services, url} = visit;
    const service = findService(visit);
    if (!service) {
        return undefined;
    }
    // Each service looks only for its own token name: `id_token` does nothing on the page for
    // `saml`.
    const token = url.searchParams.get(service.tokenName);
    if (token) {
        return {html: buildEnd(service.tokenName, token)};
    }
    const email = url.searchParams.get('email');
    const known = email ? services.accounts.findByLogin(email) : undefined;
    // An email that belongs to nobody is treated like none at all, and the page shows the general
    // list.
    const people = known ? [services.store.getDetails(known.accountID)] : listPeople(services);
    const provider = service === SERVICES.saml && known ? findProvider(services, known) : undefined;
    return {html: buildChoice(provider ?? service.name, people, url.searchParams.get('returnTo') ?? '')};
}

/** Leads back to the app with a token. */
function answer(visit: Visit): PageReply {
    const {accounts, sessions} = visit.services;
    const service = findService(visit);
    if (!service) {
        return undefined;
    }
    // Text that is no number becomes NaN, which matches no account and ends in the refusal below.
    const account = accounts.find(Number(readSent(visit, 'accountID')));
    if (!account || account.isClosed) {
        throw new Refusal('Choose one of the people on the page.', {httpStatus: 400});
    }
    if (service === SERVICES.saml && getSingleSignOn(visit.services, account) === 'off') {
        throw new Refusal('The company of this person has no single sign-on.', {httpStatus: 400});
    }
    const token = sessions.createHandOverToken(account.accountID, service === SERVICES.saml ? 'company' : 'identity');
    // `||` matters here, because the form sends an empty `returnTo` when the page was opened
    // without one. For Google, the way then leads to `/dev/identity/google/loginCallback` with the
    // token as `id_token`.
    return {goTo: readSent(visit, 'returnTo') || `${visit.url.pathname}/loginCallback`, query: {[service.tokenName]: token}};
}

export const identityServices: OutsideSystem = {
    name: 'identityServices',
    pages: [
        {path: '/dev/identity/:service', open, answer},
        {path: '/dev/identity/:service/loginCallback', open},
        {
            // A company's sign-in asks here for the address of its page.
            path: '/authentication/saml/login',
            open: () => undefined,
            // Encoding keeps a plus sign in the email. Left bare in a query, it would be read as a
            // space and the person would not be found.
            answer: (visit) => ({json: {url: new URL(`/dev/identity/saml?email=${encodeURIComponent(readSent(visit, 'email'))}`, visit.url).href}}),
        },
    ],
};
