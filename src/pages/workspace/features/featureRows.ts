/*
 * Describes the switchable workspace features as data: for each one its policy feature, its texts,
 * its picture and the action that switches it. The more features page draws sections and rows in
 * the order given here. The onSwitch functions check nothing themselves; the page reads upgrade
 * and disablePrompt and calls onSwitch only when its own checks are passed. A call from elsewhere
 * would therefore skip the plan and the confirmation.
 */
import {CONST} from '@/CONST';
import type {PlainTranslationKey} from '@/languages';
import {enablePolicyCategories, enablePolicyTags} from '@/libs/actions/Policy/coding';
import {
    enableCompanyCards,
    enableLedgerraCard,
    enablePolicyConnections,
    enablePolicyInvoicing,
    enablePolicyReceiptPartners,
    enablePolicyReportFields,
    enablePolicyRules,
    enablePolicyTaxes,
    enablePolicyTravel,
} from '@/libs/actions/Policy/features';
import {enablePerDiem, enablePolicyDistanceRates, enablePolicyWorkflows} from '@/libs/actions/Policy/rules';
import {getDistanceRateCustomUnit, getPerDiemCustomUnit, type PolicyFeatureName} from '@/libs/model/PolicyUtils';
import type {IllustrationName} from '@/styles';
import type {Policy, ValueOf} from '@/types';
import {disableReportFields} from '../reportFields/disableReportFields';

const {MORE_FEATURES} = CONST.POLICY;
const {perDiem, reportFields, rules} = CONST.UPGRADE_FEATURE_INTRO_MAPPING;

/**
 * The page builds the keys workspace.moreFeatures.<name>.title and .subtitle from name, so a new
 * name needs both texts. For 'tags' these are workspace.moreFeatures.tags.title and
 * workspace.moreFeatures.tags.subtitle.
 */
export type FeatureRow = {
    /**
     * Used to read whether the feature is on, to find its lock and as the React key of the row, so
     * it must not occur twice in a section.
     */
    feature: PolicyFeatureName;
    /** Names its texts. */
    name:
        | 'categories'
        | 'companyCards'
        | 'connections'
        | 'distanceRates'
        | 'invoices'
        | 'ledgerraCard'
        | 'perDiem'
        | 'receiptPartners'
        | 'reportFields'
        | 'rules'
        | 'tags'
        | 'taxes'
        | 'travel'
        | 'workflows';
    /**
     * The page gathers these names to load the illustrations, so a new row needs no change there.
     */
    picture: IllustrationName;
    /** Without this page the feature would lead nowhere. */
    onSwitch: (policy: Policy, isOn: boolean) => void;
    /** Switching it on needs the upper plan. */
    upgrade?: ValueOf<typeof CONST.UPGRADE_FEATURE_INTRO_MAPPING>;
    /** What is lost when it is switched off. */
    disablePrompt?: PlainTranslationKey;
};

/**
 * The name serves as React key and as part of the keys for the section's title and subtitle, in
 * the same pattern as the rows.
 */
type FeatureSection = {name: 'integrateSection' | 'manageSection' | 'organizeSection' | 'spendSection'; rows: readonly FeatureRow[]};

/**
 * The order of sections and rows is what the user sees; nothing sorts them later.
 */
export const FEATURE_SECTIONS: readonly FeatureSection[] = [
    {
        name: 'spendSection',
        rows: [
            {
                feature: MORE_FEATURES.ARE_DISTANCE_RATES_ENABLED,
                name: 'distanceRates',
                picture: 'Car',
                // The unit is looked up at the time of the flip, from the policy handed in, so the
                // action gets the rates as they are then.
                onSwitch: (policy, isOn) => enablePolicyDistanceRates(policy.id, isOn, getDistanceRateCustomUnit(policy)),
                disablePrompt: 'workspace.moreFeatures.distanceRates.disablePrompt',
            },
            {
                feature: MORE_FEATURES.ARE_PER_DIEM_RATES_ENABLED,
                name: 'perDiem',
                picture: 'PerDiem',
                // Only the ID of the unit is passed, and it is undefined while the policy has no
                // per diem unit. Because of upgrade, a flip to on gets here only on the upper
                // plan; a flip to off does not depend on it.
                onSwitch: (policy, isOn) => enablePerDiem(policy.id, isOn, getPerDiemCustomUnit(policy)?.customUnitID, true),
                upgrade: perDiem,
            },
            {
                feature: MORE_FEATURES.ARE_COMPANY_CARDS_ENABLED,
                name: 'companyCards',
                picture: 'CompanyCard',
                // With neither upgrade nor disablePrompt, only the access check and a lock can
                // hold this row back. The same goes for the other rows that lack both.
                onSwitch: (policy, isOn) => enableCompanyCards(policy.id, isOn),
            },
            {
                feature: MORE_FEATURES.ARE_LEDGERRA_CARDS_ENABLED,
                name: 'ledgerraCard',
                picture: 'HandCard',
                onSwitch: (policy, isOn) => enableLedgerraCard(policy.id, isOn),
            },
            {
                feature: MORE_FEATURES.IS_TRAVEL_ENABLED,
                name: 'travel',
                picture: 'PendingTravel',
                onSwitch: (policy, isOn) => enablePolicyTravel(policy.id, isOn),
            },
        ],
    },
    {
        name: 'organizeSection',
        rows: [
            {
                feature: MORE_FEATURES.ARE_CATEGORIES_ENABLED,
                name: 'categories',
                picture: 'FolderOpen',
                // Categories can be lost from view for the whole workspace, so the page asks with
                // disablePrompt before this is called with false.
                onSwitch: (policy, isOn) => enablePolicyCategories(policy.id, isOn),
                disablePrompt: 'workspace.moreFeatures.categories.disablePrompt',
            },
            {
                feature: MORE_FEATURES.ARE_TAGS_ENABLED,
                name: 'tags',
                picture: 'Tag',
                onSwitch: (policy, isOn) => enablePolicyTags(policy.id, isOn),
                disablePrompt: 'workspace.moreFeatures.tags.disablePrompt',
            },
            {
                feature: MORE_FEATURES.ARE_TAXES_ENABLED,
                name: 'taxes',
                picture: 'PercentSign',
                onSwitch: (policy, isOn) => enablePolicyTaxes(policy.id, isOn),
            },
            {
                feature: MORE_FEATURES.ARE_REPORT_FIELDS_ENABLED,
                name: 'reportFields',
                picture: 'RealtimeReport',
                // The two directions take different ways: on is a plain action with the ID, while
                // off goes through disableReportFields, which gets the whole policy. The prompt is
                // a full key from the report field texts, not one built from name.
                onSwitch: (policy, isOn) => (isOn ? enablePolicyReportFields(policy.id, true) : disableReportFields(policy)),
                upgrade: reportFields,
                disablePrompt: 'workspace.reportFields.disableReportFieldsConfirmation',
            },
        ],
    },
    {
        name: 'manageSection',
        rows: [
            {
                feature: MORE_FEATURES.ARE_WORKFLOWS_ENABLED,
                name: 'workflows',
                picture: 'Workflows',
                // The prompt is asked only on the way off; switching on goes straight through once
                // access is settled.
                onSwitch: (policy, isOn) => enablePolicyWorkflows(policy.id, isOn),
                disablePrompt: 'workspace.moreFeatures.workflows.disablePrompt',
            },
            {
                feature: MORE_FEATURES.ARE_RULES_ENABLED,
                name: 'rules',
                picture: 'Rules',
                // Every kind of check can apply to this row: the page demands full access in both
                // directions, the upper plan for switching on, and a confirmation for switching
                // off.
                onSwitch: (policy, isOn) => enablePolicyRules(policy.id, isOn),
                upgrade: rules,
                disablePrompt: 'workspace.moreFeatures.rules.disablePrompt',
            },
        ],
    },
    {
        name: 'integrateSection',
        rows: [
            {
                feature: MORE_FEATURES.ARE_CONNECTIONS_ENABLED,
                name: 'connections',
                picture: 'Accounting',
                onSwitch: (policy, isOn) => enablePolicyConnections(policy.id, isOn),
            },
            {
                feature: MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED,
                name: 'receiptPartners',
                picture: 'ReceiptUpload',
                onSwitch: (policy, isOn) => enablePolicyReceiptPartners(policy.id, isOn),
            },
            {
                feature: MORE_FEATURES.ARE_INVOICES_ENABLED,
                name: 'invoices',
                picture: 'InvoiceBlue',
                // Listing invoicing details for a copy depends on the invoices feature too, so
                // switching it off also takes that part out of the duplication list.
                onSwitch: (policy, isOn) => enablePolicyInvoicing(policy.id, isOn),
            },
        ],
    },
];
