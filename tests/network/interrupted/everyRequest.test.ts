/*
 * Sends, from one signed-in device, the unqueued requests that aren't listed as silent, leaves
 * them unanswered, restarts the app and checks that no new mark of waiting is left behind. A table
 * maps each of these commands to the action that sends it. A replaced fetch catches the commands
 * of the table and notes that they have come, while other requests go on to the implementation
 * that was there before. The actions run one after another, each followed by a wait for its own
 * request. Records are compared before, during and after, and then the round is repeated with
 * successful answers.
 */
import {READ_COMMANDS as R, type ReadCommand, SIDE_EFFECT_REQUEST_COMMANDS as S, type SideEffectRequestCommand, WRITE_COMMANDS as W} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {isRecord} from '@/common/isRecord';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {memberKey} from '@/korund/types';
import {buildSearchQueryJSON} from '@/libs/model/SearchQueryUtils/facts/queryJSON';
import type {UnqueuedCommand} from '@/libs/network/API';
import type {ConnectionName, ValueOf} from '@/types';
import {INSPIRATION_ROOM_ID as ROOM} from '../../../server/demo/inspiration';
import {WORKSPACE_ID as ID} from '../../../server/demo/studio';
import {anExpense, anExpenseReport, aWorkspace} from '../../builders';
import {findDifferences, type Records} from '../compareRecords';
import type {TestDevice} from '../TestDevice';
import {setUpTestWorld} from '../testWorld';
import {waitUntil} from '../waitUntil';

// Requests outside the queue end with the app. None of them may leave anybody waiting, whatever it shows meanwhile.

const loadActions = () => ({
    ...(require('@/libs/actions/BankAccounts') as typeof import('@/libs/actions/BankAccounts')),
    ...(require('@/libs/actions/Card/cardHolder') as typeof import('@/libs/actions/Card/cardHolder')),
    ...(require('@/libs/actions/Card/feeds') as typeof import('@/libs/actions/Card/feeds')),
    ...(require('@/libs/actions/Card/ownCards') as typeof import('@/libs/actions/Card/ownCards')),
    ...(require('@/libs/actions/connections/connection') as typeof import('@/libs/actions/connections/connection')),
    ...(require('@/libs/actions/Domain') as typeof import('@/libs/actions/Domain')),
    ...(require('@/libs/actions/OnboardingFlow/guideCall') as typeof import('@/libs/actions/OnboardingFlow/guideCall')),
    ...(require('@/libs/actions/PaymentMethods') as typeof import('@/libs/actions/PaymentMethods')),
    ...(require('@/libs/actions/PersonalDetails') as typeof import('@/libs/actions/PersonalDetails')),
    ...(require('@/libs/actions/Policy/features') as typeof import('@/libs/actions/Policy/features')),
    ...(require('@/libs/actions/Policy/plan') as typeof import('@/libs/actions/Policy/plan')),
    ...(require('@/libs/actions/Policy/rules') as typeof import('@/libs/actions/Policy/rules')),
    ...(require('@/libs/actions/Report') as typeof import('@/libs/actions/Report')),
    ...(require('@/libs/actions/Search') as typeof import('@/libs/actions/Search')),
    ...(require('@/libs/actions/Session') as typeof import('@/libs/actions/Session')),
    ...(require('@/libs/actions/Transaction') as typeof import('@/libs/actions/Transaction')),
    ...(require('@/libs/actions/Travel') as typeof import('@/libs/actions/Travel')),
    ...(require('@/libs/actions/User') as typeof import('@/libs/actions/User')),
    ...(require('@/libs/actions/User/profile') as typeof import('@/libs/actions/User/profile')),
    ...(require('@/libs/actions/Wallet') as typeof import('@/libs/actions/Wallet')),
});
/**
 * The requires stand inside the function handed over here, so the action modules load when it is
 * called and not together with the imports above. They are spread into one object, so if two
 * modules exported the same name, the later one in the list would win.
 */
const world = setUpTestWorld(loadActions);

/**
 * The actions are typed by what loadActions returns, so a row of the table that calls an action no
 * listed module exports doesn't compile.
 */
type Device = TestDevice<ReturnType<typeof loadActions>>;
/**
 * The result is unknown because some actions give a promise and others may give nothing. Nobody
 * uses it: what counts is that the request goes out.
 */
type Act = (device: Device) => unknown;
/**
 * Taking Silent away from this union leaves the keys of the table. A command added to one of the
 * three types must therefore get a row there or a place in Silent before the file compiles.
 */
type Unqueued = ReadCommand | SideEffectRequestCommand | UnqueuedCommand;

/** These show nothing while they are on their way. */
type Silent =
    | 'AuthenticatePusher'
    | 'CompleteHybridAppOnboarding'
    | 'ConnectAsDelegate'
    | 'ConnectPolicyToQuickbooksDesktop'
    | 'ConnectPolicyToQuickbooksOnline'
    | 'ConnectPolicyToXero'
    | 'CreateDigitalWallet'
    | 'DisconnectAsDelegate'
    | 'ExpandURLPreview'
    | 'GenerateSpotnanaToken'
    | 'GetMapboxAccessToken'
    | 'GetMissingKorundMessages'
    | 'GetPolicyCategories'
    | 'GetSCIMToken'
    | 'GetTransactionsForMerging'
    | 'Graphite'
    | 'LogOut'
    | 'OpenCardDetailsPage'
    | 'OpenDomainInitialPage'
    | 'OpenDraftDistanceExpense'
    | 'OpenDraftPerDiemExpense'
    | 'OpenDraftWorkspaceRequest'
    | 'OpenDuplicatePolicyPage'
    | 'OpenEnablePaymentsPage'
    | 'OpenInitialSettingsPage'
    | 'OpenPersonalDetailsPage'
    | 'OpenPolicyAccountingPage'
    | 'OpenPolicyCategoriesPage'
    | 'OpenPolicyCompanyCardsFeed'
    | 'OpenPolicyDistanceRatesPage'
    | 'OpenPolicyEditCardLimitTypePage'
    | 'OpenPolicyInitialPage'
    | 'OpenPolicyMemberProfilePage'
    | 'OpenPolicyMoreFeaturesPage'
    | 'OpenPolicyPerDiemRatesPage'
    | 'OpenPolicyProfilePage'
    | 'OpenPolicyReportFieldsPage'
    | 'OpenPolicyRulesPage'
    | 'OpenPolicyTagsPage'
    | 'OpenPolicyTaxesPage'
    | 'OpenRoomMembersPage'
    | 'OpenSearchPage'
    | 'OpenSecuritySettingsPage'
    | 'OpenSubscriptionPage'
    | 'OpenVetusLink'
    | 'OpenWorkspace'
    | 'OpenWorkspaceInvitePage'
    | 'OpenWorkspaceMembersPage'
    | 'ReconnectApp'
    | 'SendPerformanceTiming'
    | 'StartIssueNewCardFlow'
    | 'VerifyTestDriveRecipient';

const {XERO, QBO, QBD, NETSUITE, SAGE_INTACCT} = CONST.POLICY.CONNECTIONS.NAME;
/**
 * The three states differ only in the command they lead to: CURRENT asks for GET_ROUTE, DRAFT for
 * GET_ROUTE_FOR_DRAFT and BACKUP for GET_ROUTE_FOR_BACKUP.
 */
const {BACKUP, CURRENT, DRAFT} = CONST.TRANSACTION.STATE;
/**
 * CARD is also the key under which the test puts a card into the card list, so the rows about
 * activating and revealing a card find a record there. Both numbers have to stay the same.
 */
const [CARD, FUND, DOMAIN, domainName, HASH] = [70, 7001, 5, 'tidewater.example', 77];
const [MAYA, TOMAS, CODE] = ['maya@example.com', 'tomas@example.com', '123456'];
/**
 * The currency matters, because one action sends different commands for it. With USD the billing
 * card goes out as ADD_BILLING_CARD_AND_REQUEST_WORKSPACE_OWNER_CHANGE, and the row that overrides
 * it with EUR gets ADD_PAYMENT_CARD_SCA.
 */
const card = {cardNumber: '4242424242424242', cardYear: '2030', cardMonth: '01', cardCVV: '123', addressName: 'Maya', addressZip: '04101', currency: 'USD'};
const holder = {legalFirstName: 'Maya', legalLastName: 'Lindqvist', dob: '1990-01-02', phoneNumber: '2075550100'};
const home = {addressLine1: '1 Quay', addressLine2: '', city: 'Portland', state: 'ME', zipPostCode: '04101', country: CONST.COUNTRY.US};

/**
 * The result can be undefined, so the search row guards against it. In that case the row would
 * send nothing, and sendAll would stop there waiting for the search.
 */
const query = buildSearchQueryJSON('type:expense');

/**
 * Makes a row from the name of a connection. The five sync commands share one action, which picks
 * the command by that name, so the rows differ in nothing else.
 */
const sync =
    (name: ConnectionName): Act =>
    ({actions}) =>
        actions.syncConnection(aWorkspace(), name);
/**
 * Makes a row from the state of a transaction. The ID '1' is that of the draft which the test
 * writes before it sends anything, and the waypoints are left empty, as only the sending is of
 * interest.
 */
const route =
    (state: ValueOf<typeof CONST.TRANSACTION.STATE>): Act =>
    ({actions}) =>
        actions.getRoute('1', {}, state);

/** What a person does that sends each of the others. A new one doesn't compile without. */
const REQUESTS: Record<Exclude<Unqueued, Silent>, Act> = {
    // Bank accounts
    [R.OPEN_REIMBURSEMENT_ACCOUNT_PAGE]: ({actions}) => actions.openReimbursementAccountPage('', '', '', ID),
    [R.OPEN_WORKSPACE_VIEW]: ({actions}) => actions.openWorkspaceView(ID),
    [R.OPEN_BANK_ACCOUNT_SHARE_PAGE]: ({actions}) => actions.openBankAccountSharePage(),
    [R.OPEN_PLAID_BANK_LOGIN]: ({actions}) => actions.openPlaidBankLogin(false, 0),
    [R.OPEN_PLAID_CARDS_BANK_LOGIN]: ({actions}) => actions.openPlaidCompanyCardLogin('US'),
    [R.OPEN_PLAID_BANK_ACCOUNT_SELECTOR]: ({actions}) => actions.openPlaidBankAccountSelector('token', 'Tidewater', false, 0),
    [R.GET_CORPAY_BANK_ACCOUNT_FIELDS]: ({actions}) => actions.getCorpayBankAccountFields('SE', 'SEK'),
    [R.GET_CORPAY_ONBOARDING_FIELDS]: ({actions}) => actions.getCorpayOnboardingFields('SE'),
    // In this row and the three after it the inputs are JSON text and not an object, so an empty
    // form is written as '{}'.
    [W.SAVE_CORPAY_ONBOARDING_BENEFICIAL_OWNER]: ({actions}) => actions.saveCorpayOnboardingBeneficialOwners({bankAccountID: 7, inputs: '{}'}),
    [W.SAVE_CORPAY_ONBOARDING_DIRECTOR_INFORMATION]: ({actions}) => actions.saveCorpayOnboardingDirectorInformation({bankAccountID: 7, inputs: '{}'}),
    [W.FINISH_CORPAY_BANK_ACCOUNT_ONBOARDING]: ({actions}) => actions.finishCorpayBankAccountOnboarding({bankAccountID: 7, inputs: '{}'}),
    [W.ENABLE_GLOBAL_REIMBURSEMENTS_FOR_USD_BANK_ACCOUNT]: ({actions}) => actions.enableGlobalReimbursementsForUSDBankAccount({bankAccountID: 7, inputs: '{}'}),

    // The wallet
    [R.OPEN_PAYMENTS_PAGE]: ({actions}) => actions.getPaymentMethods(),
    [R.OPEN_ONFIDO_FLOW]: ({actions}) => actions.openOnfidoFlow(),
    [R.GET_STATEMENT_PDF]: ({actions}) => actions.generateStatementPDF('202612'),
    [W.ADD_PAYMENT_CARD]: ({actions}) => actions.addSubscriptionPaymentCard(101, card),
    // Calls the same action as the next row. Only the currency differs, and without the override
    // both rows would send the same command, so that the wait for this one would never end well.
    [W.ADD_PAYMENT_CARD_SCA]: ({actions}) => actions.addBillingCardAndRequestPolicyOwnerChange(ID, {...card, currency: 'EUR'}),
    [W.ADD_BILLING_CARD_AND_REQUEST_WORKSPACE_OWNER_CHANGE]: ({actions}) => actions.addBillingCardAndRequestPolicyOwnerChange(ID, card),
    [W.UPDATE_BILLING_CARD_CURRENCY]: ({actions}) => actions.updateBillingCurrency('EUR', '123'),

    // Cards
    [S.ACTIVATE_PHYSICAL_LEDGERRA_CARD]: ({actions}) => actions.activatePhysicalLedgerraCard('1234', CARD),
    [S.REVEAL_LEDGERRA_CARD_DETAILS]: ({actions}) => actions.revealVirtualCardDetails(CARD, CODE),
    // The action takes the person and the address as one flat object, which is why the two
    // constants are spread together.
    [S.SET_PERSONAL_DETAILS_AND_REVEAL_LEDGERRA_CARD]: ({actions}) => actions.setPersonalDetailsAndRevealLedgerraCard({...holder, ...home}, CODE, 1, CARD),
    [R.OPEN_POLICY_COMPANY_CARDS_PAGE]: ({actions}) => actions.openPolicyCompanyCardsPage(ID, FUND),
    [R.OPEN_ASSIGN_FEED_CARD_PAGE]: ({actions}) => actions.openAssignFeedCardPage(ID, 'visa', FUND),
    [R.OPEN_POLICY_LEDGERRA_CARDS_PAGE]: ({actions}) => actions.openPolicyLedgerraCardsPage(ID, FUND),

    // Workspaces
    [R.OPEN_WORKSPACE_PLAN_PAGE]: ({actions}) => actions.OpenWorkspacePlanPage(ID),
    [R.OPEN_POLICY_WORKFLOWS_PAGE]: ({actions}) => actions.openPolicyWorkflowsPage(ID),
    [R.OPEN_POLICY_RECEIPT_PARTNERS_PAGE]: ({actions}) => actions.openPolicyReceiptPartnersPage(ID),
    [R.SYNC_POLICY_TO_QUICKBOOKS_ONLINE]: sync(QBO),
    [R.SYNC_POLICY_TO_XERO]: sync(XERO),
    [R.SYNC_POLICY_TO_NETSUITE]: sync(NETSUITE),
    [R.SYNC_POLICY_TO_SAGE_INTACCT]: sync(SAGE_INTACCT),
    [R.SYNC_POLICY_TO_QUICKBOOKS_DESKTOP]: sync(QBD),
    [S.CALCULATE_BILL_NUVO]: ({actions}) => actions.calculateBillNuvo(),
    [S.ACCEPT_SPOTNANA_TERMS]: ({actions}) => actions.acceptSpotnanaTerms(domainName, ID),

    // Chats and expenses
    [R.GET_OLDER_ACTIONS]: ({actions}) => actions.getOlderActions(ROOM, '1'),
    [R.GET_NEWER_ACTIONS]: ({actions}) => actions.getNewerActions(ROOM, '1'),
    [R.GET_REPORT_PRIVATE_NOTE]: ({actions}) => actions.getReportPrivateNote(ROOM),
    [R.SEARCH_FOR_REPORTS]: ({actions}) => actions.searchInServer('paper'),
    // The workspace ID is what tells this row from the one above: with it the same action looks
    // for rooms to mention, without it for reports.
    [R.SEARCH_FOR_ROOMS_TO_MENTION]: ({actions}) => actions.searchInServer('paper', ID),
    [R.GET_GUIDE_CALL_AVAILABILITY_SCHEDULE]: ({actions}) => actions.getGuideCallAvailabilitySchedule(ROOM),
    [R.GET_ROUTE]: route(CURRENT),
    [R.GET_ROUTE_FOR_DRAFT]: route(DRAFT),
    [R.GET_ROUTE_FOR_BACKUP]: route(BACKUP),
    [R.OPEN_UNREPORTED_EXPENSES_PAGE]: ({actions}) => actions.fetchUnreportedExpenses(0),
    // The computed hash is replaced by a fixed one, so that this search and the payment in the
    // next row speak of the same search.
    [R.SEARCH]: ({actions}) => query && actions.search({queryJSON: {...query, hash: HASH}}),
    [S.PAY_MONEY_REQUEST_ON_SEARCH]: ({actions}) =>
        actions.payMoneyRequestOnSearch(HASH, [{reportID: ROOM, amount: 100, paymentType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE}]),

    // The account
    [R.OPEN_PUBLIC_PROFILE_PAGE]: ({actions}) => actions.openPublicProfilePage(102),
    [R.GET_DOMAIN_VALIDATE_CODE]: ({actions}) => actions.getDomainValidationCode(DOMAIN, domainName),
    [R.GET_SAML_SETTINGS]: ({actions}) => actions.getSamlSettings(DOMAIN, domainName),
    [S.SET_VACATION_DELEGATE]: ({actions}) => actions.setVacationDelegate(MAYA, TOMAS),
    [S.LOCK_ACCOUNT]: ({actions}) => actions.lockAccount(),
    [S.TWO_FACTOR_AUTH_VALIDATE]: ({actions}) => actions.validateTwoFactorAuth(CODE, false),
    [S.MERGE_INTO_ACCOUNT_AND_LOGIN]: ({actions}) => actions.MergeIntoAccountAndLogin('maya@work.example', CODE, 101),
    // The last three rows sign in although Maya is signed in already. Rows run in the order in
    // which they are written, so these come after the rest, and a row added below them would run
    // on a device that has begun to sign in.
    [R.BEGIN_SIGNIN]: ({actions}) => actions.beginSignIn(MAYA),
    [R.SIGN_IN_WITH_SHORT_LIVED_AUTH_TOKEN]: ({actions}) => actions.signInWithShortLivedAuthToken('token'),
    [R.SIGN_IN_WITH_SUPPORT_AUTH_TOKEN]: ({actions}) => actions.signInWithSupportAuthToken('token'),
};

/** With the forms, which have marks of waiting too. */
async function readAll(device: Device): Promise<Records> {
    // A form that was never filled in gives undefined here. Its key is still in the result, in
    // each reading alike, so that the comparison before and after covers the same forms.
    const forms = Object.values(KORUNDKEYS.FORMS).map((key) => [key, device.app.Korund.get<unknown>(key)]);
    return {...(await device.readRecords()), ...Object.fromEntries(forms)};
}

/** The marks of waiting, which have such names as "isLoading", "isSavingSignerInformation" and "pendingAction". */
function findWaiting(value: unknown, path = ''): string[] {
    // Goes down through nested records and builds a dotted path on the way. With {account:
    // {isLoading: true, isSaving: false}} it calls itself for "account", then for
    // "account.isLoading" and "account.isSaving", and gives ['account.isLoading']. An empty record
    // gives an empty list.
    if (isRecord(value)) {
        return Object.entries(value).flatMap(([field, inner]) => findWaiting(inner, path ? `${path}.${field}` : field));
    }
    // Only truthy values count, so a mark that is false or has been cleared is no waiting. The
    // pattern is tied to the end of the path and \w doesn't match a dot, so the last name decides:
    // "form.isSavingSignerInformation" fits through "ing" and "SignerInformation". A word such as
    // "greeting" fits too, which is why the test compares with an earlier list instead of
    // expecting an empty one.
    return value && /(ing([A-Z]\w*)?|pendingAction)$/.test(path) ? [path] : [];
}

/** Keeps the requests of the table from the server. Gives those that have come, while `answer` says what comes back. */
function interceptRequests(answer: () => Promise<Response>): Set<string> {
    // The set is returned at once and filled later, as requests come in. The caller holds the same
    // set and may clear it between rounds.
    const received = new Set<string>();
    // Must be read before the replacement is set. Read afterwards, it would be the replacement
    // itself, and a request that isn't in the table would call itself without end.
    const send = jest.mocked(fetch).getMockImplementation();
    jest.mocked(fetch).mockImplementation(async (address, options) => {
        // Takes what stands between "api/" and the question mark, or the end of the address:
        // ".../api/Search?x=1" gives "Search". An address of another kind gives an empty name,
        // which is no key of the table, and is passed on.
        const command = /api\/([^?]*)/.exec(String(address))?.[1] ?? '';
        if (command in REQUESTS) {
            // Noted before the answer is asked for, since in the first round the answer never
            // comes and the wait in sendAll depends on this entry alone.
            received.add(command);
            return answer();
        }
        // Without an earlier implementation, or when it gives nothing, the caller gets the
        // response that stands for a network failure.
        return send?.(address, options) ?? Response.error();
    });
    return received;
}

/**
 * Runs the table from top to bottom. It works with both kinds of answer, because it waits for the
 * request to arrive and not for the action to finish.
 */
async function sendAll(device: Device, received: Set<string>): Promise<void> {
    // Without this the second round would find the commands of the first one, and the waits would
    // pass even if nothing were sent again.
    received.clear();
    for (const [command, act] of Object.entries(REQUESTS)) {
        // Not awaited, because an action that waits for its answer would hold up the whole table
        // in the first round.
        void act(device);
        // Waiting after each row keeps the requests apart, and a row that sends nothing or the
        // wrong command fails under its own name.
        await waitUntil(`${command} is sent`, () => received.has(command));
    }
}

// Goes through two rounds on one device. In the first the answers never come and the app is
// restarted, in the second they come at once. The limit of a minute leaves room for sending the
// whole table twice.
test('nothing waits for what was on its way when the app ended, and it can be asked for again', async () => {
    const device = await world.signIn('maya');
    const {Korund} = device.app;
    // The card has to be there before the snapshot. Otherwise it would show up as a difference
    // after the restart.
    await Korund.merge(KORUNDKEYS.CARD_LIST, {[CARD]: {cardID: CARD, state: CONST.LEDGERRA_CARD.STATE.NOT_ACTIVATED}});
    // The three route rows ask about this transaction, so its ID and theirs belong together.
    await Korund.set(memberKey(KORUNDKEYS.COLLECTION.TRANSACTION_DRAFT, '1'), anExpense(anExpenseReport(), {transactionID: '1'}));
    // Done before the snapshot, so that whatever it writes belongs to the state the later readings
    // are compared with.
    device.actions.clearPlaid();
    const before = await readAll(device);
    // A promise that never settles stands for an answer that is still on its way when the app
    // ends.
    let answer = () => new Promise<Response>(() => {});
    // Wrapped in a function so that the variable is read at each request. Passing the variable
    // itself would fix the first answer, and giving it a new value later would change nothing.
    const received = interceptRequests(() => answer());

    await sendAll(device, received);
    // Shows that the marks are really up before the restart. Without it the comparison below would
    // also hold if no action had ever shown that it waits. The number is a lower bound, so adding
    // rows doesn't break it.
    expect(findWaiting(await readAll(device)).length).toBeGreaterThan(30);
    await device.restart();
    const after = await readAll(device);
    // Compared with the list from before, not with an empty one, as some fields may match the
    // pattern without belonging to a request.
    expect(findWaiting(after)).toEqual(findWaiting(before));
    // A mark that is down says no more than none.
    expect(findDifferences(after, before).filter((line) => !line.endsWith(': false, not undefined'))).toEqual([
        expect.stringContaining(KORUNDKEYS.REPORT_NAVIGATION_LAST_SEARCH_QUERY),
        // The card may be active by now.
        expect.stringContaining('hasUnseenPIN: true'),
    ]);

    // The interceptor stays in place and from now on answers with success but without any data. A
    // mark must therefore come down because the request has ended, not because the server sends a
    // new value for it.
    answer = async () => new Response(JSON.stringify({jsonCode: 200}));
    // Covers the second half of the test's name: an action that still took itself for busy after
    // the restart would send nothing, and the wait for its command would fail.
    await sendAll(device, received);
    await device.settle();
    expect(findWaiting(await readAll(device))).toEqual(findWaiting(before));
}, 60_000);
