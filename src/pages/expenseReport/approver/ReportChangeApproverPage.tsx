/*
 * Offers two ways to change who approves an expense report: adding an approver, or taking the
 * approval over oneself. The page is shown if isChangeApproverAction accepts the report, and the
 * second way is listed if the user may approve it. The row pressed last is kept in state and marks
 * the selected row. Nothing is carried out until the confirm button is pressed, which then either
 * opens a further page or assigns the report and goes back.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {RenderHTML} from '@/components/kit/basics/RenderHTML';
import {RadioListItem, SelectionList} from '@/components/kit/lists/SelectionList';
import {useEnvironment} from '@/hooks/app/useEnvironment';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {assignReportToMe} from '@/libs/actions/IOU';
import {isChangeApproverAction} from '@/libs/model/ReportSecondaryActionUtils';
import {isAllowedToApproveExpenseReport} from '@/libs/model/ReportUtils';
import {Navigation, type ScreenRoute} from '@/libs/Navigation';
import {getRouteOnUpperPlan} from '@/pages/frames/getRouteOnUpperPlan';
import {type WithReportProps, withReportOrNotFound} from '@/pages/guards';
import {ROUTES} from '@/ROUTES';
import type {SCREENS} from '@/SCREENS';
import type {ValueOf} from '@/types';
import {ChoiceMark, ChorePage, ConfirmButton, PageIntro} from '../parts';

/**
 * These values serve as row keys too: a pressed row hands its keyForList back to setChosen, and
 * confirm compares it with them. A row with a key from elsewhere would end up in the last branch
 * of confirm, which assigns the report.
 */
const APPROVER_OPTIONS = {ADD_APPROVER: 'addApprover', BYPASS_APPROVER: 'bypassApprover'} as const;

const OPTION_TEXTS = [
    [APPROVER_OPTIONS.ADD_APPROVER, 'iou.changeApprover.actions.addApprover', 'iou.changeApprover.actions.addApproverSubtitle'],
    [APPROVER_OPTIONS.BYPASS_APPROVER, 'iou.changeApprover.actions.bypassApprovers', 'iou.changeApprover.actions.bypassApproversSubtitle'],
] as const;

function ChangeApprover({report, policy, route}: WithReportProps & {route: ScreenRoute<typeof SCREENS.REPORT_DETAILS.CHANGE_APPROVER>}) {
    const {reportID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [chosen, setChosen] = useState<ValueOf<typeof APPROVER_OPTIONS>>();
    const [hasError, setHasError] = useState(false);
    // Without a report this is false, and the page shows its not-found state instead of the
    // options.
    const isAllowed = useComputed(() => !!report && isChangeApproverAction({report, policy}), [report, policy]);
    const mayApprove = useComputed(() => isAllowedToApproveExpenseReport(report, undefined, policy), [report, policy]);
    const {environmentURL} = useEnvironment();
    const workflowSettingLink = `${environmentURL}/${ROUTES.WORKSPACE_WORKFLOWS.getRoute(report?.policyID)}`;
    // The list has one row or two. Adding an approver stays in it, while bypassing drops out for a
    // user who may not approve this report.
    const options = OPTION_TEXTS.filter(([option]) => option !== APPROVER_OPTIONS.BYPASS_APPROVER || mayApprove);
    const rows = options.map(([option, text, subtitle]) => ({
        keyForList: option,
        text: translate(text),
        alternateText: translate(subtitle),
        isSelected: option === chosen,
    }));

    const confirm = () => {
        // Confirming with no row chosen only raises the error text on the button. Pressing a row
        // clears it again.
        if (!chosen) {
            setHasError(true);
        } else if (chosen === APPROVER_OPTIONS.ADD_APPROVER) {
            // This branch changes nothing on the report, it just moves on to the page that adds an
            // approver. Without a policy there is no plan to consider, so the route is used as it
            // is.
            const addRoute = ROUTES.REPORT_CHANGE_APPROVER_ADD_APPROVER.getRoute(reportID);
            // Several approvers are a feature of the upper plan.
            Navigation.navigate(policy ? getRouteOnUpperPlan(policy, CONST.UPGRADE_FEATURE_INTRO_MAPPING.multiApprovalLevels, addRoute) : addRoute);
        } else {
            // The report is assigned before the page is left. If no backTo was given, going back
            // leads to the report itself.
            assignReportToMe(report, policy);
            Navigation.goBack(backTo ?? ROUTES.REPORT_WITH_ID.getRoute(reportID));
        }
    };

    return (
        <ChorePage
            testID="ReportChangeApproverPage"
            title={translate('iou.changeApprover.title')}
            onBackButtonPress={() => Navigation.goBack(backTo)}
            isNotFound={!isAllowed}
        >
            <PageIntro>{translate('iou.changeApprover.subtitle')}</PageIntro>
            <View style={[styles.ph5, styles.pb3]}>
                <RenderHTML html={translate('iou.changeApprover.description', {workflowSettingLink})} style={styles.textSupportingNormal} />
            </View>
            <SelectionList
                data={rows}
                ListItem={RadioListItem}
                rightHandSideComponent={({isSelected}) => <ChoiceMark isSelected={isSelected} />}
                alternateNumberOfSupportedLines={2}
                onSelectRow={({keyForList}) => {
                    setChosen(keyForList);
                    setHasError(false);
                }}
                footerContent={
                    <ConfirmButton
                        text={translate('iou.changeApprover.title')}
                        error={hasError ? translate('reportChores.chooseOption') : undefined}
                        onPress={confirm}
                    />
                }
            />
        </ChorePage>
    );
}

export const ReportChangeApproverPage = withReportOrNotFound()(ChangeApprover);
