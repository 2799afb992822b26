import {type ReactNode, useState} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {BackButton} from '@/components/kit/buttons/BackButton';
import {SearchButton} from '@/components/kit/buttons/SearchButton';
import {AvatarWithDisplayName} from '@/components/messages/heading/AvatarWithDisplayName';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {isExpenseReport} from '@/libs/model/ReportUtils';
import type {Report} from '@/types';
import {describeReportStatus} from './describeReportStatus';
import {MoreMenu} from './MoreMenu';
import {PrimaryAction} from './PrimaryAction';
import {RefusedExpenseStep} from './RefusedExpenseStep';
import {RefusedStep} from './RefusedStep';
import {ReportStatusLine} from './ReportStatusLine';
import {useReportOffers} from './useReportOffers';
import {useReportSteps} from './useReportSteps';

/** With less than this the buttons would leave no room for the name. */
const ONE_ROW_WIDTH = 720;
/** Beside the More menu the main button takes all that is left. An amount that needs the whole row sends the menu to the next, which it then fills. */
const MAIN_BUTTON = {flexGrow: 1000, flexShrink: 1};

export type MoneyReportHeaderProps = {
    report: Report;
    onBackButtonPress: () => void;
    shouldDisplayBackButton?: boolean;
    /** Where to go when the report is deleted. Its chat unless given. */
    backTo?: string;
    /** Stands in place of the two buttons while expenses are ticked. */
    selectionMenu?: ReactNode;
    style?: StyleProp<ViewStyle>;
    /** Further buttons, at the very end. */
    children?: ReactNode;
};

function Header({report, onBackButtonPress, shouldDisplayBackButton, backTo, selectionMenu, style, children}: MoneyReportHeaderProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout, isSmallScreenWidth, isInNarrowPaneModal} = useResponsiveLayout();
    const [width, setWidth] = useState<number>();
    const offers = useReportOffers(report);
    const steps = useReportSteps(report);
    const isNarrow = width ? width < ONE_ROW_WIDTH : isSmallScreenWidth;
    const {isPaidAnimationRunning, isApprovedAnimationRunning, isSubmittingAnimationRunning} = steps.animations;
    const hasMainButton = !!offers.primaryAction || isPaidAnimationRunning || isApprovedAnimationRunning || isSubmittingAnimationRunning;
    // Alone the menu needs no row of its own. Beside the name it would cut off the date that tells reports apart, so it stands beside what there is below
    const isMenuAlone = isNarrow && !hasMainButton && !selectionMenu;
    const status = useComputed(() => describeReportStatus(report, offers, translate), [report, offers, translate]);
    const isInFirstLine = !isNarrow || (isMenuAlone && !status && !isExpenseReport(report));
    const isStacked = isNarrow && !isMenuAlone;
    const hasBackButton = shouldDisplayBackButton ?? shouldUseNarrowLayout;

    const buttons = (
        <View
            {...steps.buttonRowProps}
            testID="ReportHeaderButtons"
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap2,
                styles.noOutline,
                isStacked ? [styles.flexWrap, styles.ph5, styles.pb3] : isInFirstLine ? !isMenuAlone && styles.mh2 : styles.mtn2,
            ]}
        >
            {selectionMenu ? (
                <View style={isStacked && styles.flex1}>{selectionMenu}</View>
            ) : (
                <>
                    <PrimaryAction report={report} offers={offers} steps={steps} style={isStacked && MAIN_BUTTON} />
                    <MoreMenu report={report} offers={offers} steps={steps} backTo={backTo} isIconOnly={isMenuAlone} style={isStacked && styles.flexGrow1} />
                </>
            )}
        </View>
    );

    return (
        // A page that is covered measures nothing, and keeps the width it had.
        <View
            testID="MoneyReportHeader"
            style={[styles.appBG, styles.borderBottom, style]}
            onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width || width)}
        >
            <View style={[styles.headerBar, styles.pv2, !hasBackButton && styles.pl5, (!shouldUseNarrowLayout || isInNarrowPaneModal) && styles.pr3]}>
                {hasBackButton && <BackButton onPress={onBackButtonPress} />}
                <View style={[styles.flex1, styles.flexRow, isInNarrowPaneModal && styles.mr2]}>
                    <AvatarWithDisplayName report={report} shouldDisplayStatus={isExpenseReport(report)} />
                </View>
                {isInFirstLine && buttons}
                {!isInNarrowPaneModal && <SearchButton />}
                {children}
            </View>
            <RefusedStep report={report} style={[styles.ph5, styles.pb2]} />
            {/* A report of several shows what was refused in its table. */}
            {!!offers.only && <RefusedExpenseStep transaction={offers.only} />}
            {/* One place for both forms: the menu stays open when somebody else's step takes the main button away meanwhile */}
            <View style={isStacked ? undefined : [styles.flexRowReverse, styles.alignItemsCenter, styles.pr2]}>
                {!isInFirstLine && buttons}
                <View style={!isStacked && styles.flex1}>
                    <ReportStatusLine report={report} offers={offers} status={status} />
                </View>
            </View>
            {steps.holdMenu}
        </View>
    );
}

/** The top of an expense report, a debt between two people or an invoice. A question that was put about one report never passes to the next. */
export function MoneyReportHeader(props: MoneyReportHeaderProps) {
    return <Header key={props.report.reportID} {...props} />;
}
