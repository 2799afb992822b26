/*
 * Draws the top of a chat: a strip of background, then one focusable row with the avatars and the
 * welcome text. What it shows of the report is derived in a single computed read by reportID,
 * while the handlers fetch the report again, so a press or a dismissed error acts on the record as
 * it is at that moment. OfflineWithFeedback wraps the whole and gets the pending state and the
 * errors of creating the chat.
 */
import {memo, useRef, useState} from 'react';
import {View, type ViewInstance} from 'react-native';
import {CONST} from '@/CONST';
import {Avatar} from '@/components/kit/avatars/Avatar';
import {AnimatedEmptyStateBackground} from '@/components/kit/layout/AnimatedEmptyStateBackground';
import {OfflineWithFeedback} from '@/components/kit/status/OfflineWithFeedback';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useResponsiveLayout} from '@/hooks/layout/useResponsiveLayout';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {clearCreateChatError, navigateToDetailsPage} from '@/libs/actions/Report';
import {getCreationReportErrors, getIcons, shouldDisableDetailPage} from '@/libs/model/ReportUtils';
import {Navigation} from '@/libs/Navigation';
import {getReport} from '@/libs/records/reports';
import {RowSurface} from '../RowSurface';
import {getHeroText, ReportWelcomeText} from './ReportWelcomeText';

/**
 * The icons beyond this number are cut off, so a chat with seven icons shows its first four, in
 * the order in which getIcons returns them.
 */
const MOST_AVATARS = 4;
/** The avatars stand in the lower edge of the landscape. */
const OVERLAP = {marginTop: -32};

/**
 * Kept outside the component so that RowSurface gets the same function at each render. This row
 * has no hover look of its own.
 */
const ignoreHover = () => {};

/** The top of a chat: who is in it, and what it is for. */
export const ReportActionItemCreated = memo(function ReportActionItemCreated({reportID, isTabStop}: {reportID: string; isTabStop: boolean}) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const row = useRef<ViewInstance>(null);
    // RowSurface reports focus through onFocusChange and gets the value back as a prop; here it
    // also switches the focus ring on.
    const [isFocused, setIsFocused] = useState(false);
    // While there is no report, the title and the icons are empty and the row is still drawn. If
    // both pending fields are set, the one for adding a workspace room wins over the one for
    // creating the chat.
    const {title, icons, pendingAction, errors, hasDetails} = useComputed(() => {
        const report = getReport(reportID);
        return {
            title: report ? getHeroText(report) : '',
            icons: report ? getIcons(report).slice(0, MOST_AVATARS) : [],
            pendingAction: report?.pendingFields?.addWorkspaceRoom ?? report?.pendingFields?.createChat,
            errors: getCreationReportErrors(report),
            hasDetails: !shouldDisableDetailPage(report),
        };
    }, [reportID]);
    // Only the height is taken from this style. The box gets half of it and clips the rest, so a
    // height of 300 leaves 150 visible.
    const {height} = StyleUtils.getReportWelcomeBackgroundImageStyle(shouldUseNarrowLayout);

    return (
        <OfflineWithFeedback
            pendingAction={pendingAction}
            errors={errors}
            errorRowStyles={[styles.mh5, styles.mb2]}
            onClose={() => clearCreateChatError(getReport(reportID))}
        >
            {/* Only the hills: the sky above them would push the first messages out of sight. */}
            <View style={[{height: height / 2}, styles.overflowHidden]}>
                <AnimatedEmptyStateBackground />
            </View>
            <RowSurface
                ref={row}
                label={title}
                hasControls
                isTabStop={isTabStop}
                isFocused={isFocused}
                style={[OVERLAP, styles.ph5, styles.pb4, styles.gap3, styles.cursorAuto, isFocused && styles.focusRingInset]}
                onHoverChange={ignoreHover}
                onFocusChange={setIsFocused}
            >
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={hasDetails ? translate('common.details') : undefined}
                    interactive={hasDetails}
                    style={[styles.flexRow, styles.alignSelfStart, styles.gap2]}
                    onPress={() => navigateToDetailsPage(getReport(reportID), Navigation.getReportRHPActiveRoute())}
                >
                    {icons.map(({id, source, type, name}) => (
                        <Avatar key={`${type}-${id}`} source={source} type={type} name={name} avatarID={id} size={CONST.AVATAR_SIZE.LARGE} />
                    ))}
                </PressableWithoutFeedback>
                <ReportWelcomeText reportID={reportID} />
            </RowSurface>
        </OfflineWithFeedback>
    );
});
