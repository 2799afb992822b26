/*
 * Leads an admin through connecting Sage Intacct to a workspace, either with new credentials or by
 * copying a connection from another workspace. From the list of existing connections, the first
 * row goes to the prerequisites, whose button goes on to the credentials, while the other rows
 * copy a connection. One shared wrapper applies the same access rule to the three pages and hands
 * them the policy whose id the routes and actions need. The two pages that finish the job pass
 * their action to the function from useLeaveAfter. Apart from the policy id in the routes, the
 * pages hand nothing to one another.
 */
import type {ComponentType} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {ImageSVG} from '@/components/kit/basics/ImageSVG';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {FormProvider, InputWrapper} from '@/components/kit/forms/Form';
import {TextInput} from '@/components/kit/inputs/TextInput';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useAutoFocusInput} from '@/hooks/input/useAutoFocusInput';
import {useMemoizedLazyIllustrations, useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {useNetwork} from '@/hooks/store/useNetwork';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {copyExistingPolicyConnection} from '@/libs/actions/connections/connection';
import {connectToSageIntacct} from '@/libs/actions/connections/sageIntacct';
import {openExternalLink} from '@/libs/actions/Link';
import {getAdminPoliciesConnectedToSageIntacct} from '@/libs/model/PolicyUtils';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {fileDownload} from '@/libs/services/fileDownload';
import {getFieldRequiredErrors} from '@/libs/text/ValidationUtils';
import {ConnectionLayout} from '@/pages/frames/ConnectionLayout';
import {PanelPage} from '@/pages/frames/PanelPage';
import {useLeaveAfter} from '@/pages/frames/useLeaveAfter';
import {type WorkspacePageProps, withWorkspace} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import {StyleVariables} from '@/styles';
import {type SageIntacctCredentialsForm, SageIntacctCredentialsFormInputIDs} from '@/types/form';
import {INTACCT} from './parts';

/**
 * Both variants go into the access list in setUpPage, beside the feature that has to be enabled.
 * The three pages share that guard, so a change to it opens or closes all of them together.
 */
const {ADMIN, VORRANT} = CONST.POLICY.ACCESS_VARIANTS;
/**
 * Made once, outside the component, so that the hook gets the same array on each render. A literal
 * written in the call would be a new array each time.
 */
const PICTURES = ['SpreadsheetComputer'] as const;
const ICONS = ['NewWindow'] as const;
/**
 * The order of these values is the order of the fields on the credentials page, and the first one
 * gets the focus. A value added to the form's IDs becomes a required field here by itself, but it
 * also needs a label under "common." and a place in the object that connect sends.
 */
const INPUT_IDS = Object.values(SageIntacctCredentialsFormInputIDs);

/** For admins who want to connect Sage Intacct. It needs no connection yet. */
const setUpPage = (Page: ComponentType<WorkspacePageProps>) =>
    withWorkspace(Page, {access: [VORRANT, ADMIN], feature: CONST.POLICY.MORE_FEATURES.ARE_CONNECTIONS_ENABLED});

/** What has to be done in Sage Intacct before it lets anybody in. */
export const SageIntacctPrerequisitesPage = setUpPage(({policy: {id}}) => {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Being offline disables the download row alone. The link to the steps and the Next button do
    // not look at it.
    const {isOffline} = useNetwork();
    const {SpreadsheetComputer} = useMemoizedLazyIllustrations(PICTURES);
    const {NewWindow} = useMemoizedLazyLedgerraIcons(ICONS);
    // Neither row leaves a trace of having been pressed, so Next goes on to the credentials
    // whether or not the package was downloaded or the steps were read.
    return (
        <PanelPage testID="SageIntacctPrerequisitesPage" title={translate('workspace.intacct.sageIntacctSetup')} backTo={ROUTES.POLICY_ACCOUNTING.getRoute(id)}>
            <ScrollView style={styles.flex1}>
                <View style={[styles.alignItemsCenter, styles.pv5]}>
                    <ImageSVG src={SpreadsheetComputer} width={StyleVariables.errorPageIconWidth} height={StyleVariables.errorPageIconHeight} />
                </View>
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.textAlignCenter, styles.ph5, styles.pb3]}>
                    {translate('workspace.intacct.prerequisitesTitle')}
                </Text>
                <MenuItem
                    icon="Download"
                    title={translate('workspace.intacct.downloadLedgerraPackage')}
                    numberOfLinesTitle={0}
                    disabled={isOffline}
                    onPress={() => fileDownload(translate, CONST.SAGE_INTACCT_PACKAGE_URL)}
                />
                <MenuItem
                    icon="Task"
                    title={translate('workspace.intacct.followSteps')}
                    numberOfLinesTitle={0}
                    shouldShowRightIcon
                    iconRight={NewWindow}
                    onPress={() => openExternalLink(CONST.HOW_TO_CONNECT_TO_SAGE_INTACCT)}
                />
            </ScrollView>
            <FixedFooter style={styles.pt3}>
                <Button
                    success
                    large
                    pressOnEnter
                    text={translate('common.next')}
                    onPress={() => Navigation.navigate(ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_ENTER_CREDENTIALS.getRoute(id))}
                />
            </FixedFooter>
        </PanelPage>
    );
});

/** Takes what one signs in with. It lies in no draft, and the password is sent as it was typed. */
export const EnterSageIntacctCredentialsPage = setUpPage(({policy: {id}}) => {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The ref goes to the field at index 0 and the others get undefined, so a single field
    // competes for the focus when the page opens.
    const {inputCallbackRef} = useAutoFocusInput();
    // The way back from here is to dismiss the whole modal, not to return to the prerequisites,
    // and for that reason PanelPage gets no backTo.
    const leaveAfter = useLeaveAfter({onBackButtonPress: () => Navigation.dismissModal()});
    // The form is told not to trim, because that would change the password too, so the two IDs are
    // trimmed here instead. With " acme " as company and " pw " as password, "acme" and " pw " are
    // sent. If the form trimmed its values, a password that begins or ends with a space would no
    // longer match.
    const connect = ({companyID, userID, password}: SageIntacctCredentialsForm) =>
        connectToSageIntacct(id, {companyID: companyID.trim(), userID: userID.trim(), password});
    // Validation runs over the same INPUT_IDS that draw the fields, so no field can be shown
    // without being required. The connect call is wrapped in a function, which leaves it to
    // leaveAfter to start it.
    return (
        <PanelPage testID="EnterSageIntacctCredentialsPage" title={translate('workspace.intacct.sageIntacctSetup')}>
            <FormProvider<SageIntacctCredentialsForm>
                formID={KORUNDKEYS.FORMS.SAGE_INTACCT_CREDENTIALS_FORM}
                style={[styles.flexGrow1, styles.ph5]}
                submitButtonText={translate('common.confirm')}
                enabledWhenOffline
                shouldTrimValues={false}
                allowHTML
                validate={(values) => getFieldRequiredErrors(values, INPUT_IDS)}
                onSubmit={(values) => leaveAfter(() => connect(values))}
            >
                <Text role={CONST.ROLE.HEADER} aria-level={2} style={[styles.textHeadlineLineHeightXXL, styles.mb6]}>
                    {translate('workspace.intacct.enterCredentials')}
                </Text>
                {INPUT_IDS.map((inputID, index) => (
                    <View key={inputID} style={styles.mb4}>
                        <InputWrapper
                            InputComponent={TextInput}
                            inputID={inputID}
                            label={translate(`common.${inputID}`)}
                            accessibilityLabel={translate(`common.${inputID}`)}
                            role={CONST.ROLE.PRESENTATION}
                            spellCheck={false}
                            autoCorrect={false}
                            autoCapitalize="none"
                            autoComplete="off"
                            secureTextEntry={inputID === SageIntacctCredentialsFormInputIDs.PASSWORD}
                            ref={index === 0 ? inputCallbackRef : undefined}
                        />
                    </View>
                ))}
            </FormProvider>
        </PanelPage>
    );
});

/** Whoever has Sage Intacct in another workspace can take that connection. */
export const ExistingConnectionsPage = setUpPage(({policy: {id}}) => {
    const {translate, datetimeToRelative} = useLocalize();
    const leaveAfter = useLeaveAfter({onBackButtonPress: () => Navigation.dismissModal()});
    // The workspace being set up is left out, as it can't be its own source: with A and B
    // connected and A open, B alone is listed. The filter closes over id, so id has to stand in
    // the dependency list. When nothing is left, the page still offers the row for a new
    // connection.
    const connected = useComputed(() => getAdminPoliciesConnectedToSageIntacct().filter((policy) => policy.id !== id), [id]);
    return (
        <ConnectionLayout
            testID="ExistingConnectionsPage"
            title={translate('workspace.intacct.sageIntacctSetup')}
            text={translate('workspace.existingConnectionsDescription', {connectionName: INTACCT})}
            backTo={ROUTES.POLICY_ACCOUNTING.getRoute(id)}
        >
            <MenuItem
                icon="Plus"
                title={translate('workspace.common.createNewConnection')}
                shouldShowRightIcon
                onPress={() => Navigation.navigate(ROUTES.POLICY_ACCOUNTING_SAGE_INTACCT_PREREQUISITES.getRoute(id))}
            />
            {connected.map(({avatarURL, connections, id: connectedID, name}) => {
                // Any part of this path may be absent, for instance when no sync has succeeded
                // yet. The result is then undefined and picks the plain description below.
                const date = connections?.intacct?.lastSync?.successfulDate;
                // With a date, the row tells how long ago the last sync was; without one, it shows
                // just the name of the connection. The text is kept in a variable because the
                // accessibility label repeats it after the workspace name.
                const description = date
                    ? translate('workspace.common.lastSyncDate', {
                          connectionName: CONST.POLICY.CONNECTIONS.NAME_USER_FRIENDLY.intacct,
                          formattedDate: datetimeToRelative(date),
                      })
                    : translate('workspace.accounting.intacct');
                // The source workspace is the first argument of the copy and the current one the
                // second. Both are plain ids, so swapping them would reverse the direction of the
                // copy without a type error. A missing or empty avatarURL is replaced by the
                // default avatar for the name.
                return (
                    <MenuItem
                        key={connectedID}
                        title={name}
                        description={description}
                        accessibilityLabel={`${name}, ${description}`}
                        icon={avatarURL || getDefaultWorkspaceAvatar(name)}
                        iconType={CONST.ICON_TYPE_WORKSPACE}
                        avatarID={connectedID}
                        shouldShowRightIcon
                        onPress={() => leaveAfter(() => copyExistingPolicyConnection(connectedID, id, INTACCT))}
                    />
                );
            })}
        </ConnectionLayout>
    );
});
