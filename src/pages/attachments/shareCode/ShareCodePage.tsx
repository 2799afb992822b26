import {CONST} from '@/CONST';
import {MenuItem} from '@/components/kit/menus/MenuItem';
import {useReportHeading} from '@/components/messages/heading/useReportHeading';
import {useCurrentUserPersonalDetails} from '@/hooks/account/useCurrentUserPersonalDetails';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {isSelfDM} from '@/libs/model/ReportUtils';
import {getDefaultWorkspaceAvatar} from '@/libs/model/UserAvatarUtils';
import {Navigation} from '@/libs/Navigation';
import {type ChatPageProps, withChat} from '@/pages/chat/withChat';
import {ROUTES} from '@/ROUTES';
import {CodePage} from './CodePage';
import {getLogoForWorkspace, ROUND_LOGO} from './getLogoForWorkspace';

const ICONS = ['Users'] as const;
const {SHARE_CODE} = CONST.REFERRAL_PROGRAM.CONTENT_TYPES;

/** The user's own code, which leads to their profile. */
export function ShareCodePage() {
    const {formatPhoneNumber, translate} = useLocalize();
    const styles = useThemeStyles();
    const icons = useMemoizedLazyLedgerraIcons(ICONS);
    const {accountID, displayName, login = ''} = useCurrentUserPersonalDetails();
    const [title, subtitle] = [formatPhoneNumber(displayName || login), formatPhoneNumber(login)];
    return (
        <CodePage
            path={ROUTES.PROFILE.getRoute(accountID, undefined, login)}
            title={title}
            subtitle={subtitle === title ? undefined : subtitle}
            logo={ROUND_LOGO}
            goBack={() => Navigation.goBack()}
            rows={
                <MenuItem
                    role="menuitem"
                    icon={icons.Users}
                    title={translate('referralProgram.title')}
                    shouldShowRightIcon
                    wrapperStyle={[styles.popoverMenuRow, styles.ph5]}
                    onPress={() => Navigation.navigate(ROUTES.REFERRAL_DETAILS_MODAL.getRoute(SHARE_CODE, Navigation.getActiveRoute()))}
                />
            }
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
