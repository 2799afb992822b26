import type {Policy, Report, ReportAction, Transaction} from '@/types';
import type {Dice} from '../chains/runChains';
import {loadEditActions} from '../money/editWays';
import {loadRoomActions} from '../roomActions';
import type {TestDevice} from '../TestDevice';
import {loadTaskActions} from '../taskActions';
import type {TestWorld} from '../testWorld';

/** The actions, and the rules by which the app offers them. Each device has its own. */
export const loadBookActions = () => ({
    ...loadRoomActions(),
    ...loadTaskActions(),
    ...loadEditActions(),
    coding: require('@/libs/actions/Policy/coding') as typeof import('@/libs/actions/Policy/coding'),
    features: require('@/libs/actions/Policy/features') as typeof import('@/libs/actions/Policy/features'),
    people: require('@/libs/actions/Policy/people') as typeof import('@/libs/actions/Policy/people'),
    rules: {
        ...(require('@/libs/model/ReportUtils') as typeof import('@/libs/model/ReportUtils')),
        ...(require('@/libs/model/PaymentUtils') as typeof import('@/libs/model/PaymentUtils')),
        ...(require('@/libs/model/MergeTransactionUtils') as typeof import('@/libs/model/MergeTransactionUtils')),
        ...(require('@/libs/model/ReportPrimaryActionUtils') as typeof import('@/libs/model/ReportPrimaryActionUtils')),
        ...(require('@/libs/model/ReportSecondaryActionUtils') as typeof import('@/libs/model/ReportSecondaryActionUtils')),
    },
    settings: require('@/libs/actions/Policy/rules') as typeof import('@/libs/actions/Policy/rules'),
    startExpenseJudge: (require('@/libs/services/ExpenseJudge') as typeof import('@/libs/services/ExpenseJudge')).startExpenseJudge,
    updateDisplayName: (require('@/libs/actions/User/profile/personalDetails') as typeof import('@/libs/actions/User/profile/personalDetails'))
        .updateDisplayName,
    updateGeneralSettings: (require('@/libs/actions/Policy/profile') as typeof import('@/libs/actions/Policy/profile')).updateGeneralSettings,
    sight: require('../inboxSight') as typeof import('../inboxSight'),
    findPlace: (require('@/libs/actions/IOU/editExpense/place') as typeof import('@/libs/actions/IOU/editExpense/place')).findPlace,
});

export type Actions = ReturnType<typeof loadBookActions>;
export type World = TestWorld<Actions>;
export type Device = TestDevice<Actions>;

export type Expense = {transaction: Transaction; transactionID: string; action: ReportAction; threadID: string; report: Report | undefined};

/** What somebody has before them, on their own device. */
export type Scene = {
    world: World;
    device: Device;
    others: Device[];
    dice: Dice;
    policy: Policy;
    /** The newest, in an order that the dice have made. */
    reports: Report[];
    expenses: Expense[];
    /** Of every kind, reports and threads too. */
    chats: Report[];
};

/** Something that the person may do. It gives nothing when their device, as it is now, wouldn't offer that. */
export type Step = (scene: Scene) => (() => unknown) | false | undefined;

/** Rules that a workspace has for its reports are those of the report's own. */
export const findPolicyOf = ({device: {app}}: Scene, report: Report | undefined) =>
    app.Korund.get(app.memberKey(app.KORUNDKEYS.COLLECTION.POLICY, report?.policyID ?? ''));

export const anAmount = (dice: Dice) => 1 + dice.roll(9999);
