import {CONST} from '@/CONST';
import type {PaidFeature} from '@/components/workspace/upgrade';
import {
    updateQuickbooksOnlineSyncClasses,
    updateQuickbooksOnlineSyncCustomers,
    updateQuickbooksOnlineSyncLocations,
} from '@/libs/actions/connections/quickbooksOnline';
import {updateXeroMappings} from '@/libs/actions/connections/xero';
import {enablePolicyReportFields, enablePolicyRules} from '@/libs/actions/Policy/features';
import {enablePerDiem} from '@/libs/actions/Policy/rules';
import {getPerDiemCustomUnit} from '@/libs/model/PolicyUtils';
import {getMappingKey} from '@/pages/workspace/accounting/xero/trackingCategories';
import type {Policy} from '@/types';

const {REPORT_FIELDS_FEATURE, UPGRADE_FEATURE_INTRO_MAPPING: FEATURES} = CONST;
const {REPORT_FIELD} = CONST.INTEGRATION_ENTITY_MAP_TYPES;
const {classes, customers, locations} = REPORT_FIELDS_FEATURE.qbo;

/** Settings of accounting systems that become report fields. */
const AS_REPORT_FIELDS: readonly string[] = [classes, customers, locations, REPORT_FIELDS_FEATURE.xero.mapping];

/** Under which name the upgrade page introduces a feature. */
export function getFeatureNameAlias(featureName: string | undefined): string | undefined {
    return featureName && AS_REPORT_FIELDS.includes(featureName) ? FEATURES.reportFields.alias : featureName;
}

/** What the page introduces. Without a feature, or with one that the workspace has already, that is the upper plan as a whole. */
export function findUpgradeFeature(featureName: string | undefined): PaidFeature | undefined {
    const alias = getFeatureNameAlias(featureName);
    // Approvals come with either plan. Whoever is led here by them wants a second approver.
    const wanted = alias === FEATURES.approvals.alias ? FEATURES.multiApprovalLevels.alias : alias;
    return Object.values(FEATURES).find((feature) => feature.alias === wanted && feature.plan === CONST.POLICY.TYPE.CORPORATE);
}

/** @param backTo is the page that the person came from */
type Switch = (policy: Policy, backTo: string | undefined) => void;

function turnOnReportFields({id, areReportFieldsEnabled}: Policy): void {
    if (!areReportFieldsEnabled) {
        enablePolicyReportFields(id, true);
    }
}

const importAsReportFields =
    (save: (policyID: string, value: typeof REPORT_FIELD) => void): Switch =>
    (policy) => {
        turnOnReportFields(policy);
        save(policy.id, REPORT_FIELD);
    };

/** Which tracking category it is stands in the address of its page. */
const importCategoryAsReportField: Switch = (policy, backTo) => {
    const [, categoryID] = /\/tracking-categories\/map\/([^/?]+)/.exec(backTo ?? '') ?? [];
    turnOnReportFields(policy);
    if (categoryID) {
        updateXeroMappings(policy.id, {[getMappingKey(decodeURIComponent(categoryID))]: REPORT_FIELD});
    }
};

/** What somebody has pressed a switch for before they were led to the offer. */
const SWITCHES: Partial<Record<string, Switch>> = {
    [FEATURES.reportFields.alias]: turnOnReportFields,
    [FEATURES.rules.alias]: ({id, areRulesEnabled}) => !areRulesEnabled && enablePolicyRules(id, true, false),
    [FEATURES.perDiem.alias]: (policy) => !policy.arePerDiemRatesEnabled && enablePerDiem(policy.id, true, getPerDiemCustomUnit(policy)?.customUnitID),
    [classes]: importAsReportFields(updateQuickbooksOnlineSyncClasses),
    [customers]: importAsReportFields(updateQuickbooksOnlineSyncCustomers),
    [locations]: importAsReportFields(updateQuickbooksOnlineSyncLocations),
    [REPORT_FIELDS_FEATURE.xero.mapping]: importCategoryAsReportField,
};

export function turnOnFeature(policy: Policy, featureName: string | undefined, backTo: string | undefined): void {
    SWITCHES[featureName ?? '']?.(policy, backTo);
}
