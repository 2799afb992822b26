/*
 * Starts the flow for a new expense and prepares the one draft it works on, kept under the
 * optimistic transaction ID. The start functions clear that draft and then navigate to the page
 * for the requested kind. The draft is then filled from the report, the workspace and the kind of
 * expense: a change of kind replaces it whole, while the same kind only refreshes its basic
 * fields. Other functions tell which workspace a draft belongs to, set up a draft workspace for a
 * user who has none, and build the menu that leads back into the start functions.
 */
import {CONST} from '@/CONST';
import {rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {createDraftWorkspace} from '@/libs/actions/Policy/draftWorkspace';
import {openUnreportedExpense} from '@/libs/actions/Report/navigateToReport';
import {getOfferedCategory} from '@/libs/model/CategoryUtils';
import {getCustomUnitRateID} from '@/libs/model/DistanceRequestUtils';
import {formatCurrentUserToAttendee} from '@/libs/model/IOURequestUtils';
import {getPerDiemCustomUnit, getPersonalPolicy} from '@/libs/model/PolicyUtils';
import {isPolicyExpenseChat} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {Performance, TelemetrySpans} from '@/libs/services/telemetry';
import {getStartOfToday} from '@/libs/text/DateUtils';
import {translateLocal} from '@/libs/text/Localize';
import {ROUTES} from '@/ROUTES';
import type {IntroSelected, IOURequestType, Maybe, PersonalDetails, Policy, Report, Transaction, TransactionComment} from '@/types';
import {setMoneyRequestParticipants, setMoneyRequestReportID} from './draftFields';
import {clearMoneyRequest, draftKey, removeDraftTransactions} from './drafts';
import type {IOUFlowAction, IOUType} from './navigate';
import {getToday} from './today';

const {ACTION, OPTIMISTIC_TRANSACTION_ID, REQUEST_TYPE, TYPE} = CONST.IOU;
const {FAKE_P2P_ID, NAME_DISTANCE} = CONST.CUSTOM_UNITS;

type StartRoutes = Partial<Record<IOURequestType, Pick<typeof ROUTES.MONEY_REQUEST_CREATE, 'getRoute'>>>;

/** Opens the flow for a new expense on the tab of its kind. */
export function startMoneyRequest(iouType: IOUType, reportID: string, requestType?: IOURequestType, skipConfirmation = false, backToReport?: string): void {
    // The span's name is taken out of the telemetry constants, and the rest supplies the attribute
    // keys. Both measurements begin before the draft is cleared, so that work counts towards the
    // opening time.
    const {SPAN_OPEN_CREATE_EXPENSE: span, ...names} = CONST.TELEMETRY;
    Performance.markStart(CONST.TIMING.OPEN_CREATE_EXPENSE);
    TelemetrySpans.startSpan(span, {
        name: '/money-request-create',
        op: span,
        attributes: {
            [names.ATTRIBUTE_IOU_TYPE]: iouType,
            [names.ATTRIBUTE_IOU_REQUEST_TYPE]: requestType ?? 'unknown',
            [names.ATTRIBUTE_REPORT_ID]: reportID,
            [names.ATTRIBUTE_ROUTE_FROM]: Navigation.getActiveRoute() || 'unknown',
        },
    });
    // Has to come before the navigation, so that the page doesn't open on what an earlier flow
    // left under the same ID.
    clearMoneyRequest(OPTIMISTIC_TRANSACTION_ID, skipConfirmation);
    const tabs: StartRoutes = {
        [REQUEST_TYPE.MANUAL]: ROUTES.MONEY_REQUEST_CREATE_TAB_MANUAL,
        [REQUEST_TYPE.SCAN]: ROUTES.MONEY_REQUEST_CREATE_TAB_SCAN,
        [REQUEST_TYPE.DISTANCE]: ROUTES.MONEY_REQUEST_CREATE_TAB_DISTANCE,
        [REQUEST_TYPE.PER_DIEM]: ROUTES.MONEY_REQUEST_CREATE_TAB_PER_DIEM,
    };
    // A kind without an entry in the table, or no kind at all, opens the general page.
    // DISTANCE_MAP, for example, has no tab here and ends up there.
    const page = (requestType && tabs[requestType]) ?? ROUTES.MONEY_REQUEST_CREATE;
    Navigation.navigate(page.getRoute(ACTION.CREATE, iouType, OPTIMISTIC_TRANSACTION_ID, reportID, backToReport));
}

export function startDistanceRequest(iouType: IOUType, reportID: string, requestType?: IOURequestType, skipConfirmation = false, backToReport?: string): void {
    clearMoneyRequest(OPTIMISTIC_TRANSACTION_ID, skipConfirmation);
    // Plain DISTANCE is not in this table, so it opens the general distance page, just as a
    // missing kind does.
    const tabs: StartRoutes = {
        [REQUEST_TYPE.DISTANCE_MAP]: ROUTES.DISTANCE_REQUEST_CREATE_TAB_MAP,
        [REQUEST_TYPE.DISTANCE_MANUAL]: ROUTES.DISTANCE_REQUEST_CREATE_TAB_MANUAL,
        [REQUEST_TYPE.DISTANCE_GPS]: ROUTES.DISTANCE_REQUEST_CREATE_TAB_GPS,
    };
    const page = (requestType && tabs[requestType]) ?? ROUTES.DISTANCE_REQUEST_CREATE;
    Navigation.navigate(page.getRoute(ACTION.CREATE, iouType, OPTIMISTIC_TRANSACTION_ID, reportID, backToReport));
}

/**
 * What the draft is built from. The report, its parent and the policy decide whether workspace
 * units and rates apply, and the two request types decide whether the draft is kept or begun anew.
 */
export type RequestStart = {
    reportID: string;
    newIouRequestType: IOURequestType;
    /**
     * Left out, it equals no new kind, so the draft is begun anew.
     */
    currentIouRequestType?: IOURequestType;
    policy?: Maybe<Policy>;
    isFromGlobalCreate?: boolean;
    report?: Maybe<Report>;
    parentReport?: Maybe<Report>;
    currentDate?: Maybe<string>;
    /**
     * When null or left out, the rates remembered in the store are used.
     */
    lastSelectedDistanceRates?: Maybe<Record<string, string>>;
    currentUserPersonalDetails?: Maybe<PersonalDetails>;
    hasOnlyPersonalPolicies?: boolean;
};

/** The per-diem unit that an expense in this report uses, and its category. None outside a workspace. */
export function getCustomUnitID(report: Maybe<Report>, parentReport: Maybe<Report>, policy: Maybe<Policy>): {customUnitID: string; category?: string} {
    // A report inside a workspace chat is not such a chat itself, so its parent is asked as well.
    const unit = isPolicyExpenseChat(report) || isPolicyExpenseChat(parentReport) ? getPerDiemCustomUnit(policy) : undefined;
    // The ID always has a value, since FAKE_P2P_ID stands in when no unit is found. The || turns
    // an empty category into undefined too.
    return {customUnitID: unit?.customUnitID ?? FAKE_P2P_ID, category: getOfferedCategory(policy?.id, unit?.defaultCategory) || undefined};
}

/** From the create button the rate depends on where the expense will go, which is asked later. Without a workspace it is known. */
function buildDistanceComment(start: RequestStart): TransactionComment {
    const {reportID, policy, isFromGlobalCreate, report, parentReport, hasOnlyPersonalPolicies, newIouRequestType} = start;
    const lastSelectedDistanceRates = start.lastSelectedDistanceRates ?? Korund.get(KORUNDKEYS.NVP_LAST_SELECTED_DISTANCE_RATES);
    const isInWorkspace = isPolicyExpenseChat(report) || isPolicyExpenseChat(parentReport);
    // This can come out falsy, and then the draft gets no custom unit. Started from the create
    // button by a user who also has a group workspace, it is false and the rate stays open; with
    // personal policies only, it is FAKE_P2P_ID.
    const customUnitRateID = isFromGlobalCreate
        ? hasOnlyPersonalPolicies && FAKE_P2P_ID
        : getCustomUnitRateID({reportID, isPolicyExpenseChat: isInWorkspace, policy, lastSelectedDistanceRates});
    // Spreading a falsy value adds no keys. A distance typed by hand therefore has no waypoints,
    // while the other distance kinds start with two empty stops, which are told apart by their
    // keyForList.
    return {
        ...(customUnitRateID && {customUnit: {customUnitRateID, name: NAME_DISTANCE, quantity: null}}),
        ...(newIouRequestType !== REQUEST_TYPE.DISTANCE_MANUAL && {
            waypoints: {waypoint0: {keyForList: 'start_waypoint'}, waypoint1: {keyForList: 'stop_waypoint'}},
        }),
    };
}

function buildParticulars(start: RequestStart): Pick<Transaction, 'category' | 'comment'> {
    switch (start.newIouRequestType) {
        case REQUEST_TYPE.DISTANCE:
        case REQUEST_TYPE.DISTANCE_MAP:
        case REQUEST_TYPE.DISTANCE_MANUAL:
            return {comment: buildDistanceComment(start)};
        case REQUEST_TYPE.PER_DIEM: {
            // From the create button the workspace is not known yet, so the draft holds only the
            // dates, without a unit ID or a category.
            const unit = start.isFromGlobalCreate ? undefined : getCustomUnitID(start.report, start.parentReport, start.policy);
            const attributes = {dates: {start: getStartOfToday(), end: getStartOfToday()}};
            return {category: unit?.category, comment: {customUnit: {attributes, ...(unit && {customUnitID: unit.customUnitID})}}};
        }
        // Kinds such as manual and scan need nothing beyond the common fields.
        default:
            return {};
    }
}

/** Begins the draft anew for another kind of expense, and gives it. For the same kind it keeps what was entered, and gives nothing. */
export function initMoneyRequest(start: RequestStart): Transaction | undefined {
    const {reportID, policy, isFromGlobalCreate, currentIouRequestType, newIouRequestType, currentDate, currentUserPersonalDetails} = start;
    const key = draftKey(OPTIMISTIC_TRANSACTION_ID);
    // The workspace's currency comes first, then that of the personal policy, then US dollars.
    const currency = policy?.outputCurrency ?? getPersonalPolicy()?.outputCurrency ?? CONST.CURRENCY.USD;
    // These fields are written in both cases below. The || also replaces an empty date with today.
    const basis = {reportID, isFromGlobalCreate, created: currentDate || getToday(), currency, transactionID: OPTIMISTIC_TRANSACTION_ID};
    // Comes before both writes, because a removal after them could take away the draft they have
    // just stored.
    removeDraftTransactions(true);
    if (currentIouRequestType === newIouRequestType) {
        // A merge touches only the basic fields, so an amount or merchant entered before the tab
        // was reopened survives.
        Korund.merge(key, basis);
        return undefined;
    }
    const {category, comment} = buildParticulars(start);
    // The particulars are spread after the attendees. They hold a custom unit or waypoints but no
    // attendees, so they overwrite nothing.
    const draft: Transaction = {
        ...basis,
        draftID: rand64(),
        amount: 0,
        comment: {attendees: formatCurrentUserToAttendee(currentUserPersonalDetails, reportID), ...comment},
        category,
        iouRequestType: newIouRequestType,
        merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
    };
    // Set replaces the whole record. A merge would let waypoints or a custom unit of the former
    // kind live on in the new one.
    Korund.set(key, draft);
    return draft;
}

/** The workspace in which the draft is made. That of an invoice is its sender. */
export function getIOURequestPolicyID(transaction: Maybe<Transaction>, report: Maybe<Report>): string | undefined {
    // A sender wins over a workspace chat wherever it stands in the list. If neither is there, or
    // the one found has no policy ID, the report's policy is used.
    const participants = transaction?.participants ?? [];
    const workspace = participants.find(({isSender}) => isSender) ?? participants.find((participant) => participant.isPolicyExpenseChat);
    return workspace?.policyID ?? report?.policyID;
}

/** For somebody without a workspace who wants to categorise or share an expense. The workspace is made when they confirm. */
export function createDraftWorkspaceAndNavigateToConfirmationScreen(introSelected: Maybe<IntroSelected>, transactionID: string, action: IOUFlowAction): void {
    // The draft must know its new chat and participant before the next page opens, so both are set
    // ahead of the navigation. Account ID 0 goes with a participant that is a workspace and is
    // found by its report and policy IDs.
    const {expenseChatReportID: reportID, policyID, policyName} = createDraftWorkspace(introSelected, getCurrentUserEmail());
    setMoneyRequestParticipants(transactionID, [{selected: true, accountID: 0, isPolicyExpenseChat: true, reportID, policyID, searchText: policyName}]);
    setMoneyRequestReportID(transactionID, reportID);
    // Categorising still needs a category, so it opens that step first. The other actions go
    // straight to the confirmation.
    Navigation.navigate(
        action === ACTION.CATEGORIZE
            ? ROUTES.MONEY_REQUEST_STEP_CATEGORY.getRoute(action, TYPE.SUBMIT, transactionID, reportID)
            : ROUTES.MONEY_REQUEST_STEP_CONFIRMATION.getRoute(action, TYPE.SUBMIT, transactionID, reportID, undefined, true),
    );
}

/** The menu of a report's button for one more expense. */
export function getAddExpenseDropdownOptions<Icon>(
    icons: Record<'Location' | 'Plus' | 'ReceiptPlus', Icon>,
    reportID: string | undefined,
    _policy: Maybe<Policy>,
    backToReport?: string,
    unreportedExpenseBackToReport?: string,
    distanceRequestType?: IOURequestType,
) {
    const {ADD_EXPENSE_OPTIONS: options} = CONST.REPORT;
    const {MORE_MENU: labels} = CONST.SENTRY_LABEL;
    // The three options share one shape, and the closing map adds the same flag to each, so a new
    // option gets it without further work.
    return [
        {
            value: options.CREATE_NEW_EXPENSE,
            text: translateLocal('iou.createExpense'),
            icon: icons.Plus,
            sentryLabel: labels.ADD_EXPENSE_CREATE,
            // Without a report ID a click does nothing. The void drops the value of the &&
            // expression, so the handler returns undefined either way.
            onSelected: () => void (reportID && startMoneyRequest(TYPE.SUBMIT, reportID, undefined, false, backToReport)),
        },
        {
            value: options.TRACK_DISTANCE_EXPENSE,
            text: translateLocal('iou.trackDistance'),
            icon: icons.Location,
            sentryLabel: labels.ADD_EXPENSE_TRACK_DISTANCE,
            // An undefined distance type is fine here: it leads to the general distance page.
            onSelected: () => void (reportID && startDistanceRequest(TYPE.SUBMIT, reportID, distanceRequestType, false, backToReport)),
        },
        {
            value: options.ADD_UNREPORTED_EXPENSE,
            text: translateLocal('iou.addUnreportedExpense'),
            icon: icons.ReceiptPlus,
            sentryLabel: labels.ADD_EXPENSE_UNREPORTED,
            onSelected: () => openUnreportedExpense(reportID, unreportedExpenseBackToReport),
        },
    ].map((option) => ({...option, shouldCallAfterModalHide: true})); // A menu that leaves by a step back would take the new page along.
}
