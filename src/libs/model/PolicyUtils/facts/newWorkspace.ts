import {CONST} from '@/CONST';
import type {TranslationTable} from '@/languages';
import {buildDefaultSpendGroups} from '@/libs/model/CategoryUtils/facts/spendGroups';
import {getRateForP2P} from '@/libs/model/DistanceRequestUtils/facts/rates';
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

/** In the language of whoever makes the workspace. */
export type FirstNames = TranslationTable['workspace']['firstNames'];

export type ChosenFeature = {id: string; enabled: boolean};

export type WorkspaceBasics = Pick<Policy, 'id' | 'name' | 'customUnits' | 'outputCurrency'> & {
    owner: {accountID: number; login: string};
    hasWorkflows: boolean;
};

export function wantsWorkflows(introSelected: Maybe<IntroSelected>, features: readonly ChosenFeature[] = []): boolean {
    const chosen = features.find(({id}) => id === MORE_FEATURES.ARE_WORKFLOWS_ENABLED);
    return chosen?.enabled ?? (!introSelected?.choice || CHOICES_WITH_WORKFLOWS.includes(introSelected.choice));
}

/** Begins with the rate that is usual where the currency is: by mile or by kilometre. */
export function buildDefaultDistanceUnit(customUnitID: string, customUnitRateID: string, currency: string, names: FirstNames): CustomUnit {
    const {rate, unit} = getRateForP2P(currency, undefined);
    return {
        customUnitID,
        name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
        attributes: {unit},
        rates: {[customUnitRateID]: {customUnitRateID, name: names.distanceRate, rate, enabled: true, currency}},
    };
}

export function buildDefaultCategories({categories}: FirstNames): PolicyCategories {
    return Object.fromEntries(Object.values(categories).map((name) => [name, {name, enabled: true}]));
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

export function buildNewWorkspace(basics: WorkspaceBasics, names: FirstNames, features: readonly ChosenFeature[] = []): Policy {
    const workspace: Policy = {
        ...buildWorkspaceOutline(basics),
        reimbursementChoice: CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL,
        areTagsEnabled: false,
        areDistanceRatesEnabled: false,
        areReportFieldsEnabled: false,
        areConnectionsEnabled: false,
        mccGroup: buildDefaultSpendGroups(names.categories),
        fieldList: {
            [FIELDS.FIELD_LIST_TITLE]: {
                defaultValue: names.reportTitle,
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
