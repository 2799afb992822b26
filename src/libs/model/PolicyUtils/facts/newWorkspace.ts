import {CONST} from '@/CONST';
import {buildDefaultSpendGroups} from '@/libs/model/CategoryUtils/facts/spendGroups';
import type {CustomUnit, IntroSelected, Maybe, OnboardingPurpose, Policy, PolicyCategories} from '@/types';

// What a workspace begins with, on the device and on the server.

const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, FIELDS, MORE_FEATURES, ROLE, TYPE} = CONST.POLICY;

/** Who comes to track expenses of their own needs no approval. */
const CHOICES_WITH_WORKFLOWS: ReadonlyArray<OnboardingPurpose> = [CONST.ONBOARDING_CHOICES.MANAGE_TEAM, CONST.ONBOARDING_CHOICES.LOOKING_AROUND];

/** The features that are a plain switch of the first plan. */
const FEATURES_TO_CHOOSE = [
    MORE_FEATURES.ARE_CATEGORIES_ENABLED,
    MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED,
    MORE_FEATURES.ARE_CONNECTIONS_ENABLED,
    MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED,
    MORE_FEATURES.ARE_INVOICES_ENABLED,
    MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED,
    MORE_FEATURES.ARE_TAGS_ENABLED,
    MORE_FEATURES.ARE_WORKFLOWS_ENABLED,
] as const;

export type ChosenFeature = {id: string; enabled: boolean};

export type WorkspaceBasics = Pick<Policy, 'id' | 'name' | 'customUnits' | 'outputCurrency'> & {
    owner: {accountID: number; login: string};
    hasWorkflows: boolean;
};

export function wantsWorkflows(introSelected: Maybe<IntroSelected>, features: readonly ChosenFeature[] = []): boolean {
    const chosen = features.find(({id}) => id === MORE_FEATURES.ARE_WORKFLOWS_ENABLED);
    return chosen?.enabled ?? (!introSelected?.choice || CHOICES_WITH_WORKFLOWS.includes(introSelected.choice));
}

export function buildDefaultDistanceUnit(customUnitID: string, customUnitRateID: string, currency: string): CustomUnit {
    const {DEFAULT_RATE, DISTANCE_UNIT_MILES, MILEAGE_IRS_RATE, NAME_DISTANCE} = CONST.CUSTOM_UNITS;
    const rate = MILEAGE_IRS_RATE * CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET;
    return {
        customUnitID,
        name: NAME_DISTANCE,
        attributes: {unit: DISTANCE_UNIT_MILES},
        rates: {[customUnitRateID]: {customUnitRateID, name: DEFAULT_RATE, rate, enabled: true, currency}},
    };
}

export function buildDefaultCategories(): PolicyCategories {
    return Object.fromEntries(Object.values(CONST.POLICY.DEFAULT_CATEGORIES).map((name) => [name, {name, enabled: true}]));
}

/** As much as its first page shows, seen by its owner. */
export function buildWorkspaceOutline({owner, hasWorkflows, ...named}: WorkspaceBasics): Policy {
    const {accountID, login} = owner;
    return {
        ...named,
        type: TYPE.TEAM,
        role: ROLE.ADMIN,
        owner: login,
        ownerAccountID: accountID,
        isPolicyExpenseChatEnabled: true,
        autoReporting: true,
        approver: login,
        autoReportingFrequency: hasWorkflows ? AUTO_REPORTING_FREQUENCIES.IMMEDIATE : AUTO_REPORTING_FREQUENCIES.INSTANT,
        harvesting: {enabled: !hasWorkflows},
        approvalMode: hasWorkflows ? APPROVAL_MODE.BASIC : APPROVAL_MODE.OPTIONAL,
        areCategoriesEnabled: true,
        areWorkflowsEnabled: hasWorkflows,
        areCompanyCardsEnabled: true,
        areLedgerraCardsEnabled: false,
        employeeList: {[login]: {submitsTo: login, email: login, role: ROLE.ADMIN}},
        defaultBillable: false,
        disabledFields: {defaultBillable: true, reimbursable: false},
        requiresCategory: true,
        defaultReimbursable: true,
    };
}

export function buildNewWorkspace(basics: WorkspaceBasics, features: readonly ChosenFeature[] = []): Policy {
    const workspace: Policy = {
        ...buildWorkspaceOutline(basics),
        reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL,
        areTagsEnabled: false,
        areDistanceRatesEnabled: false,
        areReportFieldsEnabled: false,
        areConnectionsEnabled: false,
        mccGroup: buildDefaultSpendGroups(),
        fieldList: {
            [FIELDS.FIELD_LIST_TITLE]: {
                defaultValue: CONST.POLICY.DEFAULT_REPORT_NAME_PATTERN,
                type: CONST.POLICY.DEFAULT_FIELD_LIST_TYPE,
                target: CONST.POLICY.DEFAULT_FIELD_LIST_TARGET,
                name: CONST.POLICY.DEFAULT_FIELD_LIST_NAME,
                fieldID: FIELDS.FIELD_LIST_TITLE,
                deletable: true,
            },
        },
    };
    for (const feature of FEATURES_TO_CHOOSE) {
        workspace[feature] = features.find(({id}) => id === feature)?.enabled ?? workspace[feature];
    }
    // Nobody can be asked for a category where there are none to choose.
    return {...workspace, requiresCategory: workspace.areCategoriesEnabled};
}
