import type {ComponentType} from 'react';
import {type WithReportProps, withReportOrNotFound} from '@/pages/guards';
import type {Report} from '@/types';

type ChatRoute<Params> = {route: {params: {reportID: string; backTo?: string} & Params}};

export type ChatPageProps<Params = unknown> = ChatRoute<Params> & Omit<WithReportProps, 'report'> & {report: Report};

/** `withReportOrNotFound` for the pages beside a chat, none of which is shown without its report. */
export function withChat<Params>(Page: ComponentType<ChatPageProps<Params>>): ComponentType<ChatRoute<Params>> {
    function WithChat({report, ...props}: ChatRoute<Params> & WithReportProps) {
        return report ? <Page {...props} report={report} /> : null;
    }
    return withReportOrNotFound()<ChatRoute<Params>>(WithChat);
}
