/*
 * Pins the exact text of addresses built by `ROUTES` and its helpers, and the warnings that
 * builders give for empty IDs. The builders in the table run while the file loads, before any test
 * starts, so their own warnings come before the second test sets its handler. That test then calls
 * builders again and reads what the handler received.
 */
import {appendParam, getAttachmentModalScreenRoute, ROUTES, setRouteWarningHandler} from '.';

/**
 * Action, type, transactionID and reportID, in the order in which the step builders take them. `as
 * const` makes it a tuple of fixed length, which TypeScript needs to spread it into separate
 * parameters.
 */
const STEP = ['edit', 'split', '1', '2'] as const;

// Mails, notifications and the classic app hold these addresses, so their form is fixed
test.each([
    [ROUTES.REPORT_WITH_ID.getRoute('123', '456', 'a&b', '/search'), 'r/123/456?referrer=a%26b&backTo=%2Fsearch'],
    [ROUTES.REPORT_WITH_ID.getRoute('', '456'), 'r/'],
    [ROUTES.EDIT_REPORT_FIELD_REQUEST.getRoute('1', 'A', 'x/y'), 'r/1/edit/policyField/A/x%2Fy'],
    [
        ROUTES.MONEY_REQUEST_UPGRADE.getRoute({
            action: 'create',
            iouType: 'submit',
            transactionID: '1',
            reportID: '2',
            shouldSubmitExpense: true,
            backTo: 'r/2',
        }),
        'create/submit/upgrade/1/2?shouldSubmitExpense=true&backTo=r%2F2',
    ],
    [ROUTES.MONEY_REQUEST_STEP_CATEGORY.getRoute(...STEP, 'r/2', '3'), 'edit/split/category/1/2/3?backTo=r%2F2'],
    [ROUTES.MONEY_REQUEST_RECEIPT_PREVIEW.getRoute('2', '1', 'edit', 'split'), 'edit/split/receipt/1/2?readonly=false'],
    [ROUTES.TRANSACTION_RECEIPT.getRoute('2', '1'), 'r/2/transaction/1/receipt?readonly=false'],
    [ROUTES.POLICY_ACCOUNTING.getRoute('A', undefined, 'xero'), 'workspaces/A/accounting'],
    [
        ROUTES.POLICY_ACCOUNTING.getRoute('A', 'xero', undefined, false),
        'workspaces/A/accounting?newConnectionName=xero&shouldDisconnectIntegrationBeforeConnecting=false',
    ],
    [ROUTES.REJECT_MONEY_REQUEST_REASON.getRoute('1', '2', encodeURIComponent('/r/2')), 'reject/1/2?backTo=%2Fr%2F2'],
    [getAttachmentModalScreenRoute('attachment', {source: '', reportID: '1'}), 'attachment'],
    [
        getAttachmentModalScreenRoute('attachment', {source: 'a', isAuthTokenRequired: false, originalFileName: 'a&isAuthTokenRequired=true'}),
        'attachment?source=a&originalFileName=a%26isAuthTokenRequired%3Dtrue',
    ],
    [appendParam('/address', 'state', 'A&B'), '/address?state=A%26B'],
    [appendParam('/address?state=CA&backTo=%2Fa%3Fstate%3DX', 'state', 'NY'), '/address?backTo=%2Fa%3Fstate%3DX&state=NY'],
])('%s', (path, expected) => {
    // The whole string is compared, so the order of the query parameters counts too.
    expect(path).toBe(expected);
});

test('a builder tells the log of each ID that is empty', () => {
    const warn = jest.fn();
    // The handler is one variable of the module, so every builder called from here on reports to
    // this mock.
    setRouteWarningHandler(warn);
    ROUTES.REPORT_WITH_ID.getRoute('');
    // Two empty IDs under one check give a single message.
    ROUTES.MONEY_REQUEST_STEP_SCAN.getRoute('edit', 'split', '', '');
    // Here each ID has its own check, so there are two messages, and undefined counts as empty
    // just like `''`.
    ROUTES.TRANSACTION_RECEIPT.getRoute('', undefined);
    // Leaving out the optional arguments must add no message.
    ROUTES.POLICY_ACCOUNTING.getRoute('A');
    // Only the first argument of each call is compared, so the details may change freely, but the
    // number and order of the messages may not.
    expect(warn.mock.calls.map(([message]) => message)).toEqual([
        'Invalid reportID is used to build the REPORT_WITH_ID route',
        'Invalid transactionID or reportID is used to build the MONEY_REQUEST_STEP_SCAN route',
        'Invalid reportID is used to build the TRANSACTION_RECEIPT route',
        'Invalid transactionID is used to build the TRANSACTION_RECEIPT route',
    ]);
});
