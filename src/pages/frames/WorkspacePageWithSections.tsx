import {type ReactNode, useEffect} from 'react';
import {View} from 'react-native';
import {HeaderWithBackButton, type HeaderWithBackButtonProps} from '@/components/kit/layout/HeaderWithBackButton';
import {ScreenWrapper} from '@/components/kit/layout/ScreenWrapper';
import {ScrollViewWithContext} from '@/components/kit/wrappers/ScrollViewWithContext';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {openWorkspaceView} from '@/libs/actions/BankAccounts';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

type WorkspacePageWithSectionsProps = Pick<HeaderWithBackButtonProps, 'icon' | 'title'> & {
    testID: string;
    policyID: string;
    /** The page shows nothing of the workspace's bank account, so that needs no loading. */
    shouldSkipBankAccount?: boolean;
    /** Buttons: at the end of the header, below it on a phone. */
    controls?: ReactNode;
    /** They are small enough to stay in a phone's header. */
    areControlsSmall?: boolean;
    /** One `Section` after the other. */
    children: ReactNode;
};

/** Loads what a page shows of the workspace's bank account. */
export function fetchData(policyID: string, shouldSkip: boolean): void {
    if (!shouldSkip) {
        openWorkspaceView(policyID);
    }
}

/** What stands around each page that the menu of a workspace opens, when it consists of sections. */
export function WorkspacePageWithSections({
    testID,
    policyID,
    shouldSkipBankAccount = false,
    controls,
    areControlsSmall = false,
    children,
    ...header
}: WorkspacePageWithSectionsProps) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout, isPageNarrow} = useResponsiveLayout();
    const isBelowHeader = isPageNarrow && !areControlsSmall;
    useEffect(() => fetchData(policyID, shouldSkipBankAccount), [policyID, shouldSkipBankAccount]);
    useNetwork({onReconnect: () => fetchData(policyID, shouldSkipBankAccount)});
    return (
        <ScreenWrapper testID={testID} shouldShowOfflineIndicatorInWideScreen>
            <HeaderWithBackButton
                {...header}
                shouldUseHeadlineHeader
                shouldShowBackButton={shouldUseNarrowLayout}
                onBackButtonPress={() => Navigation.goBack(ROUTES.WORKSPACE_INITIAL.getRoute(policyID))}
            >
                {!isBelowHeader && !!controls && <View style={!isPageNarrow && styles.pr3}>{controls}</View>}
            </HeaderWithBackButton>
            {isBelowHeader && !!controls && <View style={styles.ph5}>{controls}</View>}
            <ScrollViewWithContext style={styles.flex1} contentContainerStyle={styles.settingsPageContent}>
                {children}
            </ScrollViewWithContext>
        </ScreenWrapper>
    );
}
