/*
 * Draws the bar at the top of a page as one row: back button, icon, title block, then the controls
 * at the end. The title block takes the free room and so pushes the controls to the far side. Each
 * part appears by its own prop, and the component holds no state; presses go to the caller's
 * handlers, or to Navigation for the way back. The title is also handed to usePageTitle.
 */
import type {ReactNode} from 'react';
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {BackButton} from '@/components/kit/buttons/BackButton';
import {SearchButton} from '@/components/kit/buttons/SearchButton';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {ThreeDotsMenu} from '@/components/kit/menus/ThreeDotsMenu';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {usePageTitle} from '@/hooks/navigation/usePageTitle';
import {Navigation} from '@/libs/Navigation';
import {type ImageAsset, LedgerraIcons, StyleVariables} from '@/styles';

export type HeaderWithBackButtonProps = {
    /**
     * An empty title draws no heading, though usePageTitle is still called with it.
     */
    title?: string;
    /**
     * Kept to one line, where the title may take two.
     */
    subtitle?: string;
    /**
     * Applies to the title alone; the subtitle keeps its own style.
     */
    titleColor?: string;
    /** Stands beside the title of a central page. */
    icon?: ImageAsset;
    /** Colour of the header's icons. */
    iconFill?: string;
    /** The large title of a central page. */
    shouldUseHeadlineHeader?: boolean;

    /**
     * On by default. Without the button the bar gets left padding, so the title doesn't touch the
     * edge.
     */
    shouldShowBackButton?: boolean;
    /** Goes back one page unless the page says otherwise. */
    onBackButtonPress?: () => void;
    /** With it the header has a close button at its end. */
    onCloseButtonPress?: () => void;
    shouldDisplaySearchRouter?: boolean;

    /**
     * Items alone don't bring up the menu; shouldShowThreeDotsButton has to be set as well.
     */
    threeDotsMenuItems?: readonly PopoverMenuItem[];
    shouldShowThreeDotsButton?: boolean;
    /**
     * Handed to ThreeDotsMenu as onIconPress, beside the items.
     */
    onThreeDotsButtonPress?: () => void;
    /** The menu's button lies over the header's end and takes no room from the title. */
    shouldOverlayDots?: boolean;

    /** Further controls, before the menu. */
    children?: ReactNode;
    /**
     * Comes last in the bar's styles, so a page can override them, as HeaderPageLayout does with
     * the background colour.
     */
    style?: StyleProp<ViewStyle>;
    testID?: string;
    /**
     * On web this and dataSourceFile end up as data-element and data-source-file attributes, by
     * way of the dataSet prop of react-native-web.
     */
    dataElement?: string;
    dataSourceFile?: string;
};

/**
 * One shared array, so that a header without items passes the same reference on each render. A
 * literal in the defaults would be a new array every time.
 */
const NO_ITEMS: readonly PopoverMenuItem[] = [];

/** The bar at the top of a page: where one is, the way back, and what can be done here. */
export function HeaderWithBackButton({
    title = '',
    subtitle = '',
    titleColor,
    icon,
    iconFill,
    shouldUseHeadlineHeader = false,
    shouldShowBackButton = true,
    onBackButtonPress = () => Navigation.goBack(),
    onCloseButtonPress,
    shouldDisplaySearchRouter = false,
    threeDotsMenuItems = NO_ITEMS,
    shouldShowThreeDotsButton = false,
    onThreeDotsButtonPress,
    shouldOverlayDots = false,
    children,
    style,
    testID = 'HeaderWithBackButton',
    dataElement,
    dataSourceFile,
}: HeaderWithBackButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // Called whatever the title is, as a hook may not stand behind a condition.
    usePageTitle(title);
    // Says whether anything follows the title block. If nothing does, the block gets a right
    // margin to keep the text off the edge: a bar with just a title has it, one with
    // onCloseButtonPress hasn't. The back button doesn't count, being on the other side.
    const hasControls = !!children || shouldDisplaySearchRouter || shouldShowThreeDotsButton || !!onCloseButtonPress;

    // Children come first among the controls, then search, the menu and the close button. The
    // title is a level 1 heading, so headings in the page below it should start at level 2, which
    // is the default in ConfirmationPage.
    return (
        <View
            testID={testID}
            {...{dataSet: {element: dataElement, sourceFile: dataSourceFile}}}
            style={[styles.headerBar, styles.aboveFullScreenLoading, !shouldShowBackButton && styles.pl5, style]}
        >
            {shouldShowBackButton && <BackButton onPress={onBackButtonPress} fill={iconFill} />}
            {!!icon && (
                <Icon
                    src={icon}
                    fill={iconFill}
                    width={StyleVariables.iconSizeExtraLarge}
                    height={StyleVariables.iconSizeExtraLarge}
                    additionalStyles={styles.mr3}
                />
            )}
            <View style={[styles.flex1, styles.justifyContentCenter, !hasControls && styles.mr3]}>
                {!!title && (
                    <Text
                        role={CONST.ROLE.HEADER}
                        aria-level={1}
                        // Some languages need twice the room of others
                        numberOfLines={2}
                        style={[shouldUseHeadlineHeader ? styles.textHeadlineH1 : styles.headerText, !!titleColor && {color: titleColor}]}
                    >
                        {title}
                    </Text>
                )}
                {!!subtitle && (
                    <Text numberOfLines={1} style={styles.textLabelSupporting}>
                        {subtitle}
                    </Text>
                )}
            </View>
            {children}
            {shouldDisplaySearchRouter && <SearchButton />}
            {shouldShowThreeDotsButton && (
                <View style={shouldOverlayDots && [styles.pAbsolute, styles.r2]}>
                    <ThreeDotsMenu menuItems={threeDotsMenuItems} onIconPress={onThreeDotsButtonPress} shouldSelfPosition />
                </View>
            )}
            {!!onCloseButtonPress && (
                <Tooltip text={translate('common.close')}>
                    <PressableWithoutFeedback
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={translate('common.close')}
                        onPress={() => onCloseButtonPress()}
                        hoverStyle={styles.buttonHoveredBG}
                        focusStyle={styles.focusRingInset}
                        style={styles.headerIconButton}
                    >
                        <Icon src={LedgerraIcons.Close} fill={theme.icon} />
                    </PressableWithoutFeedback>
                </Tooltip>
            )}
        </View>
    );
}
