/*
 * Lays out the heading of a page with its actions in a row and the loading bar beneath. The order
 * in the row is fixed: title, sign-in for anonymous visitors, the page's own children, help,
 * search. The title takes the free space and is cut to one line, which leaves the actions at the
 * end of the row.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {SearchButton} from '@/components/kit/buttons/SearchButton';
import {SidePanelButton} from '@/components/shell/SidePanel';
import {useIsAnonymousUser} from '@/hooks/account/useIsAnonymousUser';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePageTitle} from '@/hooks/navigation/usePageTitle';
import {useLoadingBarVisibility} from '@/hooks/store/useLoadingBarVisibility';
import {LoadingBar} from './LoadingBar';
import {SignInButton} from './SignInButton';

type TopBarProps = {
    /**
     * Used twice: as the visible heading and as the page title.
     */
    breadcrumbLabel: string;
    shouldDisplaySearch?: boolean;
    /**
     * Allows the help button, which may still hide itself while the help panel is open.
     */
    shouldDisplayHelpButton?: boolean;
    /** Shows the loading bar beside the times when the app itself is loading. */
    shouldShowLoadingBar?: boolean;
    /** What else can be done here. */
    children?: ReactNode;
};

/** Heads the first page of an area. */
export function TopBar({breadcrumbLabel, shouldDisplaySearch = false, shouldDisplayHelpButton = false, shouldShowLoadingBar = false, children}: TopBarProps) {
    const styles = useThemeStyles();
    const isAnonymous = useIsAnonymousUser();
    // Joined with shouldShowLoadingBar by an or, so a page can add a reason to show the bar but
    // cannot suppress it: false from the page and true from here still shows it.
    const isAppLoading = useLoadingBarVisibility();
    usePageTitle(breadcrumbLabel);
    return (
        <View style={styles.w100}>
            <View style={styles.topBar}>
                <Text role={CONST.ROLE.HEADER} aria-level={1} numberOfLines={1} style={[styles.flex1, styles.textHeadlineH1]}>
                    {breadcrumbLabel}
                </Text>
                {isAnonymous && <SignInButton />}
                {children}
                {shouldDisplayHelpButton && <SidePanelButton />}
                {shouldDisplaySearch && <SearchButton />}
            </View>
            <LoadingBar shouldShow={shouldShowLoadingBar || isAppLoading} />
        </View>
    );
}
