/*
 * Draws the avatars of a report, of people or of a workspace in one of four ways: alone, with a
 * small one at the corner, as an equal pair or in a row. All end in ReportActionAvatarSingle,
 * which draws one picture through ProfileAvatar. The pair and the corner share WithCorner, and
 * whatever lies over another picture goes through Overlapping, which puts a ring around it and
 * shows a number where several icons are left. Nothing is looked up here but sizes, styles and
 * tooltip names: the icons come ready from the caller.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Tooltip, UserDetailsTooltip} from '@/components/kit/overlays/Tooltip';
import {useStyleUtils} from '@/hooks/look/useStyleUtils';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useComputed} from '@/hooks/store/useComputed';
import {getUserDetailTooltipText} from '@/libs/model/ReportUtils';
import type {AvatarSource} from '@/libs/model/UserAvatarUtils';
import {ProfileAvatar} from './ProfileAvatar';
import type {AvatarIcon} from './useReportActionAvatars';

const SIZE = CONST.AVATAR_SIZE;

/** For the size of the whole: that of each of two equal pictures, and that of a small one at the corner. */
const PART_SIZES: Readonly<Record<string, {diagonal: string; subscript: string}>> = {
    [SIZE.SMALLER]: {diagonal: SIZE.SMALL_SUBSCRIPT, subscript: SIZE.SMALL_SUBSCRIPT},
    [SIZE.SMALL]: {diagonal: SIZE.MID_SUBSCRIPT, subscript: SIZE.SMALL_SUBSCRIPT},
    [SIZE.SMALL_NORMAL]: {diagonal: SIZE.SUBSCRIPT, subscript: SIZE.SMALL_SUBSCRIPT},
    [SIZE.MEDIUM]: {diagonal: SIZE.SMALL_NORMAL, subscript: SIZE.SMALLER},
    [SIZE.LARGE]: {diagonal: SIZE.DEFAULT, subscript: SIZE.SMALL},
    [SIZE.X_LARGE]: {diagonal: SIZE.MEDIUM, subscript: SIZE.SMALL_NORMAL},
    [SIZE.XX_LARGE]: {diagonal: SIZE.X_LARGE, subscript: SIZE.MEDIUM},
};
/**
 * For a size without an entry above, SIZE.DEFAULT among them.
 */
const DEFAULT_PART_SIZES = {diagonal: SIZE.SMALL, subscript: SIZE.SUBSCRIPT};

/**
 * Width of the ring. The overhang at a corner is a multiple of it: 3 * 2 = 6 for a small picture,
 * 2 * 2 = 4 for an equal one.
 */
const RING = 2;
/**
 * Counts the places, including the one that the number takes: five icons become three pictures and
 * "+2".
 */
const MOST_IN_ROW = 4;

type PictureProps = {
    size: string;
    shouldShowTooltip?: boolean;
    useProfileNavigationWrapper?: boolean;
    fallbackDisplayName?: string;
    reportID?: string;
};

type SingleProps = PictureProps & {
    avatar: AvatarIcon;
    containerStyles?: StyleProp<ViewStyle>;
    accountID?: number;
    delegateAccountID?: number;
    fallbackIcon?: AvatarSource;
    isInReportAction?: boolean;
    testID?: string;
};

/**
 * One picture, with a tooltip about the person if wanted. The tooltip's account is the icon's own
 * id unless the caller names another.
 */
export function ReportActionAvatarSingle({
    avatar,
    size,
    containerStyles,
    shouldShowTooltip = false,
    accountID = Number(avatar.id),
    delegateAccountID,
    fallbackIcon = avatar.fallbackIcon,
    isInReportAction,
    useProfileNavigationWrapper,
    fallbackDisplayName,
    reportID,
    testID = 'ReportActionAvatars-SingleAvatar',
}: SingleProps) {
    const StyleUtils = useStyleUtils();
    // Only undefined or null brings the default margin. An empty list counts as a style, which is
    // how Overlapping gets a picture without one. A fallback icon that is a string is left out, so
    // Avatar receives only the other kinds.
    const picture = (
        <View style={containerStyles ?? StyleUtils.getContainerStyles(size, isInReportAction)}>
            <ProfileAvatar
                source={avatar.source}
                type={avatar.type}
                name={avatar.name}
                avatarID={avatar.id}
                fill={avatar.fill}
                size={size}
                fallbackIcon={typeof fallbackIcon === 'string' ? undefined : fallbackIcon}
                useProfileNavigationWrapper={useProfileNavigationWrapper}
                reportID={reportID}
                testID={testID}
            />
        </View>
    );
    // A long list has many pictures without a tooltip, and none of them should follow a person's details for it.
    if (!shouldShowTooltip) {
        return picture;
    }
    // An empty fallbackDisplayName gives way to the icon's name as well, because of the || below.
    return (
        <UserDetailsTooltip
            accountID={accountID}
            delegateAccountID={delegateAccountID}
            icon={avatar}
            fallbackUserDetails={{displayName: fallbackDisplayName || avatar.name}}
        >
            {picture}
        </UserDetailsTooltip>
    );
}

type LayoutProps = PictureProps & {
    icons: readonly AvatarIcon[];
    containerStyles?: StyleProp<ViewStyle>;
    /** The colour of what lies behind the pictures: a ring of it parts those that overlap. */
    ringColor?: string;
    /**
     * Comes last among the ring's styles, so it wins over ringColor where both set a colour.
     */
    ringStyle?: StyleProp<ViewStyle>;
};

/** Stands for the people who have no room for a picture. */
function Rest({icons, size, shouldShowTooltip = false}: LayoutProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const side = useStyleUtils().getAvatarSize(size);
    // The names are put together only for a tooltip that will be shown; otherwise the text stays
    // empty.
    const names = useComputed(
        () => (shouldShowTooltip ? icons.map(({id, name}) => getUserDetailTooltipText(Number(id), name)).join(', ') : ''),
        [icons, shouldShowTooltip],
    );
    // A radius as long as the side is more than half of it, which rounds the square to a full
    // circle.
    const circle = {width: side, height: side, borderRadius: side, backgroundColor: theme.buttonDefaultBG};
    // The type grows with the circle: a side of 40 gives a font size of 15. The number stops at
    // 99, so 120 people read "+99", while the tooltip still names all of them. Screen readers skip
    // the circle.
    return (
        <Tooltip text={names} shouldRender={shouldShowTooltip}>
            <View aria-hidden style={[circle, styles.alignItemsCenter, styles.justifyContentCenter]}>
                <Text style={[styles.textBold, {fontSize: Math.round(side * 0.38), lineHeight: side}]}>{`+${Math.min(icons.length, 99)}`}</Text>
            </View>
        </Tooltip>
    );
}

/** The picture of the one icon, or the number of several, in a ring. */
function Overlapping({icons, containerStyles, ringColor, ringStyle, ...picture}: LayoutProps) {
    const theme = useTheme();
    const StyleUtils = useStyleUtils();
    // Stays undefined unless there is exactly one icon, and then Rest is drawn with the length of
    // the list.
    const [only] = icons.length === 1 ? icons : [];
    // The ring follows the shape of the picture inside, so a workspace may get other corners than
    // a person. A number is drawn round and takes the shape of a person. RING is added to the
    // radius below because the border lies outside the picture, and the two curves should run
    // parallel.
    const {borderRadius} = StyleUtils.getAvatarBorderStyle(picture.size, only?.type ?? CONST.ICON_TYPE_AVATAR);
    const color = ringColor ?? theme.appBG;
    return (
        <View style={[{borderRadius: Number(borderRadius) + RING, borderWidth: RING, borderColor: color, backgroundColor: color}, containerStyles, ringStyle]}>
            {only ? (
                <ReportActionAvatarSingle {...picture} avatar={only} containerStyles={[]} testID="ReportActionAvatars-OverlappingAvatar" />
            ) : (
                <Rest {...picture} icons={icons} />
            )}
        </View>
    );
}

/**
 * The overhang is how far the second picture sticks out of the box, to the right and below.
 */
type CornerProps = LayoutProps & {firstSize: string; cornerSize: string; overhang: number; testID: string};

/**
 * Puts the first icon at the top left of a box and everything after it into one picture or number
 * at the bottom right. It needs at least two icons: with one, the corner would have nothing to
 * show but a count of zero. AvatarLayout sends a lone icon to Single for that reason.
 */
function WithCorner({
    icons: [first, ...others],
    size,
    firstSize,
    cornerSize,
    overhang,
    containerStyles,
    ringColor,
    ringStyle,
    testID,
    ...picture
}: CornerProps) {
    const side = useStyleUtils().getAvatarSize(size);
    // Width and height stand after containerStyles, so a caller can add margins but not change the
    // side. The corner is positioned absolutely and takes no room in the box, which keeps the size
    // of the whole the same for one picture or two.
    return (
        <View style={[containerStyles, {width: side, height: side}]} testID={testID}>
            {!!first && <ReportActionAvatarSingle {...picture} avatar={first} size={firstSize} containerStyles={{alignSelf: 'flex-start'}} />}
            <Overlapping
                {...picture}
                icons={others}
                size={cornerSize}
                containerStyles={{position: 'absolute', right: -overhang, bottom: -overhang}}
                ringColor={ringColor}
                ringStyle={ringStyle}
            />
        </View>
    );
}

/** A small picture at the corner of a large one. */
export function ReportActionAvatarSubscript(props: LayoutProps) {
    // The first picture keeps the full size and only the corner shrinks: a MEDIUM whole has a
    // SMALLER corner.
    const {subscript} = PART_SIZES[props.size] ?? DEFAULT_PART_SIZES;
    return <WithCorner {...props} firstSize={props.size} cornerSize={subscript} overhang={3 * RING} testID="ReportActionAvatars-Subscript" />;
}

/** Two pictures in the place of one. Of more, the second is their number. */
export function ReportActionAvatarMultipleDiagonal(props: LayoutProps) {
    // Both pictures shrink alike, so that they fit the place of one: a MEDIUM whole holds two of
    // SMALL_NORMAL.
    const {diagonal} = PART_SIZES[props.size] ?? DEFAULT_PART_SIZES;
    return <WithCorner {...props} firstSize={diagonal} cornerSize={diagonal} overhang={2 * RING} testID="ReportActionAvatars-Diagonal" />;
}

/** A row in which each picture lies a little over the one before. */
export function ReportActionAvatarMultipleHorizontal({
    icons,
    containerStyles,
    maxAvatarsInRow = MOST_IN_ROW,
    ...props
}: LayoutProps & {maxAvatarsInRow?: number}) {
    const styles = useThemeStyles();
    const side = useStyleUtils().getAvatarSize(props.size);
    // Once there are too many icons, the last place goes to the number. With four places, four
    // icons are all shown, but five leave 4 - 1 = 3 pictures and a "+2".
    const shownCount = icons.length > maxAvatarsInRow ? maxAvatarsInRow - 1 : icons.length;
    // Each later circle covers a third of a side: 13 for a side of 40. The first one moves left by
    // the ring's width instead, so that its picture and not its ring lines up with the edge of the
    // row. Icons are keyed by id, so the ids in a row must differ.
    const overlap = {marginLeft: -Math.round(side / 3)};
    return (
        <View style={[styles.flexRow, containerStyles]} testID="ReportActionAvatars-Horizontal">
            {icons.slice(0, shownCount).map((icon, index) => (
                <Overlapping {...props} key={icon.id} icons={[icon]} containerStyles={index > 0 ? overlap : {marginLeft: -RING}} />
            ))}
            {shownCount < icons.length && <Overlapping {...props} icons={icons.slice(shownCount)} containerStyles={overlap} />}
        </View>
    );
}

/**
 * Groups the layouts under one name, from which AvatarLayout picks by the number and kind of the
 * icons.
 */
export const ReportActionAvatar = {
    Single: ReportActionAvatarSingle,
    Subscript: ReportActionAvatarSubscript,
    Multiple: {Diagonal: ReportActionAvatarMultipleDiagonal, Horizontal: ReportActionAvatarMultipleHorizontal},
};
