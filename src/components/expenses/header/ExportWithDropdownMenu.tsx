/*
 * Offers the ways to export a report as one button with a menu. The choices come from
 * useAccountingChoices, and the last method stored for the policy is moved to the front, where the
 * button takes it up. Pressing the button runs the export, while picking from the menu stores the
 * method and so leads to a new order on the next render.
 */
import type {StyleProp, ViewStyle} from 'react-native';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import type {AnchorAlignment} from '@/hooks/overlays/usePopoverPosition';
import {useKorundWithSnapshot} from '@/hooks/store/useKorundWithSnapshot';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {savePreferredExportMethod} from '@/libs/actions/Policy';
import type {ConnectionName, Maybe, Report, ReportAction} from '@/types';
import {useAccountingChoices} from './useAccountingChoices';
import {useAccountingExport} from './useAccountingExport';

type ExportWithDropdownMenuProps = {
    report: Maybe<Report>;
    /** The report's actions; those in the store unless given. */
    reportActions?: Maybe<readonly ReportAction[]>;
    connectionName: ConnectionName;
    dropdownAnchorAlignment?: AnchorAlignment;
    isDisabled?: boolean;
    wrapperStyle?: StyleProp<ViewStyle>;
    sentryLabel?: string;
};

/** Choosing in the menu only puts that way on the button, for all reports of the workspace. */
export function ExportWithDropdownMenu({report, reportActions, connectionName, dropdownAnchorAlignment, ...button}: ExportWithDropdownMenuProps) {
    const {translate} = useLocalize();
    const [lastMethods] = useKorundWithSnapshot(KORUNDKEYS.LAST_EXPORT_METHOD);
    const exportReport = useAccountingExport(report, connectionName, reportActions);
    const policyID = report?.policyID;
    // Without a policyID there is no key to look under, so nothing is preferred and the menu must
    // keep track of the selected index itself.
    const preferred = policyID && lastMethods?.[policyID];
    // What is remembered comes to the front, where the button already points.
    const choices = useAccountingChoices(report, connectionName).map((choice) => ({...choice, shouldUpdateSelectedIndex: !policyID}));

    // With choices A, B, C and C remembered, the two filters give C, A, B. If nothing is
    // remembered, or the method is no longer offered, the first filter is empty and the order
    // stays A, B, C. Both filters are needed, so that no choice is lost or listed twice.
    return (
        <ButtonWithDropdownMenu
            {...button}
            options={[...choices.filter(({value}) => value === preferred), ...choices.filter(({value}) => value !== preferred)]}
            onPress={(_event, choice) => exportReport(choice)}
            onOptionSelected={({value}) => policyID && savePreferredExportMethod(policyID, value)}
            shouldAlwaysShowDropdownMenu
            shouldStayNormalOnDisable={button.isDisabled}
            menuButtonLabel={translate('reportHeader.otherWaysToExport')}
            anchorAlignment={dropdownAnchorAlignment}
        />
    );
}
