import {useEffect, useRef, useState} from 'react';
import {CONST} from '@/CONST';
import {useComputed} from '@/hooks/store/useComputed';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {updateChatPriorityMode} from '@/libs/actions/User';
import {Log} from '@/libs/base/Log';
import {isReportParticipant, isValidReport} from '@/libs/model/ReportUtils';
import {isInFocusMode} from '@/libs/model/SidebarUtils';
import {navigationRef} from '@/libs/Navigation';
import {getCurrentUserAccountID} from '@/libs/records/currentUser';
import {getIsNarrowLayout} from '@/libs/ui/getIsNarrowLayout';
import {SCREENS} from '@/SCREENS';
import {FocusModeNotification} from './FocusModeNotification';
import {usePriorityMode} from './usePriorityMode';

function useCurrentRouteName(): string {
    const [name, setName] = useState('');
    useEffect(() => {
        const update = () => setName((navigationRef.isReady() && navigationRef.getCurrentRoute()?.name) || '');
        update();
        return navigationRef.addListener('state', update);
    }, []);
    return name;
}

/** Nothing for somebody who can't be switched: for them no report is looked at. */
function countReportsOfCandidate(): number | undefined {
    const accountID = getCurrentUserAccountID();
    if (!accountID || Korund.get(KORUNDKEYS.IS_LOADING_REPORT_DATA) !== false || Korund.get(KORUNDKEYS.NVP_TRY_FOCUS_MODE) !== false || isInFocusMode()) {
        return undefined;
    }
    return Object.values(Korund.getAll(KORUNDKEYS.COLLECTION.REPORT)).filter((report) => isValidReport(report) && isReportParticipant(accountID, report))
        .length;
}

/** Switches somebody with many chats to focus mode, once, and tells them. */
export function PriorityModeController() {
    usePriorityMode();
    const currentRouteName = useCurrentRouteName();
    const validReportCount = useComputed(countReportsOfCandidate, []);
    const hasSwitched = useRef(false);
    const [isNoticeShown, setIsNoticeShown] = useState(false);

    useEffect(() => {
        if (validReportCount === undefined || hasSwitched.current) {
            return;
        }
        if (validReportCount < CONST.REPORT.MAX_COUNT_BEFORE_FOCUS_UPDATE) {
            Log.info('[PriorityModeController] Not switching user to focus mode as they do not have enough reports', false, {validReportCount});
            return;
        }
        if (currentRouteName !== (getIsNarrowLayout() ? SCREENS.HOME : SCREENS.REPORT)) {
            Log.info("[PriorityModeController] Not switching user to focus mode as they aren't on the home screen", false, {
                validReportCount,
                currentRouteName,
            });
            return;
        }
        Log.info('[PriorityModeController] Switching user to focus mode', false, {
            validReportCount,
            hasTriedFocusMode: false,
            isInFocusMode: false,
            currentRouteName,
        });
        hasSwitched.current = true;
        updateChatPriorityMode(CONST.PRIORITY_MODE.GSD, true);
        requestAnimationFrame(() => setIsNoticeShown(true));
    }, [validReportCount, currentRouteName]);

    if (isNoticeShown && currentRouteName === SCREENS.SETTINGS.PREFERENCES.PRIORITY_MODE) {
        setIsNoticeShown(false);
    }
    return isNoticeShown ? <FocusModeNotification onClose={() => setIsNoticeShown(false)} /> : null;
}
