import {runAfterInteractions} from '@/common/runAfterInteractions';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {isInstantSubmitEnabled, isPaidGroupPolicy} from '@/libs/model/PolicyUtils';
import {isProcessingReport} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import type {Maybe, Policy, Report} from '@/types';

/** Some workspaces submit an expense as soon as it is made. Says so until somebody has heard enough of it. */
export function explainAutoSubmission(policy: Maybe<Policy>, report: Maybe<Report>): void {
    const isSubmitted = isPaidGroupPolicy(policy) && isInstantSubmitEnabled(policy) && isProcessingReport(report);
    if (isSubmitted && !Korund.get(KORUNDKEYS.NVP_DISMISSED_ASAP_SUBMIT_EXPLANATION)) {
        // The flow is closing still: its step back would take the explanation along.
        runAfterInteractions(() => Navigation.navigate(ROUTES.AUTO_SUBMIT_MODAL));
    }
}
