import {hasDependentTags} from '@/libs/model/PolicyUtils/facts/tags';
import {isInvoiceReport} from '@/libs/model/ReportUtils/facts/kinds';
import {isAcceptedReport} from '@/libs/model/ReportUtils/facts/states';
import {getPersonalDetail} from '@/libs/records/people';
import {getPolicyCategories, getPolicyTags} from '@/libs/records/policies';
import type {Maybe, Policy, PolicyCategories, PolicyTagLists, Report, Transaction} from '@/types';
import {getClaimDay} from '../facts/claimDay';
import {type ExpenseUnderRules, getLatestDay} from '../facts/judgeExpense';

type WorkspaceRules = Pick<ExpenseUnderRules, 'areTagsDependent' | 'categories' | 'policy' | 'tagLists'>;

type GivenLists = {policy?: Maybe<Policy>; policyTagList?: Maybe<PolicyTagLists>; policyCategories?: Maybe<PolicyCategories>};

/** What a workspace asks of its expenses. @param given what a screen has of a workspace: its lists count if it is this one */
export function readWorkspaceRules(policy: Policy, given?: GivenLists): WorkspaceRules {
    const own = given?.policy?.id === policy.id ? given : undefined;
    const tagLists = own?.policyTagList ?? getPolicyTags(policy.id);
    return {
        policy,
        tagLists,
        categories: own?.policyCategories ?? getPolicyCategories(policy.id),
        areTagsDependent: hasDependentTags(policy, tagLists),
    };
}

type Circumstances = Pick<ExpenseUnderRules, 'claimDay' | 'isAccepted' | 'isInvoice' | 'today'>;

/** What an expense is judged by besides its workspace, as far as a device can tell. Exchange rates and all that was spent that day, only the server knows. */
export function readCircumstances(report: Maybe<Report>, transaction: Transaction): Circumstances {
    return {
        isInvoice: isInvoiceReport(report),
        isAccepted: isAcceptedReport(report),
        today: getLatestDay(),
        claimDay: getClaimDay(report, transaction, getPersonalDetail(report?.ownerAccountID)?.timezone?.selected),
    };
}
