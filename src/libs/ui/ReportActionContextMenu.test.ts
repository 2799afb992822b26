/*
 * Puts a mocked menu into the shared ref and checks when the module's functions reach it, with the
 * instance ID deciding which menu is open.
 */
import type {GestureResponderEvent} from 'react-native';
import {CONST} from '@/CONST';
import {aContextMenu} from '../../../tests/setup/aContextMenu';
import {contextMenuRef, hideContextMenu, showContextMenu} from './ReportActionContextMenu';

const options = {type: CONST.CONTEXT_MENU_TYPES.LINK, event: {} as GestureResponderEvent, selection: 'https://example.com', contextMenuAnchor: null};

test('a second menu opens only when the first has gone', () => {
    // An ID that isn't empty counts as an open menu, so showing must hide this one first.
    const menu = aContextMenu({instanceIDRef: {current: 'first'}});
    contextMenuRef.current = menu;
    showContextMenu(options);
    expect(menu.showContextMenu).not.toHaveBeenCalled();
    // Plays the end of the first menu, since the second opening was handed over as this `onHide`.
    jest.mocked(menu.hideContextMenu).mock.calls[0]?.[0]?.callbacks?.onHide?.();
    expect(menu.showContextMenu).toHaveBeenCalledWith(options);
});

test.each([
    ['hides the menu that it was meant for', 'first', 1],
    ['leaves one that was opened meanwhile', 'second', 0],
])('a delayed hiding %s', (_title, instanceID, times) => {
    jest.useFakeTimers();
    const instanceIDRef = {current: 'first'};
    const menu = aContextMenu({instanceIDRef});
    contextMenuRef.current = menu;
    hideContextMenu(true);
    jest.advanceTimersByTime(799);
    expect(menu.hideContextMenu).not.toHaveBeenCalled();
    // The ID remembered when the hiding was asked for is compared with this one after 800 ms.
    instanceIDRef.current = instanceID;
    jest.advanceTimersByTime(1);
    expect(menu.hideContextMenu).toHaveBeenCalledTimes(times);
    jest.useRealTimers();
});
