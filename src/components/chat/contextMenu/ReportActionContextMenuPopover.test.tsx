/*
 * Checks that a menu asked for before the popover is mounted appears once it mounts, and that
 * hiding it in between cancels the request.
 */
import {screen} from '@testing-library/react';
import {CONST} from '@/CONST';
import {hideContextMenu, showContextMenu} from '@/libs/ui/ReportActionContextMenu';
import {aComment, aDM, signInWith} from '../../../../tests/builders';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {ReportActionContextMenuPopover} from './ReportActionContextMenuPopover';

const CHAT = aDM();
const MESSAGE = aComment();
const options = {
    type: CONST.CONTEXT_MENU_TYPES.REPORT_ACTION,
    selection: '',
    contextMenuAnchor: null,
    report: {reportID: CHAT.reportID, originalReportID: CHAT.reportID},
    reportAction: {reportActionID: MESSAGE.reportActionID},
};

test('whoever holds a message before the menu is there gets it once it has come, unless they have turned away', async () => {
    await startTestApp();
    await signInWith({reports: [CHAT], actions: {[CHAT.reportID]: [MESSAGE]}});
    showContextMenu(options);
    const {unmount} = await renderInApp(<ReportActionContextMenuPopover />);
    expect(await screen.findByRole('menuitem', {name: 'Reply in thread'})).toBeTruthy();
    // The second half needs a state without a mounted popover again, so that its request has to
    // wait as the first one did.
    unmount();

    showContextMenu(options);
    // No menu is open yet, so this has to drop the waiting request itself.
    hideContextMenu();
    await renderInApp(<ReportActionContextMenuPopover />);
    expect(screen.queryByRole('menuitem')).toBeNull();
});
