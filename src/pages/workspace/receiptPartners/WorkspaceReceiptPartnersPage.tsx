/*
 * Shows how a workspace stands with its receipt partner and, while the partner is enabled, the
 * settings that go with it. PartnerRow offers setting up, reconnecting or disconnecting, depending
 * on what getReceiptPartnersIntegrationData reads from the policy. ReceiptPartners asks for the
 * data and draws the switches and links below that row. Connecting happens at an outside address,
 * so the page learns of the result only by asking again, which it does when the app comes to the
 * foreground or the network returns. Once enabled goes from false to true, it moves on to the
 * invite page by itself.
 */
import {useEffect, useEffectEvent} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {Button} from '@/components/kit/buttons/Button';
import {Section} from '@/components/kit/layout/Section';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ThreeDotsMenu} from '@/components/kit/menus/ThreeDotsMenu';
import {ToggleSettingOptionRow} from '@/components/kit/menus/ToggleSettingOptionRow';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {useAppState} from '@/hooks/app/useAppState';
import {useMemoizedLazyIllustrations} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {ModalActions} from '@/hooks/overlays/useModal';
import {usePrevious} from '@/hooks/react/usePrevious';
import {useNetwork} from '@/hooks/store/useNetwork';
import {asyncOpenURL} from '@/libs/actions/Link';
import {
    openPolicyReceiptPartnersPage,
    removePolicyReceiptPartnersConnection,
    togglePolicyUberAutoInvite,
    togglePolicyUberAutoRemove,
} from '@/libs/actions/Policy/rules';
import {closeFieldErrors, inUber} from '@/libs/actions/settings';
import {Navigation} from '@/libs/Navigation';
import {readMarks} from '@/pages/frames/readMarks';
import {SettingRow} from '@/pages/frames/SettingRow';
import {WorkspacePageWithSections} from '@/pages/frames/WorkspacePageWithSections';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {Policy} from '@/types';
import {getConnectURL, getReceiptPartnersIntegrationData} from './partnerData';

const {UBER} = CONST.POLICY.RECEIPT_PARTNERS.NAME;
/**
 * Stands outside the component so that the hook is handed the same array on each render.
 */
const PICTURES = ['ReceiptUpload'] as const;

/** The partner with its state, and what can be done about it. */
function PartnerRow({policy}: {policy: Policy}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {showConfirmModal} = useConfirmModal();
    const {id, receiptPartners} = policy;
    const uber = receiptPartners?.uber;
    // Two different flags decide what the row offers: isConnected comes from the record's enabled,
    // shouldShowEnterCredentialsError from its error. Both can be true at once, and then the row
    // has its menu and its error text together.
    const {title, description, errorFields, errors, isConnected, shouldShowEnterCredentialsError} = getReceiptPartnersIntegrationData(policy, UBER, translate);
    // Stays undefined until the record has both an address and a token, and connect then does
    // nothing when pressed. The check on uber comes first because getConnectURL takes its argument
    // apart and would throw on undefined.
    const connectURL = uber && getConnectURL(uber);
    // The address has a token in it, so it is made out of sight of the log.
    const connect = () => connectURL && asyncOpenURL(Promise.resolve(), () => connectURL);

    // Waits for the answer to the question before anything is removed, so the connection is
    // untouched while the modal is open.
    const disconnect = async () => {
        const {action} = await showConfirmModal({
            title: translate('workspace.receiptPartners.uber.disconnect'),
            prompt: translate('workspace.receiptPartners.uber.disconnectPrompt'),
            confirmText: translate('workspace.receiptPartners.uber.disconnect'),
            cancelText: translate('common.cancel'),
            danger: true,
        });
        // Only an explicit confirmation removes the connection; with any other answer the function
        // ends without a change.
        if (action === ModalActions.CONFIRM) {
            removePolicyReceiptPartnersConnection(id, UBER);
        }
    };
    // Errors of the connection as a whole are shown before those kept under the field name. The
    // right side has a menu when the partner is connected or has a credentials error, and
    // otherwise the setup button. A connected partner without an error gets only the entry for
    // disconnecting; with an error and a connectURL the entry for reconnecting comes before it.
    // The setup button shows as loading until there is a record for uber, and it is disabled
    // offline because connecting needs the outside page.
    return (
        <OfflineWithFeedback
            pendingAction={uber?.pendingAction}
            errors={errors ?? errorFields?.name}
            onClose={() => closeFieldErrors(inUber(id), 'name')}
            shouldHideOnDelete={false}
        >
            <MenuItem
                title={title}
                description={description}
                numberOfLinesDescription={5}
                icon="Car"
                interactive={false}
                errorText={shouldShowEnterCredentialsError ? translate('workspace.common.authenticationError', title) : undefined}
                brickRoadIndicator={shouldShowEnterCredentialsError || !isEmptyObject(errorFields) ? CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR : undefined}
                wrapperStyle={styles.sectionMenuItemTopDescription}
                shouldShowRightComponent
                rightComponent={
                    isConnected || shouldShowEnterCredentialsError ? (
                        <ThreeDotsMenu
                            shouldSelfPosition
                            menuItems={[
                                ...(shouldShowEnterCredentialsError && connectURL
                                    ? [{text: translate('workspace.receiptPartners.uber.connectionError'), icon: 'Sync' as const, onSelected: connect}]
                                    : []),
                                {
                                    text: translate('workspace.receiptPartners.uber.disconnect'),
                                    icon: 'Trashcan',
                                    shouldCallAfterModalHide: true,
                                    onSelected: disconnect,
                                },
                            ]}
                        />
                    ) : (
                        <View style={styles.justifyContentCenter}>
                            <Button small text={translate('workspace.accounting.setup')} isLoading={!uber} isDisabled={isOffline} onPress={connect} />
                        </View>
                    )
                }
            />
        </OfflineWithFeedback>
    );
}

/** Services that send receipts by themselves. */
function ReceiptPartners({policy}: WorkspacePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {ReceiptUpload} = useMemoizedLazyIllustrations(PICTURES);
    const {isForeground} = useAppState();
    const {id, receiptPartners} = policy;
    // Without a record the empty object takes its place: the three switches read false, the
    // billing account is undefined, and the page is drawn as not connected instead of failing.
    const {enabled = false, autoInvite = false, autoRemove = false, centralBillingAccountEmail} = receiptPartners?.uber ?? {};
    // Binds the record and its place in the workspace once, so that a row below only has to name
    // its field, as in marks('autoInvite').
    const marks = readMarks(receiptPartners?.uber, inUber(id));

    // The partner's page is another one: whoever comes back from it wants to see what has become of it.
    useEffect(() => {
        // The effect runs on opening, for another workspace, and on each change of isForeground in
        // either direction. The check keeps it from loading when the app goes to the background.
        if (isForeground) {
            openPolicyReceiptPartnersPage(id);
        }
    }, [id, isForeground]);
    // A network that returns while the app stays in the foreground changes neither id nor
    // isForeground, so the effect above wouldn't run. This covers that case.
    useNetwork({onReconnect: () => openPolicyReceiptPartnersPage(id)});

    // Keeps the earlier value of enabled beside the current one, since the current one alone can't
    // tell a fresh connection from one that has been there for long.
    const wasEnabled = usePrevious(enabled);
    // Compared strictly with false, so an earlier value of undefined doesn't count as a change.
    // From false to true leads to the invite page; a page that opens with enabled already true
    // stays where it is. As an effect event it reads the latest id and wasEnabled without making
    // them reasons to run again, which is why the effect below depends on enabled alone.
    const goOn = useEffectEvent(() => {
        if (enabled && wasEnabled === false) {
            Navigation.navigate(ROUTES.WORKSPACE_RECEIPT_PARTNERS_INVITE.getRoute(id, UBER));
        }
    });
    // biome-ignore lint/correctness/useExhaustiveDependencies: once for each connection
    useEffect(() => goOn(), [enabled]);

    // The switches, the invitations and the billing account are drawn only while enabled is true,
    // so they go together as soon as the partner is disconnected. PartnerRow stays in any case,
    // because it is the way to connect again.
    return (
        <WorkspacePageWithSections
            testID="WorkspaceReceiptPartnersPage"
            policyID={id}
            title={translate('workspace.receiptPartners.title')}
            icon={ReceiptUpload}
            shouldSkipBankAccount
        >
            <Section isCentralPane subtitleMuted subtitle={translate('workspace.receiptPartners.subtitle')}>
                <View>
                    <PartnerRow policy={policy} />
                    {enabled && (
                        <>
                            <ToggleSettingOptionRow
                                {...marks('autoInvite')}
                                title={translate('workspace.receiptPartners.uber.autoInvite')}
                                isActive={autoInvite}
                                onToggle={(isOn) => togglePolicyUberAutoInvite(id, isOn)}
                            />
                            <ToggleSettingOptionRow
                                {...marks('autoRemove')}
                                title={translate('workspace.receiptPartners.uber.autoRemove')}
                                isActive={autoRemove}
                                onToggle={(isOn) => togglePolicyUberAutoRemove(id, isOn)}
                            />
                            <SettingRow
                                title={translate('workspace.receiptPartners.uber.invitations')}
                                route={ROUTES.WORKSPACE_RECEIPT_PARTNERS_INVITE_EDIT.getRoute(id, UBER)}
                                wrapperStyle={styles.sectionMenuItemTopDescription}
                            />
                            <SettingRow
                                {...marks('centralBillingAccountEmail')}
                                description={translate('workspace.receiptPartners.uber.billingAccount')}
                                title={centralBillingAccountEmail}
                                route={ROUTES.WORKSPACE_RECEIPT_PARTNERS_CHANGE_BILLING_ACCOUNT.getRoute(id, UBER)}
                                wrapperStyle={styles.sectionMenuItemTopDescription}
                            />
                        </>
                    )}
                </View>
            </Section>
        </WorkspacePageWithSections>
    );
}

/**
 * Bound to the same feature as the invite page, to which this page leads. The component reads
 * policy without a check and so relies on withWorkspace to supply it.
 */
export const WorkspaceReceiptPartnersPage = withWorkspace(ReceiptPartners, {feature: CONST.POLICY.MORE_FEATURES.ARE_RECEIPT_PARTNERS_ENABLED});
