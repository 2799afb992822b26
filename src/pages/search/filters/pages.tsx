// The pages that are one of the general editors with its settings.
import {CONST} from '@/CONST';
import {SearchFiltersAmountBase} from './editors/amounts';
import {ChoicePage, PickerPage, SearchBooleanFilterBasePage, SearchFiltersCurrencyBase} from './editors/choices';
import {SearchDatePresetFilterBasePage} from './editors/dates';
import {PeoplePage} from './editors/people';
import {SearchFiltersTextBase} from './editors/texts';
import {getCategoryChoices, getTagChoices, getTaxRateChoices} from './form/workspaceChoices';

/**
 * Type and grouping are keys of the search as a whole and come from their own set; the other pages
 * take their key from the filter keys.
 */
const {SYNTAX_FILTER_KEYS: FILTER, SYNTAX_ROOT_KEYS: ROOT} = CONST.SEARCH;

/**
 * Like the other pages here, this takes no props: the filter key is fixed in the code, so a new
 * filter of a known kind needs just another line with its key.
 */
export const SearchFiltersTypePage = () => <ChoicePage filterKey={ROOT.TYPE} testID="SearchFiltersTypePage" />;
export const SearchFiltersGroupByPage = () => <ChoicePage filterKey={ROOT.GROUP_BY} testID="SearchFiltersGroupByPage" />;
/**
 * Which statuses exist depends on the chosen type, as getStatusFilterDisplayTitle shows by asking
 * for the options of that type.
 */
export const SearchFiltersStatusPage = () => <ChoicePage filterKey={FILTER.STATUS} testID="SearchFiltersStatusPage" />;
export const SearchFiltersWithdrawalTypePage = () => <ChoicePage filterKey={FILTER.WITHDRAWAL_TYPE} testID="SearchFiltersWithdrawalTypePage" />;
export const SearchFiltersIsPage = () => <ChoicePage filterKey={FILTER.IS} testID="SearchFiltersIsPage" />;
export const SearchFiltersHasPage = () => <ChoicePage filterKey={FILTER.HAS} testID="SearchFiltersHasPage" />;
export const SearchFiltersActionPage = () => <ChoicePage filterKey={FILTER.ACTION} testID="SearchFiltersActionPage" />;
/**
 * The title of this filter is built from the same choices by getFilterExpenseDisplayTitle, which
 * matches them by value.
 */
export const SearchFiltersExpenseTypePage = () => <ChoicePage filterKey={FILTER.EXPENSE_TYPE} testID="SearchFiltersExpenseTypePage" />;

/**
 * The boolean pages pass a key and nothing else; there is no testID to set here.
 */
export const SearchFiltersBillablePage = () => <SearchBooleanFilterBasePage booleanKey={FILTER.BILLABLE} />;
export const SearchFiltersReimbursablePage = () => <SearchBooleanFilterBasePage booleanKey={FILTER.REIMBURSABLE} />;

/**
 * The date pages differ only in the key. What they store is worded by describeDate, so a value
 * should be a preset or a day like 2024-05-01 to be shown in words.
 */
export const SearchFiltersDatePage = () => <SearchDatePresetFilterBasePage dateKey={FILTER.DATE} />;
export const SearchFiltersSubmittedPage = () => <SearchDatePresetFilterBasePage dateKey={FILTER.SUBMITTED} />;
export const SearchFiltersApprovedPage = () => <SearchDatePresetFilterBasePage dateKey={FILTER.APPROVED} />;
export const SearchFiltersPaidPage = () => <SearchDatePresetFilterBasePage dateKey={FILTER.PAID} />;
export const SearchFiltersExportedPage = () => <SearchDatePresetFilterBasePage dateKey={FILTER.EXPORTED} />;
export const SearchFiltersPostedPage = () => <SearchDatePresetFilterBasePage dateKey={FILTER.POSTED} />;
export const SearchFiltersWithdrawnPage = () => <SearchDatePresetFilterBasePage dateKey={FILTER.WITHDRAWN} />;

/**
 * With multiselect the filter can hold several currencies, which the title then lists with commas.
 */
export const SearchFiltersCurrencyPage = () => <SearchFiltersCurrencyBase filterKey={FILTER.CURRENCY} testID="SearchFiltersCurrencyPage" multiselect />;
export const SearchFiltersPurchaseCurrencyPage = () => (
    <SearchFiltersCurrencyBase filterKey={FILTER.PURCHASE_CURRENCY} testID="SearchFiltersPurchaseCurrencyPage" multiselect />
);
/**
 * Leaving out multiselect makes this the one currency page here that doesn't ask for a choice of
 * several.
 */
export const SearchFiltersGroupCurrencyPage = () => <SearchFiltersCurrencyBase filterKey={FILTER.GROUP_CURRENCY} testID="SearchFiltersGroupCurrencyPage" />;

/**
 * The text pages share one editor and differ in key and length limit. The limits come from the
 * app's general constants, so changing such a constant changes the filter as well.
 */
export const SearchFiltersDescriptionPage = () => (
    <SearchFiltersTextBase filterKey={FILTER.DESCRIPTION} testID="SearchFiltersDescriptionPage" characterLimit={CONST.DESCRIPTION_LIMIT} />
);
export const SearchFiltersMerchantPage = () => (
    <SearchFiltersTextBase filterKey={FILTER.MERCHANT} testID="SearchFiltersMerchantPage" characterLimit={CONST.MERCHANT_NAME_MAX_BYTES} />
);
/**
 * Report IDs, keywords and withdrawal IDs all borrow the limit for comments, so these three move
 * together if it changes.
 */
export const SearchFiltersReportIDPage = () => (
    <SearchFiltersTextBase filterKey={FILTER.REPORT_ID} testID="SearchFiltersReportIDPage" characterLimit={CONST.MAX_COMMENT_LENGTH} />
);
export const SearchFiltersKeywordPage = () => (
    <SearchFiltersTextBase filterKey={FILTER.KEYWORD} testID="SearchFiltersKeywordPage" characterLimit={CONST.MAX_COMMENT_LENGTH} />
);
export const SearchFiltersWithdrawalIDPage = () => (
    <SearchFiltersTextBase filterKey={FILTER.WITHDRAWAL_ID} testID="SearchFiltersWithdrawalIDPage" characterLimit={CONST.MAX_COMMENT_LENGTH} />
);
/**
 * Uses the limit for task titles, not the longer-text limits of the pages above.
 */
export const SearchFiltersTitlePage = () => (
    <SearchFiltersTextBase filterKey={FILTER.TITLE} testID="SearchFiltersTitlePage" characterLimit={CONST.TASK_TITLE_CHARACTER_LIMIT} />
);

/**
 * Amounts reach the title through describeAmount, which converts whole numbers from the stored
 * unit to the displayed one. A value that isn't a whole number is shown as it is.
 */
export const SearchFiltersAmountPage = () => <SearchFiltersAmountBase filterKey={FILTER.AMOUNT} testID="SearchFiltersAmountPage" />;
export const SearchFiltersTotalPage = () => <SearchFiltersAmountBase filterKey={FILTER.TOTAL} testID="SearchFiltersTotalPage" />;
export const SearchFiltersPurchaseAmountPage = () => <SearchFiltersAmountBase filterKey={FILTER.PURCHASE_AMOUNT} testID="SearchFiltersPurchaseAmountPage" />;

/**
 * The function itself is passed, not its result, so the editor can call it with the current form.
 * That is how workspaces chosen in the form narrow the list.
 */
export const SearchFiltersCategoryPage = () => (
    <PickerPage filterKey={FILTER.CATEGORY} testID="SearchFiltersCategoryPage" getPickerChoices={getCategoryChoices} />
);
/**
 * Narrowed by the chosen workspaces like the categories, with the choice for no tag in first
 * place.
 */
export const SearchFiltersTagPage = () => <PickerPage filterKey={FILTER.TAG} testID="SearchFiltersTagPage" getPickerChoices={getTagChoices} />;
/**
 * getTaxRateChoices takes the form alone, which fits because TypeScript accepts a function with
 * fewer parameters. Its items carry lists of IDs as values, so the picker has to handle both
 * single texts and lists.
 */
export const SearchFiltersTaxRatePage = () => <PickerPage filterKey={FILTER.TAX_RATE} testID="SearchFiltersTaxRatePage" getPickerChoices={getTaxRateChoices} />;

/**
 * The people pages also differ just in key and testID. A person is stored as an account ID or as
 * ME, and describeValue turns either into a name for keys that isPeopleFilterKey accepts.
 */
export const SearchFiltersFromPage = () => <PeoplePage filterKey={FILTER.FROM} testID="SearchFiltersFromPage" />;
export const SearchFiltersToPage = () => <PeoplePage filterKey={FILTER.TO} testID="SearchFiltersToPage" />;
export const SearchFiltersAssigneePage = () => <PeoplePage filterKey={FILTER.ASSIGNEE} testID="SearchFiltersAssigneePage" />;
export const SearchFiltersAttendeePage = () => <PeoplePage filterKey={FILTER.ATTENDEE} testID="SearchFiltersAttendeePage" />;
export const SearchFiltersPayerPage = () => <PeoplePage filterKey={FILTER.PAYER} testID="SearchFiltersPayerPage" />;
export const SearchFiltersExporterPage = () => <PeoplePage filterKey={FILTER.EXPORTER} testID="SearchFiltersExporterPage" />;
