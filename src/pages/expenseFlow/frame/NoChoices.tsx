/*
 * Fills a step that has nothing to choose from: whoever may set up choices gets a button to the
 * page for it, anyone else the advice to ask an admin.
 */
import {runAfterInteractions} from '@/common/runAfterInteractions';
import {Button} from '@/components/kit/buttons/Button';
import {BlockingView, type BlockingViewProps} from '@/components/kit/layout/BlockingViews';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {isPaidGroupPolicy, isPolicyAdmin} from '@/libs/model/PolicyUtils';
import {Navigation} from '@/libs/Navigation';
import type {Maybe, Policy} from '@/types';

type NoChoicesProps = Pick<BlockingViewProps, 'icon' | 'title'> & {
    policy: Maybe<Policy>;
    /** For whoever may add some: the page where, which leads back to the step. */
    setUp: {text: string; getRoute: (policyID: string, backTo: string) => string; prepare?: (policy: Policy) => void};
};

/** In a step whose workspace has nothing to choose from. */
export function NoChoices({policy, setUp, ...view}: NoChoicesProps) {
    const {translate} = useLocalize();
    const styles = useThemeStyles();
    // All three must hold: a policy with an ID, admin rights in it, and a paid group policy.
    const canSetUp = !!policy?.id && isPolicyAdmin(policy) && isPaidGroupPolicy(policy);
    const open = () => {
        if (policy) {
            // Read before navigating, while the step is still the active route, so that the setup
            // page can lead back to it. The optional prepare also runs before the page opens.
            const step = Navigation.getActiveRoute();
            setUp.prepare?.(policy);
            runAfterInteractions(() => Navigation.navigate(setUp.getRoute(policy.id, step)));
        }
    };
    return (
        <BlockingView {...view} subtitle={canSetUp ? undefined : translate('expenseChoices.askAdmin')}>
            {canSetUp && <Button success text={setUp.text} onPress={open} style={styles.mt5} />}
        </BlockingView>
    );
}
