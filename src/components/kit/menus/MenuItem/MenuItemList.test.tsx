/*
 * Checks rows through the roles and events that a user of the page meets: the lock shared by a
 * list during a running action, the link menu that waits for its address, and the row that is not
 * interactive. Promises are settled inside `act`, so that the state updates they cause are applied
 * before the next expectation.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {contextMenuRef} from '@/libs/ui/ReportActionContextMenu';
import {aContextMenu} from '../../../../../tests/setup/aContextMenu';
import {MenuItem, MenuItemList} from '.';

const row = (name: string) => screen.getByRole('button', {name});

test('while one action runs, no row of the list can be pressed', async () => {
    let finish = () => {};
    const first = jest.fn(
        () =>
            new Promise<void>((resolve) => {
                // Keeps the promise open until the test calls `finish`, so the clicks in between
                // fall into the running action.
                finish = resolve;
            }),
    );
    const second = jest.fn();
    render(
        <MenuItemList
            shouldUseSingleExecution
            menuItems={[
                {title: 'Export', onPress: first},
                {title: 'Delete', onPress: second},
            ]}
        />,
    );
    fireEvent.click(row('Export'));
    fireEvent.click(row('Export'));
    fireEvent.click(row('Delete'));
    expect(first).toHaveBeenCalledTimes(1);
    expect(second).not.toHaveBeenCalled();
    // The lock shows on a row that was never started, not only on the busy one.
    expect(row('Delete').getAttribute('aria-disabled')).toBe('true');

    await act(async () => finish());
    fireEvent.click(row('Delete'));
    expect(second).toHaveBeenCalledTimes(1);
});

test('a link is looked up before its menu opens', async () => {
    const showContextMenu = jest.fn();
    contextMenuRef.current = aContextMenu({showContextMenu});
    render(
        <MenuItemList
            menuItems={[
                {title: 'Terms', onPress: jest.fn(), link: () => Promise.resolve('https://harbourlane.test')},
                {title: 'Plain', onPress: jest.fn()},
            ]}
        />,
    );
    fireEvent.contextMenu(row('Plain'));
    fireEvent.contextMenu(row('Terms'));
    // "Plain" has no link and opens nothing; "Terms" is still waiting for its promise.
    expect(showContextMenu).not.toHaveBeenCalled();
    await act(async () => {});
    expect(showContextMenu).toHaveBeenCalledTimes(1);
    expect(showContextMenu).toHaveBeenCalledWith(expect.objectContaining({type: 'link', selection: 'https://harbourlane.test'}));
    contextMenuRef.current = null;
});

test('a row that only shows something is no control', () => {
    const onPress = jest.fn();
    render(<MenuItem title="Date" interactive={false} onPress={onPress} />);
    expect(screen.queryByRole('button')).toBeNull();
    fireEvent.click(screen.getByText('Date'));
    expect(onPress).not.toHaveBeenCalled();
});
