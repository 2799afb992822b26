import {createLateModule} from '@/hooks/react/useLateModule';

/** The entries, and all that they call, are no part of the first script. */
export const lateMenu = createLateModule(() => import('./ReportActionContextMenuList'));
