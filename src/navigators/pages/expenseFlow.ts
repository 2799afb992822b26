/*
 * Maps the steps of creating or editing an expense to pages, with a module for each kind of step.
 * Unlike most neighbouring tables, the entries give later an async function that awaits the module
 * and returns the component itself. The first steps therefore do not wait for code that a later
 * step needs, such as tax or distance.
 */
import {SCREENS} from '@/SCREENS';
import {later, type PageTable} from '../laterPage';

/**
 * Brings both the start page and the page that redirects to it.
 */
const loadStart = () => import('@/pages/expenseFlow/start');
const loadAmount = () => import('@/pages/expenseFlow/amount');
const loadParticipants = () => import('@/pages/expenseFlow/participants');
/**
 * Date, description and merchant share this module, so opening one of them makes the other two
 * available.
 */
const loadFields = () => import('@/pages/expenseFlow/fields');
// With the card and the view of what it makes: they have to be there when the first expense is made offline.
const loadConfirmation = async () =>
    (await Promise.all([import('@/pages/expenseFlow/confirmation'), import('@/components/expenses/previews'), import('@/components/expenses/view')]))[0];
/**
 * Choosing a report while creating an expense and changing it afterwards are two components of
 * this module.
 */
const loadReport = () => import('@/pages/expenseFlow/report');
/**
 * The sender and company details steps come from here.
 */
const loadInvoice = () => import('@/pages/expenseFlow/invoice');
const loadAttendees = () => import('@/pages/expenseFlow/attendees');
const loadUpgrade = () => import('@/pages/expenseFlow/upgrade');

/**
 * Also holds SetDefaultWorkspacePage, which is registered under its own screen.
 */
const loadCategory = () => import('@/pages/expenseFlow/category');
const loadTag = () => import('@/pages/expenseFlow/tag');
/**
 * The tax rate and the tax amount are separate steps from the same module.
 */
const loadTax = () => import('@/pages/expenseFlow/tax');
/**
 * Covers the start page for distance expenses as well as the steps for distance, manual distance,
 * rate and waypoints.
 */
const loadDistance = () => import('@/pages/expenseFlow/distance');

/**
 * Reading the component as a property lets the compiler check its name against the module. Both
 * confirmation entries go through loadConfirmation, so they wait for the previews and the view
 * too, and a failed import of any of the three fails the whole load. The HOLD and REJECT screens
 * of the same MONEY_REQUEST group are registered in expenseReport.ts.
 */
export const EXPENSE_FLOW_PAGES: PageTable = {
    [SCREENS.MONEY_REQUEST.START]: later(async () => (await loadStart()).IOURequestRedirectToStartPage),
    [SCREENS.MONEY_REQUEST.CREATE]: later(async () => (await loadStart()).IOURequestStartPage),
    [SCREENS.MONEY_REQUEST.STEP_AMOUNT]: later(async () => (await loadAmount()).IOURequestStepAmount),
    [SCREENS.MONEY_REQUEST.STEP_PARTICIPANTS]: later(async () => (await loadParticipants()).IOURequestStepParticipants),
    [SCREENS.MONEY_REQUEST.STEP_DATE]: later(async () => (await loadFields()).IOURequestStepDate),
    [SCREENS.MONEY_REQUEST.STEP_DESCRIPTION]: later(async () => (await loadFields()).IOURequestStepDescription),
    [SCREENS.MONEY_REQUEST.STEP_MERCHANT]: later(async () => (await loadFields()).IOURequestStepMerchant),
    [SCREENS.MONEY_REQUEST.STEP_CONFIRMATION]: later(async () => (await loadConfirmation()).IOURequestStepConfirmation),
    [SCREENS.MONEY_REQUEST.STEP_CONFIRMATION_VERIFY_ACCOUNT]: later(async () => (await loadConfirmation()).MoneyRequestStepConfirmationVerifyAccountPage),
    [SCREENS.MONEY_REQUEST.STEP_REPORT]: later(async () => (await loadReport()).IOURequestStepReport),
    [SCREENS.MONEY_REQUEST.EDIT_REPORT]: later(async () => (await loadReport()).IOURequestEditReport),
    [SCREENS.MONEY_REQUEST.STEP_SEND_FROM]: later(async () => (await loadInvoice()).IOURequestStepSendFrom),
    [SCREENS.MONEY_REQUEST.STEP_COMPANY_INFO]: later(async () => (await loadInvoice()).IOURequestStepCompanyInfo),
    [SCREENS.MONEY_REQUEST.ATTENDEE]: later(async () => (await loadAttendees()).IOURequestStepAttendees),
    [SCREENS.MONEY_REQUEST.STEP_UPGRADE]: later(async () => (await loadUpgrade()).IOURequestStepUpgrade),
    [SCREENS.MONEY_REQUEST.STEP_CATEGORY]: later(async () => (await loadCategory()).IOURequestStepCategory),
    [SCREENS.MONEY_REQUEST.SET_DEFAULT_WORKSPACE]: later(async () => (await loadCategory()).SetDefaultWorkspacePage),
    [SCREENS.MONEY_REQUEST.STEP_TAG]: later(async () => (await loadTag()).IOURequestStepTag),
    [SCREENS.MONEY_REQUEST.STEP_TAX_RATE]: later(async () => (await loadTax()).IOURequestStepTaxRatePage),
    [SCREENS.MONEY_REQUEST.STEP_TAX_AMOUNT]: later(async () => (await loadTax()).IOURequestStepTaxAmountPage),
    [SCREENS.MONEY_REQUEST.DISTANCE_CREATE]: later(async () => (await loadDistance()).DistanceRequestStartPage),
    [SCREENS.MONEY_REQUEST.STEP_DISTANCE]: later(async () => (await loadDistance()).IOURequestStepDistance),
    [SCREENS.MONEY_REQUEST.STEP_DISTANCE_MANUAL]: later(async () => (await loadDistance()).IOURequestStepDistanceManual),
    [SCREENS.MONEY_REQUEST.STEP_DISTANCE_RATE]: later(async () => (await loadDistance()).IOURequestStepDistanceRate),
    [SCREENS.MONEY_REQUEST.STEP_WAYPOINT]: later(async () => (await loadDistance()).IOURequestStepWaypoint),
};
