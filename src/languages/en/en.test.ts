import {CONST} from '@/CONST';
import {en} from '.';

describe('English texts that depend on their values', () => {
    const {spreadsheet, iou, workspaceActions, violations, workspace, businessInfoStep, newRoomPage, smsDeliveryFailurePage} = en;
    const validationFailed = smsDeliveryFailurePage.validationFailed;

    it.each([
        [spreadsheet.importMembersSuccessfulDescription({added: 1, updated: 2}), '1 member added, 2 members updated.'],
        [spreadsheet.importMembersSuccessfulDescription({added: 0, updated: 0}), 'No members have been added or updated.'],
        [iou.expenseCountWithStatus({scanningReceipts: 2}).other(3), '3 expenses (2 scanning)'],
        [iou.expenseCountWithStatus({scanningReceipts: 1, pendingReceipts: 1}).one, '1 expense (1 scanning, 1 pending)'],
        [validationFailed({timeData: {days: 1, minutes: 5}}), 'Hold tight! You need to wait 1 day and 5 minutes before trying to validate your number again.'],
        [
            validationFailed({timeData: {days: 2, hours: 1, minutes: 3}}),
            'Hold tight! You need to wait 2 days, 1 hour, and 3 minutes before trying to validate your number again.',
        ],
        [validationFailed(), 'Please wait a moment before trying again.'],
        [workspaceActions.updateTax({taxName: 'VAT', updatedField: 'enabled', oldValue: false}), 'enabled the tax "VAT"'],
        [workspaceActions.updateTax({taxName: 'VAT', updatedField: 'colour'}), ''],
        [
            workspaceActions.changedSubmitsToDefault({members: 'Ann', approver: '', wasDefaultApprover: true}),
            'changed the approval workflow for Ann to submit reports to the default approver (previously default approver)',
        ],
        [violations.rter({isTransactionOlderThan7Days: true, isAdmin: true}), ''],
        [
            violations.prohibitedExpense({prohibitedExpenseTypes: ['alcohol', 'hotelIncidentals', 'yachts']}),
            'Prohibited expense: alcohol, hotel incidentals, yachts',
        ],
        [violations.modifiedAmount({type: 'card', displayPercentVariance: 5}), 'Amount greater than card transaction'],
        [workspace.accounting.disconnectPrompt(), 'Are you sure you want to disconnect this integration?'],
        [workspace.accounting.disconnectPrompt({connectionName: CONST.POLICY.CONNECTIONS.NAME.XERO}), 'Are you sure you want to disconnect Xero?'],
        [workspace.new.myGroupWorkspace({}), 'My Group Workspace'],
        [workspace.new.workspaceName({userName: 'Ann', workspaceNumber: 2}), "Ann's Workspace 2"],
        [businessInfoStep.error.taxIDEIN('FR'), 'Please provide a valid EU VAT number'],
        [newRoomPage.renamedRoomAction({oldName: '#a', newName: '#b', actorName: ''}), 'renamed this room to "#b" (previously "#a")'],
        [iou.payerPaidAmount('', ''), 'paid'],
    ])('%#: %s', (text, expected) => {
        expect(text).toBe(expected);
    });

    it('joins the names of an approval workflow without a comma before "and"', () => {
        const {one, other} = workspaceActions.removedFromApprovalWorkflow({submittersNames: ['A', 'B', 'C']});
        expect(one).toContain("from A, B and C's approval workflow and");
        expect(other).toContain("from A, B and C's approval workflows and");
    });

    it('encodes what people named, so that it cannot change the markup', () => {
        const text = iou.movedAction({
            shouldHideMovedReportUrl: true,
            movedReportUrl: '',
            newParentReportUrl: 'https://a.example/?a=1&b="2"',
            toPolicyName: '<b>Tom & Jerry</b>',
        });
        expect(text).toBe('moved this report to the <a href="https://a.example/?a=1&amp;b=&quot;2&quot;">&lt;b&gt;Tom &amp; Jerry&lt;/b&gt;</a> workspace');
    });
});

describe('texts of several lines', () => {
    const {tasks, messages} = en.onboarding;

    it('start at the margin and end with their last word', () => {
        expect(en.delegate.noAccessMessage).toBe("As a copilot, you don't have access to\nthis page. Sorry!");
        expect(en.testDrive.employeeInviteMessage({name: 'Ann'})).toMatch(
            /^# Ann invited you to test drive Ledgerra\nHey! .*\n\nHere’s a \*test receipt\* to show you how it works:$/,
        );
        expect(messages.onboardingManageTeamMessage().split('\n')).toHaveLength(2);
        expect(tasks.reviewWorkspaceSettings.description({workspaceSettingsLink: 'x'}).split('\n')).toEqual([
            "Here's how to review and update your workspace settings:",
            '1. Click Workspaces.',
            '2. Select your workspace.',
            '3. Review and update your settings.',
            '[Go to your workspace.](x)',
        ]);
    });

    it('show a video only for the accounting systems that have one', () => {
        const {description} = tasks.addAccountingIntegration;
        const withVideo = description({integrationName: 'Xero', workspaceAccountingLink: 'x'});
        expect(withVideo).toMatch(/^Connect to Xero for automatic/);
        expect(withVideo).toContain(`[Take me to accounting](x).\n\n![Connect to Xero](${CONST.CLOUDFRONT_URL}/`);
        const withoutVideo = description({integrationName: CONST.ONBOARDING_ACCOUNTING_MAPPING.other, workspaceAccountingLink: 'x'});
        expect(withoutVideo).toMatch(/^Connect your accounting software for automatic/);
        expect(withoutVideo.endsWith('[Take me to accounting](x).')).toBe(true);
    });
});
