/*
 * Shows a skeleton of a chat while an effect decides where the person goes: home without a
 * session, to sign-in as an anonymous visitor, or on to the assistant's chat. The effect runs
 * again when focus, session or loading state changes, so the page moves on once the data is there.
 */
import {useEffect, useRef} from 'react';
import {View} from 'react-native';
import {ReportHeaderSkeletonView} from '@/components/chat/header';
import {ReportActionsSkeletonView} from '@/components/chat/list';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useIsScreenFocused} from '@/hooks/navigation/useIsScreenFocused';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {confirmReadyToOpenApp} from '@/libs/actions/App';
import {navigateToDovettaChat} from '@/libs/actions/Report';
import {isAnonymousUser, signOutAndRedirectToSignIn} from '@/libs/actions/Session';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

/** Stands for the chat with the assistant until the app knows which chat that is. */
export function DovettaPage() {
    const styles = useThemeStyles();
    const isFocused = useIsScreenFocused();
    const [session] = useKorund(KORUNDKEYS.SESSION);
    // Until the store holds a value, the data counts as still loading, so nobody is sent on too
    // early.
    const [isLoadingReportData = true] = useKorund(KORUNDKEYS.IS_LOADING_REPORT_DATA);
    const isSignedIn = session?.authToken !== undefined;
    const isVisitor = isAnonymousUser(session);

    // A ref, since the promise and the callback below must read the present state and not that of
    // the render that made them.
    const isMounted = useRef(true);
    useEffect(() => {
        // Set again here because React's strict mode runs the cleanup once and then the effect
        // anew on the same ref.
        isMounted.current = true;
        return () => {
            isMounted.current = false;
        };
    }, []);

    // An unfocused page must not navigate, as it would pull the person away from the screen in
    // front.
    useEffect(() => {
        if (!isFocused) {
            return;
        }
        if (!isSignedIn) {
            Navigation.navigate(ROUTES.HOME);
            return;
        }
        if (isVisitor) {
            signOutAndRedirectToSignIn(true);
            return;
        }
        confirmReadyToOpenApp();
        Navigation.isNavigationReady().then(() => {
            // If the data is still loading, this run ends without a move; the change of the flag
            // starts another run that does it.
            if (isMounted.current && !isLoadingReportData) {
                navigateToDovettaChat(true, () => isMounted.current);
            }
        });
    }, [isFocused, isSignedIn, isVisitor, isLoadingReportData]);

    return (
        <ScreenWrapper testID="DovettaPage">
            <View style={styles.borderBottom}>
                <ReportHeaderSkeletonView onBackButtonPress={() => Navigation.goBack()} />
            </View>
            <ReportActionsSkeletonView />
        </ScreenWrapper>
    );
}
