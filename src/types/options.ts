import type {ComponentType} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {CONST} from '@/CONST';
import type {Errors, PendingAction, ReceiptError} from './errors';
import type {PersonalDetails} from './people';
import type {NotificationPreference, Report} from './report';
import type {ReportAction} from './reportAction';
import type {ValueOf} from './utils';

export type VectorAssetProps = {
    width?: number | string;
    height?: number | string;
    /** The one colour of an icon. Illustrations have their own colours. */
    fill?: string;
    style?: StyleProp<ViewStyle>;
    testID?: string;
};

export type IconAsset = ComponentType<VectorAssetProps>;

/** The address of a picture, the number of a bundled one, or a drawing. */
export type AvatarSource = IconAsset | number | string;

/** A person's or workspace's picture. */
export type Icon = {
    source: AvatarSource;
    type: typeof CONST.ICON_TYPE_AVATAR | typeof CONST.ICON_TYPE_ICON | typeof CONST.ICON_TYPE_WORKSPACE;
    name?: string;
    /** Account or workspace. */
    id?: number | string;
    fallbackIcon?: AvatarSource;
    fill?: string;
};

export type BrickRoadIndicator = ValueOf<typeof CONST.BRICK_ROAD_INDICATOR_STATUS> | '';

/** A row of a list in which people or chats are chosen or shown. */
export type OptionData = Partial<Omit<Report, 'errors' | 'pendingAction' | 'reportID'>> & {
    reportID: string;
    keyForList?: string;

    // What is shown
    text?: string;
    alternateText?: string | null;
    subtitle?: string;
    descriptiveText?: string;
    icons?: Icon[];
    brickRoadIndicator?: BrickRoadIndicator | null;
    tooltipText?: string | null;
    shouldShowSubscript?: boolean;

    // The person, when the row stands for one
    accountID?: number;
    login?: string | null;
    displayName?: string;
    firstName?: string;
    lastName?: string;
    phoneNumber?: string;
    avatar?: AvatarSource;
    participantsList?: PersonalDetails[];
    displayNamesWithTooltips?: {accountID?: number; avatar?: AvatarSource; displayName?: string; login?: string; pronouns?: string}[];
    isOptimisticPersonalDetail?: boolean;
    isOptimisticAccount?: boolean;

    // The chat, when it stands for one
    notificationPreference?: NotificationPreference | null;
    isPolicyExpenseChat?: boolean;
    isMoneyRequestReport?: boolean;
    isInvoiceReport?: boolean;
    isInvoiceRoom?: boolean;
    isChatRoom?: boolean;
    isExpenseReport?: boolean;
    isTaskReport?: boolean;
    isThread?: boolean;
    isSelfDM?: boolean;
    isDM?: boolean;
    isUnread?: boolean | null;
    hasDraftComment?: boolean | null;
    parentReportAction?: ReportAction;
    lastIOUCreationDate?: string;
    allReportErrors?: Errors<string | ReceiptError>;

    // How it behaves
    isSelected?: boolean;
    selected?: boolean;
    isDisabled?: boolean | null;
    isBold?: boolean;
    isInteractive?: boolean;
    searchText?: string;
    /** What a search compares, where that was worked out ahead. */
    searchKey?: string;
    pendingAction?: PendingAction | null;
    errors?: Errors | null;
    /** The record that the row was made from. */
    item?: PersonalDetails | Report | null;
};
