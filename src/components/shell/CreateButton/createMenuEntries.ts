import {CONST} from '@/CONST';
import {getIconForAction, startFlow} from '@/components/chat/startFlow';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {createLateModule} from '@/hooks/react/useLateModule';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {PlainTranslationKey} from '@/languages';
import type {IOUType} from '@/libs/actions/IOU';
import {clearOutTaskInfoAndNavigate} from '@/libs/actions/Task';
import {canSendInvoice, getActivePolicies, getGroupPaidPoliciesWithExpenseChatEnabled, isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {generateReportID} from '@/libs/model/ReportUtils';
import {hasSeenTourSelector} from '@/libs/model/UserUtils';
import {Navigation} from '@/libs/Navigation';
import {getCurrentUserEmail} from '@/libs/records/currentUser';
import {getAllPolicies} from '@/libs/records/policies';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';

const {TYPE} = CONST.IOU;

const testDrive = createLateModule(() => import('@/libs/actions/OnboardingFlow/testDrive'));

/** What may have to ask the user first, which the menu does. */
export type CreateMenuTools = {
    createReport: () => void;
    /** Somebody who acts for another may be barred from paying. */
    asDecider: (start: () => void) => void;
};

export type CreateMenuEntry = {
    icon: PopoverMenuItem['icon'];
    text: PlainTranslationKey;
    /** Runs inside a computation, so it may look records up. Without it the entry is always there. */
    isOffered?: (isRestrictedToPreferredPolicy: boolean) => boolean;
    /** A visitor without an account is asked to sign in instead. */
    start: (tools: CreateMenuTools) => void;
};

/** Where the expense goes is asked later, so it begins on a report that does not exist. */
const begin = (iouType: IOUType) => () => startFlow((flows) => flows.startMoneyRequest(iouType, generateReportID()));

const allowsMoneyBetweenPeople = (isRestrictedToPreferredPolicy: boolean) => !isRestrictedToPreferredPolicy;

/** The workspace in whose name this person travels. Its own pages are for admins only, so members book from here. */
function findTravelPolicy(): Policy | undefined {
    const policies = getActivePolicies(getAllPolicies(), getCurrentUserEmail()).filter(
        (policy) => isPaidGroupPolicy(policy) && (policy.isTravelEnabled || policy.travelSettings?.hasAcceptedTerms),
    );
    return policies.find(({id}) => id === Korund.get(KORUNDKEYS.NVP_ACTIVE_POLICY_ID)) ?? policies[0];
}

/** What the create button offers, from top to bottom. */
export const CREATE_MENU_ENTRIES: readonly CreateMenuEntry[] = [
    {icon: getIconForAction(TYPE.CREATE), text: 'iou.createExpense', start: begin(TYPE.CREATE)},
    {icon: 'Location', text: 'iou.trackDistance', start: () => startFlow((flows) => flows.startDistanceRequest(TYPE.CREATE, generateReportID()))},
    {icon: getIconForAction(TYPE.SPLIT), text: 'expenseEntry.splitExpense', isOffered: allowsMoneyBetweenPeople, start: begin(TYPE.SPLIT)},
    {
        icon: getIconForAction(TYPE.SEND),
        text: 'expenseEntry.paySomeone',
        isOffered: allowsMoneyBetweenPeople,
        start: ({asDecider}) => asDecider(begin(TYPE.PAY)),
    },
    {
        icon: 'InvoiceGeneric',
        text: 'expenseEntry.sendInvoice',
        isOffered: () => canSendInvoice(getAllPolicies(), getCurrentUserEmail()),
        start: begin(TYPE.INVOICE),
    },
    {
        icon: 'Document',
        text: 'report.newReport.createReport',
        isOffered: () => getGroupPaidPoliciesWithExpenseChatEnabled(getAllPolicies()).length > 0,
        start: ({createReport}) => createReport(),
    },
    {icon: 'ChatBubble', text: 'sidebarScreen.fabNewChat', start: () => Navigation.navigate(ROUTES.NEW)},
    {icon: 'Task', text: 'newTaskPage.assignTask', start: () => clearOutTaskInfoAndNavigate()},
    {
        icon: 'Luggage',
        text: 'travel.header',
        isOffered: () => !!findTravelPolicy(),
        start: () => Navigation.navigate(ROUTES.TRAVEL_MY_TRIPS.getRoute(findTravelPolicy()?.id)),
    },
    {
        icon: 'Car',
        text: 'testDrive.quickAction.takeATwoMinuteTestDrive',
        // Whoever signed up long ago has no such record, and knows the app.
        isOffered: () =>
            Korund.get(KORUNDKEYS.NVP_ONBOARDING)?.hasCompletedGuidedSetupFlow !== undefined && !hasSeenTourSelector(Korund.get(KORUNDKEYS.NVP_ONBOARDING)),
        start: () => void testDrive.load().then((loaded) => loaded?.startOwnTestDrive()),
    },
];
