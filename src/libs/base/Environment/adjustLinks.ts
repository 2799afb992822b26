import {Parser} from 'htmlparser2';
import {CONST} from '@/CONST';

function findLinkTargets(html: string): string[] {
    const targets: string[] = [];
    const parser = new Parser({
        onopentag: (name, {href}) => {
            if (name === 'a' && href) {
                targets.push(href);
            }
        },
    });
    parser.end(html);
    return targets;
}

/** Points the links of a message to this build's own site, where they name the production app. */
export function adjustLedgerraLinksForEnv(html: string, environmentURL: string): string {
    const ownSite = environmentURL.replace(/\/+$/, '');
    if (!html || !ownSite) {
        return html;
    }
    return findLinkTargets(html)
        .filter((target) => target.startsWith(CONST.NEW_LEDGERRA_URL))
        .reduce((adjusted, target) => adjusted.replace(`href="${target}"`, () => `href="${ownSite}${target.slice(CONST.NEW_LEDGERRA_URL.length)}"`), html);
}
