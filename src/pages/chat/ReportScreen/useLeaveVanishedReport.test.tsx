import {NavigationRouteContext} from '@react-navigation/core';
import {act} from '@testing-library/react';
import {CONST} from '@/CONST';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund, memberKey} from '@/korund';
import type {Report} from '@/types';
import {aRoom, aWorkspace, signInWith} from '../../../../tests/builders';
import {watchNavigation} from '../../../../tests/network/watchNavigation';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {settle} from '../../../../tests/setup/settle';
import {useLeaveVanishedReport} from './useLeaveVanishedReport';

const PRIVATE = {visibility: CONST.REPORT.VISIBILITY.PRIVATE};

function Screen({report}: {report: Report}) {
    useLeaveVanishedReport(report.reportID, report);
    return null;
}

test.each([
    ['closes here too', PRIVATE, [false, true], true],
    ['stays where the workspace may read it', {}, [false, true], false],
    ['has closed before, and was opened again', PRIVATE, [true], false],
])('a room that the user leaves on another device %s', async (_what, fields, flags, isLeft) => {
    await startTestApp();
    const room = aRoom({reportID: '7', ...fields});
    const flagKey = memberKey(KORUNDKEYS.COLLECTION.REPORT_USER_IS_LEAVING_ROOM, '7');
    await signInWith({workspaces: [aWorkspace()], reports: [room]});
    const {steps} = watchNavigation('/r/7');
    await Korund.set(flagKey, flags[0]);
    await renderInApp(
        <NavigationRouteContext value={{key: 'report', name: 'Report'}}>
            <Screen report={room} />
        </NavigationRouteContext>,
    );
    await act(() => Korund.set(flagKey, flags.at(-1)));
    await settle();
    expect(steps.includes('dismiss')).toBe(isLeft);
});
