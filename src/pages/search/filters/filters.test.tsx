/*
 * Checks the search filters from query to query: a query fills the form, a page is pressed and
 * typed on like a user would, and the form is turned back into a query to compare. Further tables
 * check the row titles, the bar, and how a changed search keeps or drops its parts. Each test
 * starts from the same three workspaces and two cards, which are built so that narrowing by
 * workspace, merging of equal names and whole card feeds each give a different answer.
 */
import {fireEvent, screen} from '@testing-library/react';
import type {ComponentType} from 'react';
import {CONST} from '@/CONST';
import {OptionsListContextProvider} from '@/components/providers/OptionsListContextProvider';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import {setAdvancedFiltersFromQuery} from '@/libs/actions/Search';
import {
    buildFilterFormValuesFromQuery,
    buildQueryStringFromFilterFormValues,
    FILTER_KEYS,
    getFilterKeyOfField,
    isFilterSupported,
    readSearchQuery,
} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {translateLocal} from '@/libs/text/Localize';
import type {Card} from '@/types';
import type {SearchAdvancedFiltersForm} from '@/types/form';
import {aWorkspace, BEN, MAYA, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import * as Pages from '.';
import {getBarItems} from './bar/barItems';
import {buildChangedQuery} from './form/query';
import {getFilterSections} from './form/table';
import {getFilterTitle} from './form/titles';
import {hasFilters} from './form/values';
import {getCategoryChoices, getTaxRateChoices} from './form/workspaceChoices';
import {showResults} from './navigation';

// Jest hoists this above the imports, so the pages already load with the mocked API.
jest.mock('@/libs/network/API');

const {COLLECTION, FORMS} = KORUNDKEYS;

/**
 * The rate is called VAT whatever its ID, so workspaces A and B together give one choice that
 * stands for both a and b.
 */
const withTax = (id: string) => ({name: 'Tax', defaultExternalID: id, foreignTaxDefault: id, taxes: {[id]: {name: 'VAT', value: '5%'}}});
/**
 * The ID ends the last four digits, which is how the steps find a card: card 2 shows as 0002. Only
 * IDs of one digit keep it at four.
 */
const aCard = (cardID: number): Card => ({
    cardID,
    accountID: BEN.accountID,
    bank: 'visaFile',
    fundID: '7',
    lastFourPAN: `000${cardID}`,
    state: CONST.LEDGERRA_CARD.STATE.OPEN,
});
const formOf = (query: string) => buildFilterFormValuesFromQuery(readSearchQuery(query));
/**
 * The lookahead-like group at the end accepts only a space or the end of the query, so
 * type:expense goes while type:expense-report stays.
 */
const withoutDefaults = (query: string) => query.replace(/(type:expense|status:all|sortBy:date|sortOrder:desc)( |$)/g, '').trim();

// Everything is set up anew for each test, since the steps save into the shared store.
beforeEach(async () => {
    await startTestApp();
    const fieldList = {
        stage: {fieldID: 'stage', name: 'Stage Name', type: 'list' as const, values: ['North', 'South']},
        due: {fieldID: 'due', name: 'Due', type: 'date' as const},
    };
    // A has tax rates and both fields, B has tax rates but no fields, and C has only the stage
    // field with another value. Expected results below rely on these gaps.
    await signInWith({
        workspaces: [
            aWorkspace({id: 'A', taxRates: withTax('a'), fieldList}),
            aWorkspace({id: 'B', taxRates: withTax('b')}),
            aWorkspace({id: 'C', fieldList: {stage: {...fieldList.stage, values: ['Harbour']}}}),
        ],
    });
    // The name is stored with its ampersand encoded. A step presses R&D, as shown on screen, while
    // the query keeps the stored spelling.
    await Korund.set(memberKey(COLLECTION.POLICY_CATEGORIES, 'A'), {'R&amp;D': {name: 'R&amp;D', enabled: true}});
    // This category is disabled and still expected among the choices, because old expenses may
    // carry it.
    await Korund.set(memberKey(COLLECTION.POLICY_CATEGORIES, 'B'), {'No category': {name: 'No category', enabled: false}});
    // A category that is being deleted is not offered, so C counts as a workspace without
    // categories.
    await Korund.set(memberKey(COLLECTION.POLICY_CATEGORIES, 'C'), {Gone: {name: 'Gone', enabled: true, pendingAction: 'delete'}});
    // The two cards make up the whole feed. Ticking the second beside the first therefore turns
    // cardID:1 into feed:7_visaFile, and unticking it turns the feed back into cardID:1.
    await Korund.set(memberKey(COLLECTION.WORKSPACE_CARDS_LIST, '7_visaFile'), {1: aCard(1), 2: aCard(2)});
});

/** A step presses the last thing with that text, or types. */
async function play(Page: ComponentType, query: string, steps: readonly (string | {type: string})[]): Promise<string> {
    watchNavigation();
    // The form has to be filled before the page renders, because editors copy it into their state
    // when they mount and would otherwise start empty.
    setAdvancedFiltersFromQuery(readSearchQuery(query));
    await renderInApp(
        <OptionsListContextProvider>
            <Page />
        </OptionsListContextProvider>,
    );
    for (const step of steps) {
        if (typeof step === 'string') {
            // The last match is taken because a text can stand on the screen more than once.
            // findAllByText rejects when nothing matches, so a missing text fails the test, and
            // the fallback only satisfies the type.
            fireEvent.click((await screen.findAllByText(step)).at(-1) ?? document.body);
        } else {
            // The whole value arrives in one change, like a paste. getByRole throws unless there
            // is exactly one text box.
            fireEvent.change(screen.getByRole('textbox'), {target: {value: step.type}});
        }
        // Without this wait the next step could look at a screen that has not yet taken in the
        // last one.
        await settle();
    }
    // The stored form is read, not the screen, so edits that were not saved do not count: Reset
    // alone on type:chat still gives type:chat.
    return withoutDefaults(buildQueryStringFromFilterFormValues(Korund.get(FORMS.SEARCH_ADVANCED_FILTERS_FORM) ?? {}));
}

// Amounts in a query are in hundredths, so typing -.5 gives amount>-50. The merchant limit counts
// bytes: 128 times é is 256 bytes in UTF-8, one over 255, and the old merchant stays. A day is
// pressed in the month of the stored date, so 15 turns 2024-03-01 into 2024-03-15. Date rows with
// two Saves need both, the first for the calendar and the second for the page. Remove drops the
// terms that the page has no control for, such as paid<=2024-03-01 and -paid:2024-02-02.
test.each<[page: keyof typeof Pages, before: string, steps: (string | {type: string})[], after: string]>([
    ['SearchFiltersTypePage', 'status:paid groupBy:from', ['Expense', 'Save'], 'status:paid groupBy:from'],
    ['SearchFiltersTypePage', 'status:paid groupBy:from', ['Chat', 'Save'], 'type:chat'],
    ['SearchFiltersTypePage', '-status:drafts date:never', ['Task', 'Save'], 'type:task date:never'],
    ['SearchFiltersTypePage', 'type:chat', ['Reset'], 'type:chat'],
    ['SearchFiltersGroupByPage', 'groupBy:from', ['Reset', 'Save'], ''],
    ['SearchFiltersStatusPage', 'status:paid,done', ['Paid', 'Draft', 'Save'], 'status:done,drafts'],
    ['SearchFiltersHasPage', 'has:link', ['Receipt', 'Save'], 'has:link,receipt'],
    ['SearchFiltersHasPage', 'type:task has:link', ['No results found', 'Save'], 'type:task has:link'],
    ['SearchFiltersBillablePage', 'billable:yes reimbursable:yes', ['Yes', 'Save'], 'reimbursable:yes'],
    ['SearchFiltersDatePage', 'date>2024-01-01 date<2024-03-01', ['This month', 'Save'], 'date:this-month'],
    ['SearchFiltersDatePage', 'date:last-month', ['Before', 'Save', 'Save'], 'date:last-month'],
    ['SearchFiltersDatePage', 'date:last-month date<2024-03-01', ['Before', '15', 'Save', 'Save'], 'date<2024-03-15'],
    ['SearchFiltersPaidPage', 'paid:2024-02-02 paid>2024-01-01', ['After', '15', 'Save', 'Save'], 'paid:2024-02-02 paid>2024-01-15'],
    ['SearchFiltersPaidPage', 'paid>2024-01-01 paid<=2024-03-01 -paid:2024-02-02', ['Remove'], 'paid>2024-01-01'],
    ['SearchFiltersPaidPage', 'paid:2024-02 paid>2024-01-01', ['After', 'Reset', 'Save'], 'paid:2024-02'],
    ['SearchFiltersAmountPage', 'amount:500 amount<900', ['Greater than', {type: '-.5'}, 'Save'], 'amount>-50 amount<900'],
    ['SearchFiltersAmountPage', 'amount>500 amount<900', ['Equal to', {type: '0'}, 'Save'], 'amount:0'],
    ['SearchFiltersAmountPage', 'amount>500 amount<900', ['Less than', {type: ' '}, 'Save'], 'amount>500'],
    ['SearchFiltersAmountPage', 'amount>500', ['Greater than', {type: '1e3'}, 'Only a number can be pasted here.', 'Save'], 'amount>500'],
    ['SearchFiltersMerchantPage', 'merchant:A,B', [{type: '<b>, "C"'}, 'Save'], withoutDefaults(buildQueryStringFromFilterFormValues({merchant: '<b>, "C"'}))],
    ['SearchFiltersMerchantPage', 'merchant:A -merchant:B', ['Remove'], 'merchant:A'],
    ['SearchFiltersMerchantPage', 'merchant:A', [{type: 'é'.repeat(128)}, 'Save', 'Character limit exceeded (256/255)'], 'merchant:A'],
    ['SearchFiltersGroupCurrencyPage', 'groupCurrency:EUR', [{type: 'zzz'}, 'No results found', 'Reset', 'Save'], ''],
    ['SearchFiltersCategoryPage', 'category:Old', ['R&D', 'No category', 'Save'], 'category:Old,R&amp;D,"No category"'],
    ['SearchFiltersTaxRatePage', '', ['VAT', 'Save'], 'taxRate:a,b'],
    ['SearchFiltersTaxRatePage', 'policyID:A taxRate:b', ['VAT', 'Save'], 'policyID:A'],
    ['SearchFiltersCardPage', 'cardID:1', ['0002', 'Save'], 'feed:7_visaFile'],
    ['SearchFiltersCardPage', 'feed:7_visaFile,9_unknown', ['0002', 'Save'], 'feed:9_unknown cardID:1'],
    ['SearchFiltersCardPage', 'feed:7_visaFile,9_unknown', ['Reset', 'Save'], ''],
    ['SearchFiltersFromPage', `from:me,999,${BEN.login} to:1`, ['Save'], `from:${MAYA.accountID},999,${BEN.accountID} to:1`],
    ['SearchFiltersPayerPage', `payer:999 exporter:${BEN.accountID}`, ['999', 'Save'], `exporter:${BEN.accountID}`],
    ['SearchFiltersActionPage', 'action:pay,approve', ['Approve', 'Export', 'Save'], 'action:pay,export'],
    ['SearchFiltersInPage', 'type:chat in:77,88,99', ['88', 'Save'], 'type:chat in:77,99'],
    ['SearchFiltersWorkspacePage', 'policyID:LEFT,A', ['LEFT', 'Save'], 'policyID:A'],
    [
        'SearchFiltersReportFieldPage',
        '',
        ['Stage Name', 'South', 'Save', 'Due', 'Last month', 'Save'],
        'reportField-stage-name:South reportField-due:last-month',
    ],
    ['SearchFiltersReportFieldPage', 'merchant:A reportField-gone:1,2 -reportField-due:x', ['Reset'], 'merchant:A'],
    ['SearchFiltersReportFieldPage', 'reportField-due:never reportField-gone:1,2 -reportField-stage-name:North', ['Remove'], 'reportField-due:never'],
])('%s on "%s", %j', async (page, before, steps, after) => {
    // The page is looked up by its export name. The table's type allows only names that the index
    // exports, so a renamed page fails to compile here.
    const {[page]: Page} = {...Pages};
    expect(await play(Page, before, steps)).toBe(after);
});

// Expense types come out in the order of their choices, so distance,cash reads Cash, Distance,
// while actions keep the order of the query. The rates a and b share one name and are told once.
// An amount of 1250 reads 12.50, and 2024-02-31, which is no real day, is shown as typed.
test.each([
    ['status', 'status:paid,drafts', 'Paid, Draft'],
    ['expenseType', 'expenseType:distance,cash', 'Cash, Distance'],
    ['taxRate', 'taxRate:b,a,unknown', 'VAT'],
    ['cardID', 'feed:7_visaFile cardID:1', 'All Visa'],
    ['cardID', 'cardID:1 -feed:8_other', 'Visa - 0001, Not 8_other'],
    ['date', 'date>2024-01-31 date<=2024-02-31 -date:this-month', 'After Jan 31, 2024, Not This month, On or before 2024-02-31'],
    ['amount', 'amount>=1250', 'At least 12.50'],
    ['merchant', 'merchant:A,B', 'A, B'],
    ['action', 'action:pay,submit', 'Pay, Submit'],
    ['exporter', `exporter:me -exporter:${BEN.accountID}`, `${MAYA.displayName}, Not ${BEN.displayName}`],
    ['from', 'from:me,999', `${MAYA.displayName}, 999`],
    ['reportField', 'reportField-due<2024-01-02 -reportField-gone:x', 'Due: Before Jan 2, 2024, gone: Not x'],
])('the row of %s tells what "%s" means', (key, query, title) => {
    expect(getFilterTitle(key, formOf(query), translateLocal)).toBe(title);
});

// The number counts set filters that the bar does not show. In type:chat in:1 the type has its
// item but the chat does not, which gives 1.
test.each<[query: string, labels: string, hiddenCount: number]>([
    ['', 'Type Status Date From Workspace', 0],
    ['type:chat in:1', 'Type Has Is Date From Workspace', 1],
    ['type:task date<2024-01-01', 'Type Status Date From', 0],
    ['groupBy:card withdrawn:never', 'Type Group by Group currency Withdrawn Status Date From Workspace', 0],
    ['feed:7_visaFile posted:last-month', 'Type Posted Status Date From Workspace', 1],
    ['posted<2024-01-01 amount>5 -reportField-due:x', 'Type Status Date From Workspace', 2],
])('the bar of "%s"', (query, labels, hiddenCount) => {
    const bar = getBarItems(formOf(query), translateLocal);
    // Joining the labels compares their order as well as which ones are there.
    expect([bar.items.map(({label}) => label).join(' '), bar.hiddenCount]).toEqual([labels, hiddenCount]);
});

// With the same type, order and columns survive. Going from expenses to chat drops the sorting,
// the columns, the merchant and the receipt value, which chat does not offer, but keeps the typed
// word taxi. Taking the group away takes its currency too, and a new date replaces the date>= term
// that was typed for the same filter.
test.each<[shown: string, fields: SearchAdvancedFiltersForm, query: string]>([
    ['type:expense-report sortBy:total columns:title merchant:A,B', {from: ['1']}, 'type:expense-report sortBy:total columns:title merchant:A,B from:1'],
    ['sortBy:amount columns:tag merchant:A has:receipt,attachment taxi', {type: 'chat'}, 'type:chat has:attachment taxi'],
    ['groupBy:from sortBy:groupTotal groupCurrency:EUR', {groupBy: null}, ''],
    ['date>=2024-01-01', {dateOn: 'this-month'}, 'date:this-month'],
])('a change of "%s" keeps what still fits', (shown, fields, query) => {
    expect(withoutDefaults(buildChangedQuery(readSearchQuery(shown), fields, translateLocal))).toBe(query);
});

// A filter key added without a place in the table's sections makes this test fail.
test('every filter that means something for a kind of result has its row', () => {
    // The same key can be missing for several types, so the list is made unique before it is
    // compared.
    const missing = Object.values(CONST.SEARCH.DATA_TYPES).flatMap((type) => {
        const rows = getFilterSections(type).flatMap(({keys}): string[] => [...keys]);
        return Object.values(FILTER_KEYS).filter((key) => isFilterSupported(key, type) && !rows.includes(getFilterKeyOfField(key)));
    });
    // Feeds are chosen on the page of the cards, and columns on a page of their own
    expect([...new Set(missing)]).toEqual(['feed', 'columns']);
});

// An empty searchQuery stands for the default search, which type:expense also describes, so the
// first call must not navigate. The second differs by its merchant and must navigate once. The
// mock returns nothing, so the app stays where it is.
test('a search that is open is not opened again, also when its address names no query', async () => {
    const navigate = jest.spyOn(Navigation, 'navigate').mockReset().mockReturnValue();
    await Korund.merge(KORUNDKEYS.PLACE, {searchQuery: ''});
    showResults('type:expense');
    expect(navigate).not.toHaveBeenCalled();
    showResults('type:expense merchant:A');
    expect(navigate).toHaveBeenCalledTimes(1);
});

// A group, columns and emptied fields are not worth a reset, so [] and an empty string count as
// unset. Another type, a status or a report field is enough for one.
test('a reset is offered only for what it would change', () => {
    expect(hasFilters({...formOf('groupBy:from columns:tag'), tag: [], merchant: ''})).toBe(false);
    expect(['type:chat', 'status:drafts', 'reportField-a:1'].map((query) => hasFilters(formOf(query)))).toEqual([true, true, true]);
});

// C has no category left to offer and falls back to those of all workspaces, while its missing tax
// rates give an empty list. A workspace that is not known does not narrow the rates at all.
test('chosen workspaces narrow categories where they have any, and tax rates always', () => {
    const categories = (policyID: string) => getCategoryChoices({policyID: [policyID]}, translateLocal).items.map(({value}) => value);
    expect(categories('A')).toEqual([CONST.SEARCH.CATEGORY_EMPTY_VALUE, 'R&amp;D']);
    expect(categories('C')).toEqual([CONST.SEARCH.CATEGORY_EMPTY_VALUE, 'R&amp;D', 'No category']);
    expect(['B', 'C', 'unknown'].map((id) => getTaxRateChoices({policyID: [id]}).items.flatMap(({value}) => value))).toEqual([['b'], [], ['a', 'b']]);
});
