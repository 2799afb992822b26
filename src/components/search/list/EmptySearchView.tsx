/*
 * Fills the place of the rows when a search has none, with the first case that fits: the text of a
 * matching menu search, the travel offer, the start for an unfiltered search, and last the plain
 * message that nothing matches. The order matters. A menu search with a text of its own wins even
 * if it is unfiltered, and trips are dealt with before the unfiltered case, which has no place for
 * them.
 */
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {useCreateReport} from '@/components/chat/useCreateReport';
import {Text} from '@/components/kit/basics/Text';
import {EmptyStateComponent} from '@/components/kit/layout/EmptyStateComponent';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {AnchorForCommentsOnly} from '@/components/messages/links/AnchorForCommentsOnly';
import {SearchScopeProvider} from '@/components/search/SearchScopeProvider';
import {BookTravelButton} from '@/components/travel';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useSearchTypeMenuSections} from '@/hooks/search/useSearchTypeMenuSections';
import {useComputed} from '@/hooks/store/useComputed';
import {useDefaultExpensePolicy} from '@/hooks/workspace/useDefaultExpensePolicy';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {startExpenseFromSearch} from '@/libs/actions/Search';
import {interceptAnonymousUser} from '@/libs/actions/Session';
import {getGroupPaidPoliciesWithExpenseChatEnabled} from '@/libs/model/PolicyUtils';
import {buildSearchQueryString} from '@/libs/model/SearchQueryUtils';
import {Navigation} from '@/libs/Navigation';
import {getAllPolicies} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';
import type {SearchQueryJSON} from '@/types';

const {DATA_TYPES, STATUS, SYNTAX_FILTER_KEYS} = CONST.SEARCH;
/**
 * One list for the three components below. It stands outside of them, so the hook gets the same
 * array with every render.
 */
const PICTURES = ['FireworksScene', 'GenericEmptyStateScene', 'TripsEmptyStateScene', 'PiggyBank', 'PendingTravel'] as const;

/**
 * Each icon has to be named in PICTURES too, because it is looked up among the illustrations
 * loaded from there. The literal types let the compiler check both the icons and the translation
 * keys.
 */
const TRAVEL_FEATURES = [
    {translationKey: 'searchPage.travel.saveMoney', icon: 'PiggyBank'},
    {translationKey: 'searchPage.travel.alerts', icon: 'PendingTravel'},
] as const;

function TravelContent() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(PICTURES);
    const [activePolicyID] = useKorund(KORUNDKEYS.NVP_ACTIVE_POLICY_ID);
    // Whoever was invited has chosen none, and needs none while there is only one.
    const defaultPolicy = useDefaultExpensePolicy();
    // The button prefers the default workspace and falls back to the active one when the hook
    // finds none. It is taken out of the search scope, so it reads live records instead of the
    // results of this empty search.
    return (
        <>
            <Text style={[styles.textSupporting, styles.textAlignCenter, styles.mb2]}>
                {translate('travel.subtitle')} <AnchorForCommentsOnly href={CONST.BOOK_TRAVEL_DEMO_URL}>{translate('travel.bookADemo')}</AnchorForCommentsOnly>
                {translate('travel.toLearnMore')}
            </Text>
            {TRAVEL_FEATURES.map(({translationKey, icon}) => (
                <MenuItem
                    key={translationKey}
                    title={translate(translationKey)}
                    icon={illustrations[icon]}
                    iconWidth={StyleVariables.menuIconSize}
                    iconHeight={StyleVariables.menuIconSize}
                    interactive={false}
                    displayInDefaultIconColor
                    numberOfLinesTitle={0}
                    wrapperStyle={[styles.ph0, styles.pv0]}
                />
            ))}
            <View style={[styles.w100, styles.mt3]}>
                <SearchScopeProvider isOnSearch={false}>
                    <BookTravelButton
                        text={translate('search.searchResults.emptyTripResults.buttonText')}
                        activePolicyID={defaultPolicy?.id ?? activePolicyID}
                    />
                </SearchScopeProvider>
            </View>
        </>
    );
}

/**
 * A missing workspace filter and an empty one count the same. The status is turned into text
 * before it is compared, so a list with a single entry equals that entry, while two entries are
 * joined by a comma and do not match. A query with title:Lisbon has a filter and fails at the
 * first condition.
 */
const isUnfiltered = ({flatFilters, policyID, status, groupBy}: SearchQueryJSON) =>
    flatFilters.length === 0 && !policyID?.length && !groupBy && String(status) === STATUS.EXPENSE.ALL;

/** The first expense can be made here, and so can the first report by those who have a workspace for it. */
function NothingYet({type}: {type: Exclude<SearchQueryJSON['type'], typeof DATA_TYPES.TRIP>}) {
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(PICTURES);
    const {createReport, CreateReportConfirmationModal} = useCreateReport();
    // Computed from the stored policies and from no prop, hence the empty dependencies. Only
    // whether there is at least one such workspace matters, not which.
    const hasWorkspace = useComputed(() => getGroupPaidPoliciesWithExpenseChatEnabled(getAllPolicies()).length > 0, []);
    // Gives a list with one button, the form in which the empty state takes its buttons.
    const toButton = (text: 'createExpense' | 'createReport', buttonAction: () => void) => [
        {success: true, buttonText: translate(`report.newReport.${text}`), buttonAction},
    ];
    // An expense search offers an expense in either case. A report search offers a report only
    // with a suitable workspace and falls back to an expense without one. Creating a report goes
    // through the check for anonymous users first.
    const buttons = {
        [DATA_TYPES.EXPENSE]: toButton('createExpense', startExpenseFromSearch),
        [DATA_TYPES.EXPENSE_REPORT]: hasWorkspace
            ? toButton('createReport', () => interceptAnonymousUser(createReport))
            : toButton('createExpense', startExpenseFromSearch),
    };
    // Types other than these two, such as chats, get their title and subtitle but no button. The
    // confirmation belongs to the hook above and has to be rendered here, or creating a report
    // could not ask its question.
    return (
        <>
            <EmptyStateComponent
                headerMedia={illustrations.GenericEmptyStateScene}
                title={translate(`searchPage.nothingYet.${type}.title`)}
                subtitle={translate(`searchPage.nothingYet.${type}.subtitle`)}
                buttons={type === DATA_TYPES.EXPENSE || type === DATA_TYPES.EXPENSE_REPORT ? buttons[type] : undefined}
            />
            {CreateReportConfirmationModal}
        </>
    );
}

/** Why a search has no rows: the work is done, nothing matches, or there is nothing yet. */
export function EmptySearchView({queryJSON}: {queryJSON: SearchQueryJSON}) {
    const {translate} = useLocalize();
    const illustrations = useMemoizedLazyIllustrations(PICTURES);
    const {typeMenuSections} = useSearchTypeMenuSections();
    // The length has to be checked as well, because every() is true for an empty list. The query
    // Receipt has one keyword and counts as words only; Receipt merchant:Kiosk has a second kind
    // of filter and does not.
    const {type, flatFilters, similarSearchHash} = queryJSON;
    // Typed words look through expenses unless somebody says otherwise, and may stand in a message
    const areWordsOnly = type === DATA_TYPES.EXPENSE && flatFilters.length > 0 && flatFilters.every(({key}) => key === SYNTAX_FILTER_KEYS.KEYWORD);
    // Looks through the items of all menu sections for the one with the same hash. An item without
    // an empty state gives undefined, just as no item does, and the next cases are tried.
    const done = typeMenuSections.flatMap(({menuItems}) => menuItems).find((item) => item.similarSearchHash === similarSearchHash)?.emptyState;

    if (done) {
        // The menu keeps translation keys as button texts, so they are translated here and the
        // rest of each button is passed on.
        const buttons = done.buttons?.map((button) => ({...button, buttonText: translate(button.buttonText)}));
        return (
            <EmptyStateComponent
                headerMedia={illustrations.FireworksScene}
                title={translate(done.title)}
                subtitle={translate(done.subtitle)}
                buttons={buttons}
            />
        );
    }
    if (type === DATA_TYPES.TRIP) {
        return (
            <EmptyStateComponent headerMedia={illustrations.TripsEmptyStateScene} title={translate('searchPage.travel.title')}>
                <TravelContent />
            </EmptyStateComponent>
        );
    }
    // The return for trips has already narrowed the type, which is what lets it be passed to
    // NothingYet.
    if (isUnfiltered(queryJSON)) {
        return <NothingYet type={type} />;
    }
    // Keeps the filters and changes only what is searched: a search for Receipt among expenses
    // becomes one for Receipt among chats. It is offered for typed words alone.
    const searchInChats = () => Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query: buildSearchQueryString({type: DATA_TYPES.CHAT, flatFilters})}));
    return (
        <EmptyStateComponent
            headerMedia={illustrations.GenericEmptyStateScene}
            title={translate('searchPage.noMatch.title')}
            subtitle={translate('searchPage.noMatch.subtitle')}
            buttons={areWordsOnly ? [{buttonText: translate('searchPage.noMatch.inChats'), buttonAction: searchInChats}] : undefined}
        />
    );
}
