import {act} from '@testing-library/react';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {Korund} from '@/korund';
import {aWorkspace, signInWith} from '../../../../tests/builders';
import {ADA} from '../../../../tests/builders/people';
import {renderInApp, startTestApp} from '../../../../tests/setup/renderInApp';
import {useMenuSections} from './useMenuSections';

let dot: string | undefined;

function MenuReader() {
    const rows = useMenuSections(() => {}).flatMap(({items}) => items);
    dot = rows.find(({translationKey}) => translationKey === 'allSettingsScreen.subscription')?.brickRoadIndicator ?? 'none';
    return null;
}

test('the row of the subscription has a dot while something is wrong with the payment', async () => {
    await startTestApp();
    await signInWith({workspaces: [aWorkspace()]}, ADA);
    await renderInApp(<MenuReader />);
    expect(dot).toBe('none');
    await act(() => Korund.set(KORUNDKEYS.NVP_PRIVATE_BILLING_STATUS, {declineReason: 'insufficient_funds'}));
    expect(dot).toBe('error');
    await act(() => Korund.multiSet({[KORUNDKEYS.NVP_PRIVATE_BILLING_STATUS]: null, [KORUNDKEYS.SUBSCRIPTION_RETRY_BILLING_STATUS_SUCCESSFUL]: true}));
    expect(dot).toBe('none');
    await act(() => Korund.set(KORUNDKEYS.NVP_PRIVATE_SUBSCRIPTION, {errors: {1: 'No'}}));
    expect(dot).toBe('error');
});
