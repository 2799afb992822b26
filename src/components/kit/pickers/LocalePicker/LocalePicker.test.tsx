/*
 * Renders the picker, stores a preferred language that the app doesn't offer, and expects the
 * label of the language in use instead of an empty line.
 */
import {act, screen} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import type {Locale} from '@/types';
import {renderInApp} from '../../../../../tests/setup/renderInApp';
import {settle} from '../../../../../tests/setup/settle';
import {LocalePicker} from '.';

test('shows the language on the screen when the account has chosen one that only a newer app speaks', async () => {
    await renderInApp(<LocalePicker size="small" />);
    await act(() => Korund.set(KORUNDKEYS.NVP_PREFERRED_LOCALE, 'sv' as Locale));
    await settle();
    expect(screen.getByText('English')).toBeTruthy();
});
