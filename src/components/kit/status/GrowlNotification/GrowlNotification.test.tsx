/*
 * Takes the toast through a message raised before mounting, a replacement, a press and an unmount.
 * The order matters: the first message is raised before the render, so it has to be kept until the
 * component reports that it is ready.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {Growl} from '@/libs/ui/Growl';
import {settle} from '../../../../../tests/setup/settle';
import {GrowlNotification} from '.';

test('a message that was raised before there was a screen shows as soon as there is one, and the next takes its place', async () => {
    Growl.error('No connection');
    await settle();
    const {unmount} = render(<GrowlNotification />);
    await settle();
    expect(screen.getByRole('status').textContent).toBe('No connection');

    Growl.success('Saved');
    await settle();
    expect(screen.getByRole('status').textContent).toBe('Saved');
    fireEvent.click(screen.getByLabelText('Saved'));

    unmount();
    // Raising a message must stay harmless for callers when no toast is mounted.
    expect(() => Growl.success('Nobody sees this')).not.toThrow();
    await settle();
});
