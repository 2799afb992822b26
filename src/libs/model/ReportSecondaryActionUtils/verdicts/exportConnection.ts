import {getValidConnectedIntegration} from '@/libs/model/PolicyUtils/facts/connections';
import {isPolicyAdmin} from '@/libs/model/PolicyUtils/facts/roles';
import {isPreferredExporter} from '@/libs/model/PolicyUtils/relations/lookups';
import {isExpenseReport} from '@/libs/model/ReportUtils/facts/kinds';
import type {ConnectionName, Maybe, Policy, Report} from '@/types';

/** The accounting system into which the user may put this report, now or once it is ready. */
export function getExportConnection(report: Report, policy: Maybe<Policy>): ConnectionName | undefined {
    return isExpenseReport(report) && (isPolicyAdmin(policy) || isPreferredExporter(policy)) ? getValidConnectedIntegration(policy) : undefined;
}
