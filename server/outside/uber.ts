/*
 * Connects a workspace to a ride partner that sends receipts, through a page the app opens and an
 * event that marks the connection as broken. `buildConnectForm` seals the account and policy into
 * a token, `open` carries that token into a hidden field, and `answer` reads it back from the sent
 * form to learn whose records to change. Nothing is remembered here between the two requests, so
 * the token alone ties them together.
 */
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {id} from '../commands/parameters';
import {buildPage} from '../dev/page';
import {escapeHTML} from '../records/builders';
import {addToReceiptPartner} from '../records/reports/receiptPartner';
import {changeWorkspace} from '../records/workspaces/workspaceRules';
import type {Services} from '../Services';
import {readWorkspaceVisit, sealWorkspaceVisit} from './addressTokens';
import {type OutsideSystem, outsideEvent, readSent} from './system';

const PATH = '/dev/uber';

const STYLE = `button { padding: 14px 20px; border: 0; border-radius: 24px; background: var(--main); color: var(--on-main); font-weight: 700; width: 100%; }`;

/** What the app sends along to the partner's page, which needs no other sign-in. */
export function buildConnectForm(services: Services, policyID: string, accountID: number) {
    // GET fits `open`, which looks for `serverToken` in the query string, so the field name and
    // the method have to change together with it.
    return {formSettings: {action: PATH, method: 'GET'}, serverToken: sealWorkspaceVisit(services, 'uber', policyID, accountID)};
}

/**
 * Has to use the same 'uber' label as the sealing in `buildConnectForm`.
 */
const readToken = (services: Services, token: string) => readWorkspaceVisit(services, 'uber', token);

/** Rides whose receipts come by themselves. The page connects a workspace, and leads back where `returnTo` says. */
export const uber: OutsideSystem = {
    name: 'uber',
    events: {
        /** The workspace's account there wants to be signed in to anew. */
        revoke: outsideEvent({policyID: id}, ({recordsOf}, {policyID}) =>
            recordsOf(0).merge(memberKey(KORUNDKEYS.COLLECTION.POLICY, policyID), {receiptPartners: {uber: {error: 'The account has to be connected anew.'}}}),
        ),
    },
    pages: [
        {
            path: PATH,
            // Both values come from the query, so they are escaped before they go into the
            // attributes.
            open: ({services, url}) => {
                const token = url.searchParams.get('serverToken') ?? '';
                const returnTo = url.searchParams.get('returnTo') ?? '';
                const body = `<h1>Connect your workspace</h1><p class="soft">A stand-in of the local server. You are signed in already.</p>
                    <form method="post"><input type="hidden" name="serverToken" value="${escapeHTML(token)}">
                    <input type="hidden" name="returnTo" value="${escapeHTML(returnTo)}"><button>Connect</button></form>`;
                // The body is built first, but it goes out only if the token can be read.
                // Otherwise the `&&` passes on the falsy result in place of a page.
                return readToken(services, token) && {html: buildPage('Rides for work', body, STYLE)};
            },
            answer: (visit) => {
                // The sent form is a request of its own, so the token is read again here and not
                // taken over from `open`.
                const purpose = readToken(visit.services, readSent(visit, 'serverToken'));
                if (!purpose) {
                    return undefined;
                }
                const {accountID, policyID} = purpose;
                visit.change((recordsOf, now) => {
                    const records = recordsOf(accountID);
                    const {name} = records.policyToManage(policyID);
                    // `error: null` goes into the same change as the connection, so that the
                    // message `revoke` may have left doesn't outlast a new connection.
                    changeWorkspace(records, policyID, {receiptPartners: {enabled: true, uber: {enabled: true, organizationName: name, error: null}}}, now);
                    addToReceiptPartner(records, policyID);
                });
                const returnTo = readSent(visit, 'returnTo');
                return returnTo ? {goTo: returnTo} : {html: buildPage('Rides for work', '<h1>Connected</h1><p>You can go back to the app.</p>')};
            },
        },
    ],
};
