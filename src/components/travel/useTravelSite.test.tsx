/*
 * Follows the message of a booking button while the connection goes and comes back. The hook runs
 * in a small component, the opening of the site is mocked, and the network state is changed
 * through the store as the app itself would see it. Both cases end the same way, although the
 * connection is lost at different moments of the attempt.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {Button} from '@/components/kit/buttons/Button';
import {useLocalize} from '@/hooks/look/useLocalize';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {openTravelSite} from '@/libs/actions/Link/travelSite';
import {renderInApp, startTestApp} from '../../../tests/setup/renderInApp';
import {settle} from '../../../tests/setup/settle';
import {useTravelSite} from './useTravelSite';

// The automatic mock has no behaviour of its own; each case supplies one before rendering.
jest.mock('@/libs/actions/Link/travelSite');

/**
 * The problem replaces the button's text, so a single element tells the whole state.
 */
function Booking() {
    const {translate} = useLocalize();
    const {problem, openSite} = useTravelSite();
    return <Button text={problem ? translate(problem) : 'Book'} onPress={() => openSite('W1')} />;
}

// The first attempt has already failed when the connection goes. The second promise never settles,
// which keeps the attempt open and the text at 'Book' until then.
test.each([
    ['after the attempt', () => Promise.resolve('travel.site.couldNotOpen' as const), /couldn't/],
    ['while it tries', () => new Promise<undefined>(() => {}), /^Book$/],
])('a lost connection is named also when the app hears of it %s, and is over once it is back', async (_when, open, before) => {
    await startTestApp();
    jest.mocked(openTravelSite).mockImplementation(open);
    await renderInApp(<Booking />);
    const setOffline = async (isOffline: boolean) => {
        await act(() => Korund.merge(KORUNDKEYS.NETWORK, {isOffline, networkStatus: isOffline ? 'offline' : 'online'}));
        await settle();
    };
    fireEvent.click(screen.getByRole('button', {name: 'Book'}));
    await settle();
    expect(screen.getByRole('button').textContent).toMatch(before);
    await setOffline(true);
    expect(screen.getByRole('button').textContent).toMatch(/requires an active internet connection/);
    await setOffline(false);
    expect(screen.getByRole('button').textContent).toBe('Book');
});
