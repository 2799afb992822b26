import {createContext} from 'react';

/** Whether the card of an expense opens its report in the right-hand panel. A screen that lies in the panel itself says so. */
export const OpenReportInRHPContext = createContext({shouldOpenReportInRHP: false});
