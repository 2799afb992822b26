/*
 * Draws the head of a report: avatars first, the title as a heading beside them, and below it a
 * row for the status, the parent link and the subtitle. The texts come from `useReportHeading`,
 * and `getCustomDisplayName` turns the title into an element. A press on the avatars and a press
 * on the title lead to different places. Each can be switched off by its own prop, which leaves
 * the same element without a button around it.
 */
import {type StyleProp, type TextStyle, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {DisplayNames} from '@/components/kit/avatars/DisplayNames';
import {ReportActionAvatars} from '@/components/kit/avatars/ReportActionAvatars';
import {Text} from '@/components/kit/basics/Text';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePageTitle} from '@/hooks/navigation/usePageTitle';
import {navigateToDetailsPage} from '@/libs/actions/Report';
import {getReportStatusColorStyle, getReportStatusTranslation, getShownState} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {webStyle} from '@/styles';
import type {Report, Transaction} from '@/types';
import {getAvatarRoute} from './headerNavigation';
import {ParentNavigationSubtitle} from './ParentNavigationSubtitle';
import {useReportHeading} from './useReportHeading';

/** In search a report has its stored name; only requests and invoices with expenses have the title that says who owes what. */
export function getCustomDisplayName(
    shouldUseCustomSearchTitleName: boolean,
    report: Report | undefined,
    title: string,
    transactions: readonly Transaction[],
    searchTextStyles: StyleProp<TextStyle>,
    textStyles: StyleProp<TextStyle>,
) {
    // Outside search the title is shown as it comes in, and `report` and `transactions` play no
    // part.
    if (!shouldUseCustomSearchTitleName) {
        return <DisplayNames fullTitle={title} shouldParseFullTitle={false} numberOfLines={2} textStyles={textStyles} />;
    }
    // An IOU with two transactions keeps `title`. The same IOU with an empty list falls back to
    // its `reportName`, and so does a report of another type however many transactions it has.
    const tellsWhoOwes = transactions.length > 0 && (report?.type === CONST.REPORT.TYPE.IOU || report?.type === CONST.REPORT.TYPE.INVOICE);
    // `||` rather than `??` lets an empty stored name go on to the default name too, as does a
    // missing report.
    const fullTitle = tellsWhoOwes ? title : report?.reportName || CONST.REPORT.DEFAULT_REPORT_NAME;
    return <DisplayNames fullTitle={fullTitle} shouldParseFullTitle={false} numberOfLines={2} textStyles={searchTextStyles} />;
}

/** A second line takes the whole date along. */
const EVEN_LINES = webStyle({textWrapStyle: 'balance'});

type AvatarWithDisplayNameProps = {
    report: Report;
    /**
     * Read only when the search title is asked for. Left out, it counts as empty, and the stored
     * name is shown.
     */
    transactions?: readonly Transaction[];
    /**
     * Even when this is true, no badge is drawn if the state yields no text.
     */
    shouldDisplayStatus?: boolean;
    /** False: where the report comes from stands elsewhere. */
    shouldShowParent?: boolean;
    shouldUseCustomSearchTitleName?: boolean;
    /**
     * Covers the press on the title only; the avatars have their own switch.
     */
    shouldEnableDetailPageNavigation?: boolean;
    shouldEnableAvatarNavigation?: boolean;
    /**
     * Without it the avatars get the app's background colour, `theme.appBG`.
     */
    avatarBorderColor?: string;
    /**
     * Comes last among the title's styles, so it wins over the header's own.
     */
    customDisplayNameStyle?: StyleProp<TextStyle>;
    /**
     * Handed to the parent line alone; the subtitle keeps its own style.
     */
    parentNavigationSubtitleTextStyles?: StyleProp<TextStyle>;
    /**
     * Goes on the status badge, where it comes after the colour and so can override it.
     */
    parentNavigationStatusContainerStyles?: StyleProp<ViewStyle>;
};

/** A report's pictures, its title, and beneath that its status and where it comes from. */
export function AvatarWithDisplayName({
    report,
    transactions = CONST.EMPTY_ARRAY,
    shouldDisplayStatus = false,
    shouldShowParent = true,
    shouldUseCustomSearchTitleName = false,
    shouldEnableDetailPageNavigation = true,
    shouldEnableAvatarNavigation = true,
    avatarBorderColor,
    customDisplayNameStyle,
    parentNavigationSubtitleTextStyles,
    parentNavigationStatusContainerStyles,
}: AvatarWithDisplayNameProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {title, subtitle, parent} = useReportHeading(report);
    // The page gets `title` even where the heading shows the stored name instead.
    usePageTitle(title);
    const {reportID} = report;
    // The badge takes both its text and its colours from this one pair, so the two can't disagree.
    // Reading one of them from `report` directly would break that.
    const {stateNum, statusNum} = getShownState(report);
    // This is false when no status is asked for. The `!!` checks below turn an empty text into
    // false as well, since React Native doesn't allow a bare string inside a `View`.
    const status = shouldDisplayStatus && getReportStatusTranslation({stateNum, statusNum, translate});
    const statusColors = getReportStatusColorStyle(theme, stateNum, statusNum);

    // Built once, because it is used either inside the button or on its own.
    const avatars = <ReportActionAvatars reportID={reportID} subscriptAvatarBorderColor={avatarBorderColor ?? theme.appBG} />;
    const textStyles = [styles.headerText, EVEN_LINES, customDisplayNameStyle];
    // Both cases get the same styles here, so the search title differs in its text and not in its
    // look.
    const name = getCustomDisplayName(shouldUseCustomSearchTitleName, report, title, transactions, textStyles, textStyles);
    // The row beneath the title gets its top margin only with a status or a shown parent name; a
    // subtitle alone sits right under the title. In the title's press, `|| undefined` turns an
    // empty route into no argument.
    return (
        <View style={[styles.flex1, styles.flexRow, styles.alignItemsCenter]}>
            {shouldEnableAvatarNavigation ? (
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('common.profile')}
                    onPress={() => Navigation.navigate(getAvatarRoute(report))}
                >
                    {avatars}
                </PressableWithoutFeedback>
            ) : (
                avatars
            )}
            <View style={styles.flex1}>
                <View role={CONST.ROLE.HEADER} aria-level={1}>
                    {shouldEnableDetailPageNavigation ? (
                        <PressableWithoutFeedback
                            role={CONST.ROLE.BUTTON}
                            accessibilityLabel={title}
                            onPress={() => navigateToDetailsPage(report, Navigation.getReportRHPActiveRoute() || undefined)}
                        >
                            {name}
                        </PressableWithoutFeedback>
                    ) : (
                        name
                    )}
                </View>
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, (!!status || (shouldShowParent && !!parent.reportName)) && styles.mt1]}>
                    {!!status && (
                        <View style={[styles.reportStatusContainer, {backgroundColor: statusColors?.backgroundColor}, parentNavigationStatusContainerStyles]}>
                            <Text style={[styles.reportStatusText, {color: statusColors?.textColor}]}>{status}</Text>
                        </View>
                    )}
                    <View style={styles.flex1}>
                        {shouldShowParent && (
                            <ParentNavigationSubtitle
                                parentNavigationSubtitleData={parent}
                                parentReportID={report.parentReportID}
                                parentReportActionID={report.parentReportActionID}
                                textStyles={parentNavigationSubtitleTextStyles}
                            />
                        )}
                        {!!subtitle && (
                            <Text numberOfLines={1} style={styles.textLabelSupporting}>
                                {subtitle}
                            </Text>
                        )}
                    </View>
                </View>
            </View>
        </View>
    );
}
