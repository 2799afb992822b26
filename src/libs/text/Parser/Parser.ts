/*
 * Extends the HTML converter with names for mentioned accounts and reports. Before each conversion
 * the IDs are collected from the HTML and looked up in the store, unless the caller brought names,
 * and the result goes to the base class as extras.
 */
import {type Extras, Scrivora} from '@/common/Scrivora';
import {IntlStore} from '@/languages';
import {getPersonalDetail} from '@/libs/records/people';
import {getReport} from '@/libs/records/reports';
import {translateLocal} from '../Localize';

/**
 * matchAll throws without the g flag. It works on a copy of the pattern, so sharing this constant
 * between calls carries no position over.
 */
const ACCOUNT_IDS = /accountid\s*=\s*["']?([\w-]+)/gi;
const REPORT_IDS = /reportid\s*=\s*["']?([\w-]+)/gi;

function getAccountName(accountID: string): string | undefined {
    const details = getPersonalDetail(accountID);
    return details?.login || details?.displayName;
}

/**
 * Undefined means that the report is not in the store; one that is there without a name answers
 * with its ID.
 */
function getReportName(reportID: string): string | undefined {
    const report = getReport(reportID);
    return report && (report.reportName || reportID);
}

function lookUpNames(html: string, ids: RegExp, getName: (id: string) => string | undefined) {
    // HTML without mentions skips the search. A repeated ID ends up as one entry, and an unknown
    // one keeps undefined as its name.
    return html.includes('<mention-') ? Object.fromEntries(Array.from(html.matchAll(ids), ([, id = '']) => [id, getName(id)])) : undefined;
}

/** A caller's names take the place of the store's altogether. */
function withNames(html: string, extras: Extras = {}): Extras {
    // Accounts and reports are decided apart, and even an empty map from the caller keeps the
    // store out.
    return {
        reportIDToName: extras.reportIDToName ?? lookUpNames(html, REPORT_IDS, getReportName),
        accountIDToName: extras.accountIDToName ?? lookUpNames(html, ACCOUNT_IDS, getAccountName),
        cacheVideoAttributes: extras.cacheVideoAttributes,
    };
}

/** The converter that knows who and what a mention means. It looks the names up each time, so none outlives a sign-out. */
export class ScrivoraWithContext extends Scrivora {
    override htmlToMarkdown(html: string, extras?: Extras): string {
        return super.htmlToMarkdown(html, withNames(html, extras));
    }

    override htmlToText(html: string, extras?: Extras): string {
        // Before a language is loaded translateLocal would answer with the key, and
        // "common.hidden" would show up as a name; the check on the locale prevents that.
        return super.htmlToText(html, {hiddenName: IntlStore.getCurrentLocale() && translateLocal('common.hidden'), ...withNames(html, extras)});
    }
}

export const Parser = new ScrivoraWithContext();
