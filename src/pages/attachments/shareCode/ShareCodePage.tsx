import {useRef} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {addTrailingForwardSlash} from '@/common/url';
import type {QRShareProps} from '@/components/attachments/qr/QRShare';
import {QRShareWithDownload, type QRShareWithDownloadHandle} from '@/components/attachments/qr/QRShareWithDownload';
import {ContextMenuItem} from '@/components/kit/menus/ContextMenuItem';
import {ScrollView} from '@/components/kit/wrappers/ScrollView';
import {useReportHeading} from '@/components/messages/heading/useReportHeading';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {isSelfDM} from '@/libs/model/ReportUtils';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {type ChatPageProps, withChat} from '@/pages/chat/withChat';
import {PanelPage} from '@/pages/frames/PanelPage';
import {Clipboard} from '@/platform/clipboard';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import {getLogoForWorkspace, ROUND_LOGO} from './getLogoForWorkspace';

const ICONS = ['Download'] as const;

type CodePageProps = Omit<QRShareProps, 'url'> & {path: string; isAllowed?: boolean; goBack: () => void};

function CodePage({path, isAllowed, goBack, ...card}: CodePageProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {environmentURL} = useEnvironment();
    const code = useRef<QRShareWithDownloadHandle>(null);
    const url = `${addTrailingForwardSlash(environmentURL)}${path}`;
    const title = translate('qrCodes.shareCode');
    const row = {isAnonymousAction: true, wrapperStyle: styles.ph5};
    return (
        <PanelPage testID="ShareCodePage" title={title} isAllowed={isAllowed} onBackButtonPress={goBack}>
            <ScrollView contentContainerStyle={styles.pb5}>
                <View style={[styles.ph5, styles.pt3, styles.pb5]}>
                    <QRShareWithDownload ref={code} url={url} {...card} />
                </View>
                <View role={CONST.ROLE.MENU} aria-label={title}>
                    <ContextMenuItem
                        {...row}
                        icon={LedgerraIcons.Copy}
                        text={translate('qrCodes.copy')}
                        successIcon={LedgerraIcons.Checkmark}
                        successText={translate('common.copied')}
                        onPress={() => Clipboard.setString(url)}
                    />
                    <ContextMenuItem {...row} icon={icons.Download} text={translate('common.download')} onPress={() => code.current?.download()} />
                </View>
            </ScrollView>
        </PanelPage>
    );
}

/** The user's own code, which leads to their profile. */
export function ShareCodePage() {
    const {formatPhoneNumber} = useLocalize();
    const {accountID, displayName, login = ''} = useCurrentUserPersonalDetails();
    const [title, subtitle] = [formatPhoneNumber(displayName || login), formatPhoneNumber(login)];
    return (
        <CodePage
            path={ROUTES.PROFILE.getRoute(accountID)}
            title={title}
            subtitle={subtitle === title ? undefined : subtitle}
            logo={ROUND_LOGO}
            goBack={() => Navigation.goBack()}
        />
    );
}

export const ReportDetailsShareCodePage = withChat(function ReportDetailsShareCodePage({report, policy, route}: ChatPageProps) {
    const {title, subtitle, parent, policyName} = useReportHeading(report);
    const logo = getLogoForWorkspace(report, policy);
    return (
        <CodePage
            path={ROUTES.REPORT_WITH_ID.getRoute(report.reportID)}
            title={title}
            subtitle={subtitle || policyName || parent.workspaceName}
            logo={logo}
            svgLogo={logo ? undefined : getDefaultWorkspaceAvatar(policy?.name)}
            isAllowed={!isSelfDM(report)}
            goBack={() => Navigation.goBack(ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID, route.params.backTo))}
        />
    );
});
