import type {ReadCommand} from '@/COMMANDS';
import {CONST} from '@/CONST';
import type {ConnectionName} from '@/types';
import {buildPage} from '../dev/page';
import {escapeHTML} from '../records/builders';
import type {Records} from '../records/Records';
import type {Services} from '../Services';
import {findOtherSystem} from './accountingSystem';
import {readWorkspaceVisit, sealWorkspaceVisit} from './addressTokens';
import {type Page, readSent} from './system';

const STYLE = `button { padding: 14px 20px; border: 1px solid var(--line); border-radius: 24px; background: var(--button); width: 100%; margin-top: 8px; }
button[value] { background: var(--main); color: var(--on-main); font-weight: 700; }`;

const LAST_PAGE = '/connection-complete';

type Company = {id: string; name: string};

type CompanyPage = {
    path: string;
    connectionName: ConnectionName;
    /** What stands above the companies. */
    title: string;
    text: string;
    /** By ID. */
    companies: Readonly<Record<string, string>>;
    /** Gets the chosen one. */
    connect: (services: Services, records: Records, policyID: string, company: Company) => void;
    /** Where a choice leads. */
    getLastPage?: (policyID: string) => string;
};

/** A text that lets whoever holds it connect one workspace, in the name of the one who asked for it. Nobody else can make one. */
export const sealPurpose = (services: Services, policyID: string, accountID: number): string => sealWorkspaceVisit(services, 'accounting', policyID, accountID);

const readPurpose = (services: Services, sealed: string) => readWorkspaceVisit(services, 'accounting', sealed);

/** Another admin was quicker with another system. */
function buildRefusal(name: ConnectionName, otherName: ConnectionName): string {
    const {[name]: system, [otherName]: other} = CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY;
    const body = `<h1>${system} was not connected</h1><p>Your workspace is connected to ${other} by now. Disconnect that first, then connect ${system} again.</p>
        <p><a href="${LAST_PAGE}">Back to the workspace</a></p>`;
    return buildPage(system, body, STYLE);
}

/** @param findPurpose gives the sealed purpose of a visit, or nothing for those who have no business there */
function companyPage(
    {path, connectionName, title, text, companies, connect, getLastPage = () => LAST_PAGE}: CompanyPage,
    findPurpose: (services: Services, query: URLSearchParams) => string | undefined,
): Page {
    return {
        path,
        open: ({services, url}) => {
            const purpose = findPurpose(services, url.searchParams);
            if (!purpose) {
                return undefined;
            }
            const buttons = Object.entries(companies).map(([id, company]) => `<button name="company" value="${id}">${escapeHTML(company)}</button>`);
            const body = `<h1>${title}</h1><p class="soft">A stand-in of the local server. ${text}</p>
                <form method="post"><input type="hidden" name="purpose" value="${escapeHTML(purpose)}">
                ${buttons.join('')}<button>Cancel</button></form>`;
            return {html: buildPage(CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connectionName], body, STYLE)};
        },
        answer: (visit) => {
            const purpose = readPurpose(visit.services, readSent(visit, 'purpose'));
            const id = readSent(visit, 'company');
            const company = Object.hasOwn(companies, id) ? companies[id] : undefined;
            if (!purpose) {
                return undefined;
            }
            if (!company) {
                return {goTo: LAST_PAGE};
            }
            const other = findOtherSystem(visit.services.store.getPolicy(purpose.policyID), connectionName);
            if (other) {
                return {html: buildRefusal(connectionName, other)};
            }
            visit.change((recordsOf) => {
                const records = recordsOf(purpose.accountID);
                connect(visit.services, records, records.policyToManage(purpose.policyID).id, {id, name: company});
            });
            return {goTo: getLastPage(purpose.policyID)};
        },
    };
}

/**
 * The page on which somebody signs in at an accounting system and chooses the company whose books the workspace may read. The app opens it with a
 * token that is good for one visit.
 */
export function accountingSignIn(
    command: ReadCommand,
    connectionName: ConnectionName,
    companies: CompanyPage['companies'],
    connect: CompanyPage['connect'],
): Page {
    const title = `Sign in to ${CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connectionName]}`;
    const text = 'You are signed in already: choose the company to connect.';
    return companyPage({path: `/api/${command}`, connectionName, title, text, companies, connect}, (services, query) => {
        const visitor = services.sessions.takeHandOverToken(query.get('shortLivedAuthToken') ?? '');
        return visitor && sealPurpose(services, query.get('policyID') ?? '', visitor.accountID);
    });
}

/** The page of a system that is set up on another computer, where nobody is signed in: the link itself says what it is good for. */
export function accountingSetUp(page: CompanyPage): Page {
    return companyPage(page, (services, query) => {
        const purpose = query.get('purpose') ?? '';
        return readPurpose(services, purpose) && purpose;
    });
}
