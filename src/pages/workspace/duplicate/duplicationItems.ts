/*
 * Works out which parts of a workspace can be copied, with a short text for each that tells what
 * is in it. Every part first gets a row in a fixed table, and rows whose text came out empty are
 * dropped. The text is therefore also the test of whether the workspace has the part. The page for
 * choosing parts shows what remains in table order and uses the values as its selection.
 */
import {CONST} from '@/CONST';
import {joinByCommas} from '@/common/joinTexts';
import {Str} from '@/common/Str';
import {getPlanTranslationKey} from '@/components/workspace/getPlanTranslationKey';
import type {Translate} from '@/languages';
import {
    type DuplicationPart,
    getDistanceRateCustomUnit,
    getPerDiemCustomUnit,
    getTagLists,
    getValidConnectedIntegration,
    isDeletedPolicyEmployee,
} from '@/libs/model/PolicyUtils';
import {isReportFieldOfTypeTitle} from '@/libs/model/ReportUtils';
import type {Maybe, Policy, PolicyCategories, PolicyTagLists} from '@/types';
import {getWorkflowRules, getWorkspaceRules} from './settingTexts';

export type DuplicationItem = {value: DuplicationPart; translation: string; alternateText: string};

type Source = {
    policy: Policy;
    /**
     * May be missing, as may the tags; both then count as 0 and their rows drop out.
     */
    categories: Maybe<PolicyCategories>;
    tags: Maybe<PolicyTagLists>;
    /**
     * IDs are texts here, so an account ID from the policy has to pass through String before it is
     * looked up.
     */
    ownBankAccountIDs: readonly string[];
};

const {DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/**
 * Records marked for deletion are still in the store but must not be offered: of three records
 * with one marked DELETE, 2 are counted. No records at all give 0.
 */
const countStaying = (records: Maybe<Readonly<Record<string, {pendingAction?: string | null}>>>) =>
    Object.values(records ?? {}).filter(({pendingAction}) => pendingAction !== DELETE).length;

/** What a copy of a workspace can take over: only what the workspace has. */
export function listDuplicationItems({policy, categories, tags, ownBankAccountIDs}: Source, translate: Translate): DuplicationItem[] {
    const {employeeList = {}, fieldList = {}, invoice, outputCurrency, taxRates, type} = policy;
    const memberCount = Object.values(employeeList).filter((employee) => !isDeletedPolicyEmployee(employee, true)).length;
    // The title field does not count, so a workspace with a title field and a city field has 1
    // report field.
    const fieldCount = Object.values(fieldList).filter((field) => !isReportFieldOfTypeTitle(field) && field.pendingAction !== DELETE).length;
    const connection = getValidConnectedIntegration(policy);
    // Adds up the tags of all lists, so lists with 3 and 2 staying tags give 5.
    const tagCount = getTagLists(tags).reduce((count, list) => count + countStaying(list.tags), 0);
    const workflows = getWorkflowRules(policy, ownBankAccountIDs, translate);
    const rules = getWorkspaceRules(policy, translate);
    // A missing account turns into the text 'undefined', which matches no account ID.
    const isPaidIntoOwn = ownBankAccountIDs.includes(String(invoice?.bankAccount?.transferBankAccountID));
    // filter drops both false and empty values. With nothing but the company name 'Acme' the text
    // is 'Acme', and with nothing set it is empty.
    const invoicingDetails = [isPaidIntoOwn && translate('common.bankAccount'), invoice?.companyName, invoice?.companyWebsite].filter(Boolean).join(', ');
    // A count of 0 has to give an empty text, because that is what removes the row.
    const tell = (key: 'members' | 'reportFields' | 'categories' | 'taxes' | 'rates' | 'perDiem', count: number) =>
        count > 0 ? translate(`workspace.duplicateWorkspace.${key}`, {count}) : '';

    // The order here is the order on the page. Members need a count above 1, since a sole member
    // leaves nobody to bring along. Distance rates and invoices also need their feature switched
    // on, whatever data the policy holds for them.
    const rows: ReadonlyArray<readonly [value: DuplicationPart, translation: string, alternateText: string]> = [
        [
            'overview',
            translate('workspace.common.profile'),
            joinByCommas([translate('workspace.duplicateWorkspace.currency', {currency: outputCurrency}), translate(getPlanTranslationKey(type))]),
        ],
        ['members', translate('workspace.common.members'), memberCount > 1 ? tell('members', memberCount) : ''],
        ['reports', translate('workspace.common.reports'), tell('reportFields', fieldCount)],
        ['accounting', translate('workspace.common.accounting'), connection ? CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY[connection] : ''],
        ['tags', translate('workspace.common.tags'), tagCount > 0 ? translate('workspace.tags.tagCount', {count: tagCount}) : ''],
        ['categories', translate('workspace.common.categories'), tell('categories', countStaying(categories))],
        ['taxes', translate('workspace.common.taxes'), tell('taxes', countStaying(taxRates?.taxes))],
        ['workflows', translate('workspace.common.workflows'), Str.UCFirst(joinByCommas(workflows))],
        [
            'rules',
            translate('workspace.common.rules'),
            rules.length > 0 ? translate('workspace.duplicateWorkspace.rules', {count: rules.length, rules: joinByCommas(rules)}) : '',
        ],
        [
            'distanceRates',
            translate('workspace.common.distanceRates'),
            policy.areDistanceRatesEnabled ? tell('rates', countStaying(getDistanceRateCustomUnit(policy)?.rates)) : '',
        ],
        ['perDiem', translate('workspace.common.perDiem'), tell('perDiem', countStaying(getPerDiemCustomUnit(policy)?.rates))],
        ['invoices', translate('workspace.common.invoices'), policy.areInvoicesEnabled ? invoicingDetails : ''],
    ];
    // Overview stays even in a bare workspace, as its text is built from the currency and the plan
    // without a condition.
    return rows.flatMap(([value, translation, alternateText]) => (alternateText ? [{value, translation, alternateText}] : []));
}
