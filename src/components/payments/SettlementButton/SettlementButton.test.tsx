/*
 * Drives the settlement button and its wall in a test app, and checks which payment, approval,
 * route or queued command a press leads to. Each test starts with Ada signed in, a workspace that
 * can pay and a validated account; a test that needs something else signs in again or overwrites
 * the store before it draws. Navigation is watched before the press, as the steps are recorded
 * from then on. Menu entries act late, so the helpers wait for the menu to go before anything is
 * expected.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';
import type {ContextType} from 'react';
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {KYCWallContext} from '@/hooks/expenses/KYCWallContext';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {continueSetup} from '@/libs/actions/PaymentMethods';
import {ROUTES} from '@/ROUTES';
import {
    ADA,
    aDM,
    anExpense,
    anExpenseAction,
    anExpenseChat,
    anExpenseReport,
    anInvoice,
    anInvoiceRoom,
    anIOUReport,
    aWorkspace,
    BEN,
    signInWith,
} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {aPayingWorkspace, giveBankAccount, giveWallet, listQueuedCommands} from '../../../../tests/setup/payers';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {KYCWall} from '../KYCWall';
import {decide} from '../KYCWall/decide';
import {SettlementButton} from './SettlementButton';
import type {SettlementButtonProps} from './types';

const {ELSEWHERE, LEDGERRA, VBBA} = CONST.IOU.PAYMENT_TYPE;
const {BUSINESS_BANK_ACCOUNT, DEBIT_CARD, PERSONAL_BANK_ACCOUNT} = CONST.PAYMENT_METHODS;

// Without a validated account, every press except approving and paying elsewhere would end at the
// address check.
beforeEach(async () => {
    await startTestApp();
    await signInWith({workspaces: [aPayingWorkspace()], reports: [aDM(), anExpenseChat(), anInvoiceRoom()]}, ADA);
    await Korund.set(KORUNDKEYS.ACCOUNT, {validated: true});
});

/**
 * The given props are spread last, so a test can override the defaults here. The "$25" returns in
 * the button texts that are expected below.
 */
async function draw(props: Partial<SettlementButtonProps>) {
    const [onPress, confirmApproval] = [jest.fn(), jest.fn()];
    await renderInApp(
        <SettlementButton onPress={onPress} confirmApproval={confirmApproval} chatReportID={props.iouReport?.chatReportID} formattedAmount="$25" {...props} />,
    );
    return {onPress, confirmApproval};
}

/**
 * Lets the work that a click sets off finish, so that a test can look at the result right away.
 */
async function press(element: HTMLElement) {
    fireEvent.click(element);
    await settle();
}

const mainButton = () => screen.getByTestId('SettlementButton');
const enter = async (name: RegExp) => press(await screen.findByRole('menuitem', {name}));

/** An entry acts once the menu has gone. */
async function choose(name: RegExp) {
    // The entries carry shouldCallAfterModalHide, so their payment comes only after the menu has
    // closed. The query includes hidden elements, because a menu that is still closing may already
    // be hidden.
    await enter(name);
    await waitFor(() => expect(screen.queryByRole('menu', {hidden: true})).toBeNull());
    await settle();
}

describe('in a workspace with a bank account', () => {
    // Each row holds the entry, the expected calls of onPress and the number of approvals. The
    // false is payAsBusiness: it stays false even for "as a business", since that argument matters
    // for invoices and this is an expense report.
    test.each([
        [/^Approve/, [], 1],
        [/as a business/, [[VBBA, false]], 0],
        [/as paid/, [[ELSEWHERE, false]], 0],
    ])('the entry %s does that and nothing else', async (name, payments, approvals) => {
        const {onPress, confirmApproval} = await draw({iouReport: anExpenseReport(), shouldShowApproveButton: true});
        await press(screen.getByTestId('SettlementButton-menu'));
        await choose(name);
        // Comparing the whole list of calls also catches a second payment, or one that comes along
        // with an approval.
        expect(onPress.mock.calls).toEqual(payments);
        expect(confirmApproval).toHaveBeenCalledTimes(approvals);
    });

    // Hidden payment options together with a shown approval leave approving as the only option, so
    // the main button stands for it.
    test('a button that only approves pays nothing', async () => {
        const {onPress, confirmApproval} = await draw({iouReport: anExpenseReport(), shouldShowApproveButton: true, shouldHidePaymentOptions: true});
        await press(mainButton());
        expect([onPress.mock.calls.length, confirmApproval.mock.calls.length]).toEqual([0, 1]);
    });

    // With nothing remembered, the business account comes first and its last four digits make the
    // second line. Once "as paid" has been used, that option moves to the front, and having no
    // description it shows its own text alone.
    test('the button names the account it pays from, and then stands for the way that was used last', async () => {
        const {onPress} = await draw({iouReport: anExpenseReport()});
        expect(mainButton().textContent).toBe('Pay $25Bank account • 4821');
        await press(screen.getByTestId('SettlementButton-menu'));
        await choose(/as paid/);
        expect(mainButton().textContent).toBe('Mark $25 as paid');
        await press(mainButton());
        // One call comes from the menu and one from the main button, which by then stands for the
        // same way.
        expect(onPress.mock.calls.map(([type]) => type)).toEqual([ELSEWHERE, ELSEWHERE]);
    });

    // Without an account, the business option is offered only to those who may connect one. An
    // admin therefore still has it in front and is led to the bank account setup, while a plain
    // user is left with paying elsewhere.
    test.each([
        ['an admin connects one first', CONST.POLICY.ROLE.ADMIN, [], [expect.stringMatching(/^bank-account/)]],
        ['others pay elsewhere', CONST.POLICY.ROLE.USER, [[ELSEWHERE, false]], []],
    ])('where there is no account yet, %s', async (_, role, payments, route) => {
        const employeeList = {[ADA.login]: {email: ADA.login, role}};
        await signInWith({workspaces: [aPayingWorkspace({achAccount: undefined, employeeList})], reports: [anExpenseChat()]}, ADA);
        // Set again after the new sign-in, so that the address check cannot be what stops the
        // press.
        await Korund.set(KORUNDKEYS.ACCOUNT, {validated: true});
        const {steps} = watchNavigation();
        const {onPress} = await draw({iouReport: anExpenseReport()});
        await press(mainButton());
        expect([onPress.mock.calls, steps]).toEqual([payments, route]);
    });

    // The check sits between paying elsewhere and the wall, so the business account in front leads
    // to the verify page and onPress is never reached.
    test('an address that is not confirmed moves no money', async () => {
        await Korund.set(KORUNDKEYS.ACCOUNT, {validated: false});
        const {steps} = watchNavigation();
        const {onPress} = await draw({iouReport: anExpenseReport()});
        await press(mainButton());
        expect(onPress).not.toHaveBeenCalled();
        expect(steps).toEqual([ROUTES.REPORT_VERIFY_ACCOUNT.getRoute(anExpenseReport().reportID)]);
    });
});

// In USD the wallet is the first option. JPY is not supported for reimbursement, so the wallet
// drops out and paying elsewhere moves up to the main button.
test.each([
    ['with a wallet', giveWallet, 'USD', LEDGERRA],
    ['in a currency that the wallet does not take', giveWallet, 'JPY', ELSEWHERE],
])('a debt %s', async (_, prepare, currency, type) => {
    await prepare();
    const {onPress} = await draw({iouReport: anIOUReport(), currency});
    await press(mainButton());
    expect(onPress.mock.calls).toEqual([[type, false]]);
});

// Having a bank account but no wallet leads to the page that enables payments. Having neither
// opens the wall's menu, and no route is taken.
test.each([
    ['wallet to the way to one', giveBankAccount, [ROUTES.ENABLE_PAYMENTS]],
    ['account to the choice of one', async () => {}, []],
])('who has no %s is led there', async (_, prepare, route) => {
    await prepare();
    const {steps} = watchNavigation();
    const {onPress} = await draw({iouReport: anIOUReport()});
    expect(mainButton().textContent).toBe('Pay $25Wallet');
    await press(mainButton());
    expect([onPress.mock.calls, steps]).toEqual([[], route]);
    // Either a route or a menu is expected, never both: with a route there are no entries, without
    // one there are the two kinds of account.
    expect(screen.queryAllByRole('menuitem').length).toBe(route.length ? 0 : 2);
});

describe('a debt can be paid through a workspace whose account the payer manages', () => {
    const debt = anIOUReport({managerID: ADA.accountID});
    /** Without Maya, to whom the money is owed. */
    const strangers = aPayingWorkspace({employeeList: {[ADA.login]: {email: ADA.login, role: CONST.POLICY.ROLE.ADMIN}}});

    // Workspaces are listed after the wallet and paying elsewhere, so they take the main button
    // only when one is remembered.
    test('but not by the first press', async () => {
        await draw({iouReport: debt});
        expect(mainButton().textContent).toBe('Pay $25Wallet');
    });

    // The command depends on whether the person who is owed already belongs to the workspace: a
    // member's debt is simply moved, a stranger is invited along with it.
    test.each([
        ['a member', aPayingWorkspace(), ['MoveIOUReportToExistingPolicy']],
        ['somebody who is invited by that', strangers, ['MoveIOUReportToPolicyAndInviteSubmitter']],
    ])('to %s', async (_, workspace, commands) => {
        await signInWith({workspaces: [workspace], reports: [aDM(), anExpenseChat(), debt]}, ADA);
        // Being offline keeps the commands in the queue, where they can be read.
        await Korund.multiSet({[KORUNDKEYS.ACCOUNT]: {validated: true}, [KORUNDKEYS.NETWORK]: {isOffline: true}});
        const {steps} = watchNavigation();
        await draw({iouReport: debt});
        await press(screen.getByTestId('SettlementButton-menu'));
        await choose(/via Studio/);
        expect(listQueuedCommands()).toEqual(commands);
        // Only the shape of the route is checked, a report with a numeric ID.
        await waitFor(() => expect(steps).toEqual([expect.stringMatching(/^r\/\d+$/)]));
    });

    test('unless the payer has spent something too, which nobody can take along into a new workspace', async () => {
        // The negative spend and Ada as the actor make this her own expense inside the debt that
        // she is to pay.
        const own = anExpense(debt, {spend: -500});
        const actions = {[debt.reportID]: [anExpenseAction(own, {actorAccountID: ADA.accountID})]};
        await signInWith({workspaces: [strangers], reports: [aDM(), debt], expenses: [own], actions}, ADA);
        await draw({iouReport: debt});
        await press(screen.getByTestId('SettlementButton-menu'));
        // The workspace that was offered for a plain debt is gone, and only the two general ways
        // are left.
        expect((await screen.findAllByRole('menuitem')).map(({textContent}) => textContent)).toEqual([
            expect.stringMatching(/wallet/),
            expect.stringMatching(/as paid/),
        ]);
    });
});

// Each row holds the payer, the way and the arguments of onPress. In the first, 7 is the ID of the
// bank account that was set up; paying elsewhere names no method, so its call ends after
// payAsBusiness.
test.each([
    [/as an individual/, /^Checking/, [LEDGERRA, false, 7, PERSONAL_BANK_ACCOUNT]],
    [/as a business/, /as paid/, [ELSEWHERE, true]],
])('an invoice asks as whom and how: %s, %s', async (payer, way, payment) => {
    await giveBankAccount();
    const {onPress} = await draw({iouReport: anInvoice()});
    await press(mainButton());
    // Opens a submenu and pays nothing yet. The menu stays open, so waiting for it to go, as
    // choose does, would fail here.
    await enter(payer);
    expect(onPress).not.toHaveBeenCalled();
    await choose(way);
    expect(onPress.mock.calls).toEqual([payment]);
});

describe('the wall', () => {
    const nothing = async () => {};
    const debt = {iouReport: anIOUReport()};
    const policy = aWorkspace();

    // Each row holds the store's setup, the wall's props, what the trigger was called with, and
    // the verdict. For example, asking for a debit card while only a bank account is there gives
    // setUp for the card, whereas asking for the bank account passes.
    test.each([
        ['no method: asks for one', nothing, debt, {}, {next: 'askForMethod'}],
        ['no method, and no cards', nothing, {...debt, shouldIncludeDebitCard: false}, {}, {next: 'setUp', paymentMethod: PERSONAL_BANK_ACCOUNT}],
        ['no method, on the wallet page', nothing, {source: CONST.KYC_WALL_SOURCE.ENABLE_WALLET}, {}, {next: 'setUp', paymentMethod: PERSONAL_BANK_ACCOUNT}],
        ['no wallet yet', giveBankAccount, debt, {}, {next: 'activateWallet'}],
        ['a workspace needs no wallet', giveBankAccount, debt, {policy}, {next: 'setUp', policy}],
        ['the account that is there', giveWallet, debt, {paymentMethod: PERSONAL_BANK_ACCOUNT}, {next: 'pass'}],
        ['another method', giveWallet, debt, {paymentMethod: DEBIT_CARD}, {next: 'setUp', paymentMethod: DEBIT_CARD}],
    ])('%s', async (_, prepare, wall, params, verdict) => {
        await prepare();
        // The decision is called directly with no wall drawn, so these rows need only the store.
        expect(decide(wall, params)).toEqual(verdict);
    });

    test('its menu closes at a second press, and a business account makes the workspace that will pay', async () => {
        const {steps} = watchNavigation();
        await signInWith({workspaces: [], reports: [aDM(), debt.iouReport]}, BEN);
        await Korund.set(KORUNDKEYS.NETWORK, {isOffline: true});
        await renderInApp(
            <KYCWall {...debt} onSuccessfulKYC={nothing}>
                {(triggerKYCFlow, anchorRef) => <Button ref={anchorRef} text="Pay" onPress={() => triggerKYCFlow()} />}
            </KYCWall>,
        );
        const pay = screen.getByRole('button', {name: 'Pay'});
        await press(pay);
        expect((await screen.findAllByRole('menuitem')).map(({textContent}) => textContent)).toEqual(['Personal bank account', 'Business bank account']);
        // The same button that opened the menu has to close it and not open it anew.
        await press(pay);
        await waitFor(() => expect(screen.queryByRole('menu', {hidden: true})).toBeNull());

        await press(pay);
        await choose(/Business/);
        // The order counts: the workspace has to exist before the debt can be moved into it.
        expect(listQueuedCommands()).toEqual(['CreateWorkspace', 'MoveIOUReportToPolicyAndInviteSubmitter']);
        // The route to the moved report comes first and the bank account setup is opened on top of
        // it.
        expect(steps).toEqual([expect.stringMatching(/^r\/\d+\/\d+/), expect.stringMatching(/^bank-account/)]);
    });

    // Both rows ask to pay and then get a wallet. Only the payer who chose to add an account is
    // paid for; closing the menu drops the waiting payment, even though an account turns up later.
    test.each([
        ['who closes the menu has let it go', async () => fireEvent.keyDown(document.body, {key: 'Escape'}), []],
        ['who goes to add one pays from it', () => choose(/Personal/), [[LEDGERRA, undefined]]],
    ])('a payment waits for an account only while its payer adds it: %s', async (_, goOn, payments) => {
        // The test holds the ref itself, so that the wall and continueSetup below share the same
        // waiting payment.
        const waitingWall: ContextType<typeof KYCWallContext> = {current: null};
        watchNavigation();
        const onSuccessfulKYC = jest.fn();
        await renderInApp(
            <KYCWallContext value={waitingWall}>
                <KYCWall {...debt} onSuccessfulKYC={onSuccessfulKYC}>
                    {(triggerKYCFlow, anchorRef) => <Button ref={anchorRef} text="Pay" onPress={() => triggerKYCFlow({iouPaymentType: LEDGERRA})} />}
                </KYCWall>
            </KYCWallContext>,
        );
        await press(screen.getByRole('button', {name: 'Pay'}));
        await goOn();
        await waitFor(() => expect(screen.queryByRole('menu', {hidden: true})).toBeNull());
        // The wallet has to be there before the setup continues, as it is what the waiting payment
        // needs.
        await giveWallet();
        continueSetup(waitingWall, ROUTES.ENABLE_PAYMENTS);
        await settle();
        expect(onSuccessfulKYC.mock.calls).toEqual(payments);
    });

    // The open account belongs to workspace OTHER and the report does not, so the verdict is to
    // set up a business account and not to pass.
    test("another workspace's open account does not pay this one's reports", async () => {
        await signInWith({workspaces: [policy]}, ADA);
        await Korund.set(KORUNDKEYS.REIMBURSEMENT_ACCOUNT, {achData: {policyID: 'OTHER', state: CONST.BANK_ACCOUNT.STATE.OPEN}});
        expect(decide({iouReport: anExpenseReport()}, {iouPaymentType: VBBA})).toEqual({next: 'setUp', paymentMethod: BUSINESS_BANK_ACCOUNT});
    });
});
