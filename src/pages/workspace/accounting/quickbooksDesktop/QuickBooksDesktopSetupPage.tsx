/*
 * Asks for the setup link of one workspace and shows a loading indicator, the link or an error in
 * its place. `useSetupLink` keeps the state of the request in a single value: undefined while
 * there is no answer, then either an object with the link or 'failed'. `SetupLink` chooses its
 * view from that value alone, and both its back button and its confirm button dismiss the modal.
 * The component is exported through `setUpPage` and counts on receiving a `policy` from it.
 */
import {useEffect, useState} from 'react';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {Text} from '@/components/kit/basics/Text';
import {CopyableTextField} from '@/components/kit/inputs/CopyableTextField';
import {ConfirmationPage} from '@/components/kit/layout/ConfirmationPage';
import {FullScreenLoadingIndicator} from '@/components/kit/status/FullScreenLoadingIndicator';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useNetwork} from '@/hooks/store/useNetwork';
import {getQuickbooksDesktopCodatSetupLink, readSetupLink} from '@/libs/actions/connections/quickbooksDesktop';
import {Navigation} from '@/libs/Navigation';
import {PanelPage} from '@/pages/frames/PanelPage';
import type {WorkspacePageProps} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {setUpPage} from './setUpPage';

/**
 * Declared outside the component so that each render hands the hook the same array; `as const`
 * keeps the exact names in the type.
 */
const PICTURES = ['SpreadsheetComputer', 'EmptyShelf'] as const;

/** An answer without a link is a failure too. */
type Search = {link: string} | 'failed' | undefined;

/**
 * Sends the request once the device is online and keeps the first outcome. Because 'failed' is
 * truthy like a link object, a failure ends the search too, and another try needs a fresh mount.
 */
function useSetupLink(policyID: string): Search {
    const {isOffline} = useNetwork();
    const [search, setSearch] = useState<Search>();
    // Losing the connection during a request turns this false, which makes the effect drop that
    // request. Coming back online turns it true again and a new request goes out.
    const isSearching = !search && !isOffline;
    useEffect(() => {
        if (!isSearching) {
            return;
        }
        // Belongs to one run of the effect. The cleanup clears it, so a late answer cannot set the
        // state of a later run or of an unmounted page; the request itself is not aborted.
        let isCurrent = true;
        // An undefined or empty link is stored as 'failed', so the field for copying is not drawn
        // without a value.
        const finish = (link?: string) => isCurrent && setSearch(link ? {link} : 'failed');
        getQuickbooksDesktopCodatSetupLink(policyID).then(
            (answer) => finish(readSetupLink(answer)),
            () => finish(),
        );
        return () => {
            isCurrent = false;
        };
    }, [policyID, isSearching]);
    return search;
}

/** Shows the link that connects a workspace, to be opened on the computer on which QuickBooks Desktop runs. */
function SetupLink({policy: {id}}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {environmentURL} = useEnvironment();
    const {SpreadsheetComputer, EmptyShelf} = useMemoizedLazyIllustrations(PICTURES);
    const search = useSetupLink(id);
    const close = () => Navigation.dismissModal();
    const hasFailed = search === 'failed';
    return (
        <PanelPage
            testID="QuickBooksDesktopSetupPage"
            title={translate('workspace.qbd.qbdSetup')}
            // A link that has come can still be copied.
            needsConnection={!search}
            onBackButtonPress={close}
        >
            {search ? (
                <ScrollView contentContainerStyle={styles.flexGrow1}>
                    <ConfirmationPage
                        illustration={hasFailed ? EmptyShelf : SpreadsheetComputer}
                        heading={translate(hasFailed ? 'workspace.qbd.setupPage.setupErrorTitle' : 'workspace.qbd.setupPage.title')}
                        description={
                            hasFailed ? (
                                <RenderHTML html={translate('workspace.qbd.setupPage.setupErrorBody', {dovettaLink: `${environmentURL}/${ROUTES.DOVETTA}`})} />
                            ) : (
                                <>
                                    <Text style={[styles.textSupportingNormal, styles.textAlignCenter, styles.mb5]}>
                                        {translate('workspace.qbd.setupPage.body')}
                                    </Text>
                                    <CopyableTextField value={search.link} />
                                </>
                            )
                        }
                        shouldShowButton
                        buttonText={translate('common.buttonConfirm')}
                        onButtonPress={close}
                    />
                </ScrollView>
            ) : (
                <FullScreenLoadingIndicator />
            )}
        </PanelPage>
    );
}

export const QuickBooksDesktopSetupPage = setUpPage(SetupLink);
