import {createContext} from 'react';

export type MentionReportContextValue = {
    /** The report that a room mention is looked up from. */
    currentReportID?: string;
    exactlyMatch?: boolean;
};

export const MentionReportContext = createContext<MentionReportContextValue>({});
