import {useState} from 'react';
import {CONST} from '@/CONST';
import {Badge} from '@/components/kit/basics/Badge';
import {FormAlertWithSubmitButton} from '@/components/kit/forms/FormAlertWithSubmitButton';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useComputed} from '@/hooks/store/useComputed';
import {addReportApprover} from '@/libs/actions/IOU';
import {getMemberAccountIDsForWorkspace, isVorrantPolicy} from '@/libs/model/PolicyUtils';
import {isChangeApproverAction} from '@/libs/model/ReportSecondaryActionUtils';
import {getDisplayNameForParticipant, isAllowedToApproveExpenseReport} from '@/libs/model/ReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getPersonalDetail} from '@/libs/records/people';
import {type WithReportProps, withReportOrNotFound} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import {LedgerraIcons} from '@/styles';
import type {Maybe, Policy, Report} from '@/types';
import {ApproverSelectionList} from './ApproverSelectionList';

/** The members to whom a report could go instead. */
export function listOtherApprovers(report: Maybe<Report>, policy: Maybe<Policy>) {
    const accountIDs = getMemberAccountIDsForWorkspace(policy?.employeeList, false, false);
    return Object.values(policy?.employeeList ?? {}).flatMap(({email, role}) => {
        const accountID = email && accountIDs[email];
        if (!email || !accountID || accountID === report?.managerID || !isAllowedToApproveExpenseReport(report, accountID, policy)) {
            return [];
        }
        const name = getDisplayNameForParticipant({accountID});
        const icons = [{source: getPersonalDetail(accountID)?.avatar ?? LedgerraIcons.FallbackAvatar, type: CONST.ICON_TYPE_AVATAR, name, id: accountID}];
        return {text: name, alternateText: email, keyForList: email, login: email, value: accountID, icons, isAdmin: role === CONST.REPORT.ROLE.ADMIN};
    });
}

function AddApprover({report, policy, route}: WithReportProps & {route: ScreenRoute<typeof SCREENS.REPORT_DETAILS.ADD_APPROVER>}) {
    const {translate} = useLocalize();
    const [selectedLogin, setSelectedLogin] = useState<string>();
    const isAllowed = useComputed(() => !!report && isChangeApproverAction({report, policy}) && isVorrantPolicy(policy), [report, policy]);
    const members = useComputed(() => listOtherApprovers(report, policy), [report, policy]);

    const confirm = () => {
        const chosen = members.find(({login}) => login === selectedLogin);
        if (chosen) {
            addReportApprover(report, chosen.login, chosen.value, policy);
            Navigation.dismissModal();
        }
    };

    const adminBadge = {rightElement: <Badge text={translate('common.admin')} />, rightLabel: translate('common.admin')};
    return (
        <ApproverSelectionList
            testID="ReportAddApproverPage"
            title={translate('iou.changeApprover.actions.addApprover')}
            subtitle={translate('iou.changeApprover.addApprover.subtitle')}
            approvers={members.map((member) => (member.isAdmin ? {...member, ...adminBadge} : member))}
            isNotFound={!isAllowed}
            onSelectApprover={([chosen]) => setSelectedLogin(chosen?.login)}
            onBackButtonPress={() => Navigation.goBack(ROUTES.REPORT_CHANGE_APPROVER.getRoute(route.params.reportID), {compareParams: false})}
            footerContent={
                <FormAlertWithSubmitButton buttonText={translate('common.save')} isDisabled={!selectedLogin} enabledWhenOffline onSubmit={confirm} />
            }
        />
    );
}

export const ReportAddApproverPage = withReportOrNotFound()(AddApprover);
