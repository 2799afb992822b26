/*
 * Words two events of accounting integrations: a report that was exported and a sync that failed.
 * An export is first built as a list of fragments, each plain words or a link: its status comes
 * first, then links to the exported records. `describeExport` joins that list into plain text and
 * markup, so both forms tell the same. A failed sync is one translated sentence with a link to the
 * accounting settings, in this app or in Vetus.
 */
import {CONST} from '@/CONST';
import {escapeText} from '@/common/htmlEntities';
import {endSentence, getGap, joinTexts} from '@/common/joinTexts';
import {html} from '@/languages/html';
import {getKnownEnvironment, getKnownEnvironmentURL, getVetusURLFromEnvironment} from '@/libs/base/Environment';
import {getBase62ReportID} from '@/libs/model/ReportUtils/facts/base62';
import {translateLocal} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {Maybe, ReportAction} from '@/types';
import {getOriginalMessageOfType} from '../facts/accessors';
import type {ActionText} from './actionText';

/** `url` is empty for plain words. */
export type LinkFragment = {text: string; url: string};

const {TYPE} = CONST.REPORT.ACTIONS;
const {NAME_USER_FRIENDLY} = CONST.POLICY.CONNECTIONS;
/**
 * The translation keys of an export share this start; the part after the dot is added at each
 * call.
 */
const KEY = 'report.actions.type.exportedToIntegration';

const XERO_EXPORTS_URL = 'https://go.xero.com/AccountsPayable/Search.aspx';
const NETSUITE_RECORD_URL = 'https://system.netsuite.com/app/common/search/searchresults.nl?searchtype=Transaction&Transaction_NUMBERTEXT=';
/** Reports that were exported after this day are known there by their short ID. */
const NETSUITE_SHORT_IDS_SINCE = '2022-11-14';
/** The first three characters of a record's ID name its kind, and lead to the list of that kind. */
const FINANCIAL_FORCE_LIST_URL_LENGTH = 'https://login.salesforce.com/'.length + 3;

const words = (text: string): LinkFragment => ({text, url: ''});
const ifSecure = (url = '') => (url.startsWith('https://') ? url : '');

/** One link for several records: the list that holds them. */
function getListURL({created, reportID = ''}: ReportAction, label: string, firstURL: string | undefined): string {
    switch (label) {
        case NAME_USER_FRIENDLY.xero:
            return XERO_EXPORTS_URL;
        case NAME_USER_FRIENDLY.netsuite:
            // The dates are compared as strings, which follows time because the year comes first:
            // a report from 2023 is searched by its short ID, one from 2021 by its long one.
            return NETSUITE_RECORD_URL + (created > NETSUITE_SHORT_IDS_SINCE ? getBase62ReportID(reportID) : reportID);
        case NAME_USER_FRIENDLY.financialForce:
            // The host part takes 29 characters, so 32 are kept: a record `a1B0000001` is cut to
            // `a1B`. An address that `ifSecure` refused stays empty.
            return ifSecure(firstURL).slice(0, FINANCIAL_FORCE_LIST_URL_LENGTH);
        default:
            return CONST.NEWHELP_URL;
    }
}

/**
 * The order of the checks matters. An action still being added counts as pending even if it was
 * marked by hand, while `inProgress` alone gives way to that mark.
 */
function getStatusFragments(action: ReportAction, label: string): LinkFragment[] {
    const details = getOriginalMessageOfType(action, TYPE.EXPORTED_TO_INTEGRATION);
    // One that never arrives stays on its way, and the system's own message says why.
    if (action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD || (details?.inProgress && !details.markedManually)) {
        return [words(translateLocal(`${KEY}.pending`, {label}))];
    }
    if (details?.markedManually) {
        return [words(translateLocal(`${KEY}.manual`, {label}))];
    }
    if (details?.automaticAction) {
        // Searching the entries finds only names listed there, never an inherited property such as
        // `constructor`. A label without a help page gets '', so its words are not linked.
        const helpURL = Object.entries(CONST.HELP_DOC_LINKS).find(([name]) => name === label)?.[1] ?? '';
        return [words(translateLocal(`${KEY}.automaticActionOne`, {label})), {text: translateLocal(`${KEY}.automaticActionTwo`), url: helpURL}];
    }
    return [words(translateLocal(`${KEY}.automatic`, {label}))];
}

/**
 * Throws for any other action and for none, so check the name first, as
 * `getExportIntegrationLastMessageText` does.
 */
export function getExportIntegrationActionFragments(action: Maybe<ReportAction>): LinkFragment[] {
    if (action?.actionName !== TYPE.EXPORTED_TO_INTEGRATION) {
        throw new Error(`received wrong action type. actionName: ${action?.actionName}`);
    }
    const details = getOriginalMessageOfType(action, TYPE.EXPORTED_TO_INTEGRATION);
    const label = details?.label ?? '';
    const ownMoney = details?.reimbursableUrls ?? [];
    const companyMoney = details?.nonReimbursableUrls ?? [];
    const fragments = getStatusFragments(action, label);
    if (ownMoney.length > 0 || companyMoney.length > 0) {
        fragments.push(words(translateLocal(`${KEY}.automaticActionThree`)));
    }
    if (ownMoney.length === 1) {
        // The link ends the sentence when nothing follows it. With one record of each kind the
        // list runs: status, lead-in, first link, "and", second link.
        const isLast = companyMoney.length === 0;
        const text = translateLocal(`${KEY}.reimburseableLink`);
        fragments.push({text: isLast ? endSentence(text) : text, url: ifSecure(ownMoney[0])});
        if (!isLast) {
            fragments.push(words(translateLocal('common.and')));
        }
    }
    if (companyMoney.length > 0) {
        // A single record is opened directly. Several share one link to the list that holds them,
        // for which the first address may serve as a pattern.
        const url = companyMoney.length === 1 ? ifSecure(companyMoney[0]) : getListURL(action, label, companyMoney[0]);
        fragments.push({text: translateLocal(`${KEY}.nonReimbursableLink`), url});
    }
    return fragments;
}

/**
 * The gap before each piece of markup is chosen from the plain words on both sides, not from the
 * tags. The first piece has '' before it.
 */
export function describeExport(action: Maybe<ReportAction>): ActionText {
    const fragments = getExportIntegrationActionFragments(action);
    return {
        text: joinTexts(...fragments.map(({text}) => text)),
        html: fragments
            .map(({text, url}, index) => getGap(fragments[index - 1]?.text ?? '', text) + (url ? html`<a href="${url}">${text}</a>` : escapeText(text)))
            .join(''),
    };
}

/** @deprecated Nothing uses this. It stays because its name is agreed. */
export function getExportIntegrationLastMessageText(action: Maybe<ReportAction>): string {
    return action?.actionName === TYPE.EXPORTED_TO_INTEGRATION ? describeExport(action).text : '';
}

/** Markup: it links the accounting settings of the workspace. */
export function getIntegrationSyncFailedMessage(action: Maybe<ReportAction>, policyID = '', shouldLinkToVetus = false): string {
    const failure = getOriginalMessageOfType(action, TYPE.INTEGRATION_SYNC_FAILED);
    // `JSON.stringify` puts the quotes around the ID and escapes what is in it; the whole
    // parameter is then encoded, since braces and quotes can't stand in a query as they are. In
    // the app, an empty ID leads to the list of workspaces instead.
    const workspaceAccountingLink = shouldLinkToVetus
        ? `${getVetusURLFromEnvironment(getKnownEnvironment())}/policy?param=${encodeURIComponent(`{"policyID": ${JSON.stringify(policyID)}}`)}#connections`
        : `${getKnownEnvironmentURL()}/${policyID ? ROUTES.POLICY_ACCOUNTING.getRoute(policyID) : ROUTES.WORKSPACES_LIST.getRoute()}`;
    return translateLocal('report.actions.type.integrationSyncFailed', {
        label: failure?.label ?? '',
        errorMessage: failure?.errorMessage ?? '',
        workspaceAccountingLink,
    });
}
