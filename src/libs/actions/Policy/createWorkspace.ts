import {type CommandParameters, WRITE_COMMANDS} from '@/COMMANDS';
import {CONST} from '@/CONST';
import {generateHexadecimalValue, rand64} from '@/common/NumberUtils';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {type Collection, Korund, memberKey, mergeUpdate, setUpdate} from '@/korund';
import {write} from '@/libs/network/API';
import {GTM} from '@/libs/services/telemetry';
import {getMicroSecondKorundErrorWithTranslationKey} from '@/libs/text/ErrorUtils';
import type {CustomUnit, FileObject, IntroSelected, LastPaymentMethods, OnboardingPurpose, Policy, PolicyCategories, Report} from '@/types';
import {generateDefaultWorkspaceName} from './workspaceName';
import {workspaceState} from './workspaceState';

const {COLLECTION} = KORUNDKEYS;
const {ADD} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {APPROVAL_MODE, AUTO_REPORTING_FREQUENCIES, FIELDS, ROLE, TYPE} = CONST.POLICY;

const POLICY_ID_DIGITS = 16;
const CUSTOM_UNIT_ID_DIGITS = 13;

/** Who comes to track expenses of their own needs no approval. */
const CHOICES_WITH_WORKFLOWS: readonly (OnboardingPurpose | undefined)[] = [
    undefined,
    CONST.ONBOARDING_CHOICES.MANAGE_TEAM,
    CONST.ONBOARDING_CHOICES.LOOKING_AROUND,
];

export type NewWorkspaceOptions = {
    /** For whom it is made. It only chooses the name: the owner is whoever makes it. */
    policyOwnerEmail?: string;
    makeMeAdmin?: boolean;
    policyName?: string;
    policyID?: string;
    currency?: string;
    /** Its picture. */
    file?: FileObject;
    introSelectedParam?: IntroSelected;
    engagementChoice?: OnboardingPurpose;
    companySize?: string;
    userReportedIntegration?: string;
    // What the caller knows of the user.
    lastUsedPaymentMethod?: LastPaymentMethods[string];
    activePolicyIDParam?: string;
    currentUserAccountIDParam?: number;
    currentUserEmailParam?: string;
    allReportsParam?: Collection<Report>;
};

export const generatePolicyID = (): string => generateHexadecimalValue(POLICY_ID_DIGITS);

export const generateCustomUnitID = (): string => generateHexadecimalValue(CUSTOM_UNIT_ID_DIGITS);

/** The way in which every new workspace counts distances. */
export function buildOptimisticDistanceRateCustomUnits(currency = '') {
    const outputCurrency = currency || workspaceState.getOwnCurrency();
    const customUnitID = generateCustomUnitID();
    const customUnitRateID = generateCustomUnitID();
    const unit: CustomUnit = {
        customUnitID,
        name: CONST.CUSTOM_UNITS.NAME_DISTANCE,
        attributes: {unit: CONST.CUSTOM_UNITS.DISTANCE_UNIT_MILES},
        rates: {
            [customUnitRateID]: {
                customUnitRateID,
                name: CONST.CUSTOM_UNITS.DEFAULT_RATE,
                rate: CONST.CUSTOM_UNITS.MILEAGE_IRS_RATE * CONST.POLICY.CUSTOM_UNIT_RATE_BASE_OFFSET,
                enabled: true,
                currency: outputCurrency,
            },
        },
    };
    return {customUnits: {[customUnitID]: unit}, customUnitID, customUnitRateID, outputCurrency};
}

type WorkspaceParts = {policyID: string; name: string; introSelected: IntroSelected | undefined} & Pick<Policy, 'customUnits' | 'outputCurrency'>;

/** What every new workspace has, as its owner sees it. */
function buildWorkspace({policyID, name, introSelected, customUnits, outputCurrency}: WorkspaceParts): Policy {
    const {email, accountID} = workspaceState.getOwner();
    const hasWorkflows = CHOICES_WITH_WORKFLOWS.includes(introSelected?.choice);
    return {
        id: policyID,
        type: TYPE.TEAM,
        name,
        role: ROLE.ADMIN,
        owner: email,
        ownerAccountID: accountID,
        isPolicyExpenseChatEnabled: true,
        outputCurrency,
        pendingAction: ADD,
        autoReporting: true,
        approver: email,
        autoReportingFrequency: hasWorkflows ? AUTO_REPORTING_FREQUENCIES.IMMEDIATE : AUTO_REPORTING_FREQUENCIES.INSTANT,
        harvesting: {enabled: !hasWorkflows},
        approvalMode: hasWorkflows ? APPROVAL_MODE.BASIC : APPROVAL_MODE.OPTIONAL,
        customUnits,
        areCategoriesEnabled: true,
        areWorkflowsEnabled: hasWorkflows,
        areCompanyCardsEnabled: true,
        areLedgerraCardsEnabled: false,
        employeeList: {[email]: {submitsTo: email, email, role: ROLE.ADMIN, errors: {}}},
        pendingFields: {autoReporting: ADD, approvalMode: ADD, reimbursementChoice: ADD},
        defaultBillable: false,
        disabledFields: {defaultBillable: true, reimbursable: false},
        requiresCategory: true,
        defaultReimbursable: true,
    };
}

/** Keeps a new workspace on this device, to be shown while the real one is being made. */
export function createDraftInitialWorkspace(
    introSelected: IntroSelected | undefined,
    policyOwnerEmail = '',
    policyName = '',
    policyID = generatePolicyID(),
    makeMeAdmin = false,
    currency = '',
    file?: FileObject,
): void {
    const {customUnits, outputCurrency} = buildOptimisticDistanceRateCustomUnits(currency);
    const name = policyName || generateDefaultWorkspaceName(policyOwnerEmail);
    Korund.set(memberKey(COLLECTION.POLICY_DRAFTS, policyID), {
        ...buildWorkspace({policyID, name, introSelected, customUnits, outputCurrency}),
        approvalMode: APPROVAL_MODE.OPTIONAL,
        makeMeAdmin,
        avatarURL: file?.uri ?? null,
        originalFileName: file?.name,
    });
}

const buildReportTitleField = (): Policy['fieldList'] => ({
    [FIELDS.FIELD_LIST_TITLE]: {
        defaultValue: CONST.POLICY.DEFAULT_REPORT_NAME_PATTERN,
        pendingFields: {defaultValue: ADD, deletable: ADD},
        type: CONST.POLICY.DEFAULT_FIELD_LIST_TYPE,
        target: CONST.POLICY.DEFAULT_FIELD_LIST_TARGET,
        name: CONST.POLICY.DEFAULT_FIELD_LIST_NAME,
        fieldID: FIELDS.FIELD_LIST_TITLE,
        deletable: true,
    },
});

const buildDefaultCategories = (): PolicyCategories =>
    Object.fromEntries(Object.values(CONST.POLICY.DEFAULT_CATEGORIES).map((name) => [name, {name, enabled: true, errors: null}]));

/** Makes a workspace. It can be opened at once; its rooms come with the server's answer, under the IDs that are given here. */
export function createWorkspace({
    policyOwnerEmail = '',
    makeMeAdmin = false,
    policyName = '',
    policyID = generatePolicyID(),
    currency = '',
    file,
    introSelectedParam,
    engagementChoice,
    companySize,
    userReportedIntegration,
}: NewWorkspaceOptions): CommandParameters[typeof WRITE_COMMANDS.CREATE_WORKSPACE] {
    const {customUnits, customUnitID, customUnitRateID, outputCurrency} = buildOptimisticDistanceRateCustomUnits(currency);
    const name = policyName || generateDefaultWorkspaceName(policyOwnerEmail);
    const parameters = {
        policyID,
        adminsChatReportID: rand64(),
        expenseChatReportID: rand64(),
        ownerEmail: policyOwnerEmail,
        makeMeAdmin,
        policyName: name,
        type: TYPE.TEAM,
        adminsCreatedReportActionID: rand64(),
        expenseCreatedReportActionID: rand64(),
        customUnitID,
        customUnitRateID,
        currency: outputCurrency,
        file,
        engagementChoice,
        companySize,
        userReportedIntegration,
    };
    const workspaceKey = memberKey(COLLECTION.POLICY, policyID);
    const categoriesKey = memberKey(COLLECTION.POLICY_CATEGORIES, policyID);
    const workspace: Policy = {
        ...buildWorkspace({policyID, name, introSelected: introSelectedParam, customUnits, outputCurrency}),
        areTagsEnabled: false,
        areDistanceRatesEnabled: false,
        areReportFieldsEnabled: false,
        areConnectionsEnabled: false,
        fieldList: buildReportTitleField(),
        ...(file && {avatarURL: file.uri, originalFileName: file.name}),
    };

    // The first workspace of a customer counts, so it is asked before there is a new one.
    const isFirst = !workspaceState.isAdminSomewhere();
    write(WRITE_COMMANDS.CREATE_WORKSPACE, parameters, {
        optimisticData: [
            setUpdate(workspaceKey, workspace),
            setUpdate(categoriesKey, buildDefaultCategories()),
            setUpdate(memberKey(COLLECTION.POLICY_DRAFTS, policyID), null),
        ],
        successData: [
            mergeUpdate(workspaceKey, {
                pendingAction: null,
                errors: null,
                pendingFields: {autoReporting: null, approvalMode: null, reimbursementChoice: null},
                fieldList: {[FIELDS.FIELD_LIST_TITLE]: {pendingFields: {defaultValue: null, deletable: null}}},
            }),
        ],
        // It stays, with its error, until somebody has seen that there is none.
        failureData: [
            mergeUpdate(workspaceKey, {errors: getMicroSecondKorundErrorWithTranslationKey('common.genericErrorMessage')}),
            setUpdate(categoriesKey, null),
        ],
    });
    if (isFirst) {
        GTM.publishEvent(CONST.ANALYTICS.EVENT.WORKSPACE_CREATED, workspaceState.getOwner().accountID);
    }
    return parameters;
}
