/** Checks that the browser's first scripts hold only what the first screen needs, and says by which imports something else would come in. */
import {existsSync} from 'node:fs';
import {join, relative} from 'node:path';
import {importsOf, root} from './imports/readImports';

/** What may come at once, in the folders of areas. Everything else there comes by `import()`, and so does whatever is new. */
const FIRST: Readonly<Record<string, string>> = {
    pages: 'chat NotFoundPage',
    components: 'account attachments chat emoji kit messages providers search shell tasks',
    'libs/actions': `App CachedPDFPaths Card CloseAccount Composer connections Delegate Download downloadAttachment HybridApp Link Locale Modal
        navigateToWorkspacesPage Onboarding Policy ProductTraining PushNotification Report Session SidePanel Task Transaction Troubleshoot
        TwoFactorAuthActions User`,
    'libs/model': `BankAccountUtils CardUtils CategoryUtils DistanceRequestUtils IOURequestUtils ModifiedExpenseMessage OnboardingUtils
        OptimisticReportNames OptionsListUtils PersonalDetailsUtils PolicyUtils ReportActionsUtils ReportNameUtils ReportTitleFormula ReportUtils
        selectors SidebarUtils SuggestedSearchUtils TaskUtils TransactionUtils UserAvatarUtils UserUtils`,
};

const nameOf = (path: string) => relative(join(root, 'src'), path).replaceAll('\\', '/');

function isLate(file: string): boolean {
    const area = Object.keys(FIRST).find((folder) => file.startsWith(`${folder}/`));
    const name = area && /^\w+/.exec(file.slice(area.length + 1))?.[0];
    return !!area && !FIRST[area]?.split(/\s+/).includes(name ?? '');
}

/** The browser has its own form of some files. */
const findBrowserFile = (path: string) => ['.web.ts', '.web.tsx'].map((ending) => path.replace(/\.tsx?$/, ending)).find(existsSync) ?? path;

/** Every file that is loaded at once, with the one that brings it along. */
function findFirstFiles(entry: string): Map<string, string | undefined> {
    const broughtBy = new Map<string, string | undefined>([[entry, undefined]]);
    for (const path of broughtBy.keys()) {
        for (const one of importsOf(path).imports) {
            const file = findBrowserFile(one.target);
            if (!one.isType && !one.isLate && !broughtBy.has(file)) {
                broughtBy.set(file, path);
            }
        }
    }
    return broughtBy;
}

const files = findFirstFiles(join(root, 'src/setup/index.tsx'));

function listWay(path: string): string[] {
    const before = files.get(path);
    return before ? [...listWay(before), nameOf(before)] : [];
}

// What a late file brings along goes with it, so only the first of each way is named.
const problems = [...files]
    .filter(([path, before]) => isLate(nameOf(path)) && !(before && isLate(nameOf(before))))
    .map(([path]) => `${nameOf(path)} would come into the first scripts. Load it by import(). It is brought along by ${listWay(path).slice(-3).join(' > ')}.`);
console.log(problems.length ? problems.join('\n') : `${files.size} files come with the first scripts.`);
process.exit(problems.length ? 1 : 0);
