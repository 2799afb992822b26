/*
 * Offers a sign-in button that ends the present session and leads to the sign-in page. It takes no
 * props, so the caller decides who sees it.
 */
import {CONST} from '@/CONST';
import {Button} from '@/components/kit/buttons/Button';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {signOutAndRedirectToSignIn} from '@/libs/actions/Session';

/** For the visitor of a public room, who has no account yet. */
export function SignInButton() {
    const {translate} = useLocalize();
    // Shared by the outer pressable and the button inside it. The wrapper also keeps the press
    // event from being passed on as an argument.
    const signIn = () => {
        signOutAndRedirectToSignIn();
    };
    return (
        <PressableWithoutFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate('sidebarScreen.buttonMySettings')}
            sentryLabel={CONST.SENTRY_LABEL.SIDEBAR.SIGN_IN_BUTTON}
            onPress={signIn}
        >
            <Button success text={translate('common.signIn')} onPress={signIn} />
        </PressableWithoutFeedback>
    );
}
