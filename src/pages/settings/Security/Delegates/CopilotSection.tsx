import {useState} from 'react';
import type {GestureResponderEvent} from 'react-native';
import {CONST} from '@/CONST';
import {isEmptyObject} from '@/common/isEmptyObject';
import {endSentence, getGap} from '@/common/joinTexts';
import {Text} from '@/components/kit/basics/Text';
import {TextLink} from '@/components/kit/basics/TextLink';
import {Section} from '@/components/kit/layout/Section';
import {MenuItem, MenuItemList} from '@/components/kit/menus/MenuItem';
import {PopoverMenu} from '@/components/kit/menus/PopoverMenu';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useDelegateAccess} from '@/hooks/account/useDelegateAccess';
import {useOwnerAccess} from '@/hooks/account/useOwnerAccess';
import {useUnlockedAccess} from '@/hooks/account/useUnlockedAccess';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {KORUNDKEYS} from '@/KORUNDKEYS';
import {useKorund} from '@/korund';
import {clearDelegateErrorsByField, forgetFailedDelegate, removeDelegate} from '@/libs/actions/Delegate';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';
import {LedgerraIcons} from '@/styles';
import type {Delegate, DelegatedAccess} from '@/types';
import {DelegatorRows} from './DelegatorRows';
import {OwnAccountRow} from './OwnAccountRow';
import {useDelegateDetails} from './useDelegateDetails';

const MENU_ALIGNMENT = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP};

/** Each can be refused after its page was left. */
const CHANGES = ['addDelegate', 'removeDelegate', 'updateDelegateRole'] as const;

/** Where a change that has not gone through yet is taken up again. */
function getPendingRoute({email, role, pendingFields}: Delegate): string {
    if (!role) {
        return ROUTES.SETTINGS_DELEGATE_ROLE.getRoute(email);
    }
    const isRoleChange = !!pendingFields?.role && !pendingFields.email;
    return isRoleChange ? ROUTES.SETTINGS_UPDATE_DELEGATE_ROLE.getRoute(email, role) : ROUTES.SETTINGS_DELEGATE_CONFIRM.getRoute(email, role);
}

/** Somebody who could not be added stays until that is closed, also when the server has told its own list since. */
function listDelegates({delegates = [], errorFields}: DelegatedAccess = {}): Delegate[] {
    const refused = Object.entries(errorFields?.addDelegate ?? {}).flatMap(([email, errors]): Delegate[] =>
        isEmptyObject(errors) || delegates.some((delegate) => delegate.email === email)
            ? []
            : [{email, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}],
    );
    return [...delegates, ...refused];
}

/** Who may act for the person, and for whom they may act. */
export function CopilotSection() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isUnlocked = useUnlockedAccess();
    const {isDelegateAccessRestricted} = useDelegateAccess();
    const hasOwnerAccess = useOwnerAccess();
    const [account] = useKorund(KORUNDKEYS.ACCOUNT);
    const describe = useDelegateDetails();
    const [selected, setSelected] = useState<Delegate | undefined>(undefined);
    const [menuPosition, setMenuPosition] = useState<{horizontal: number; vertical: number} | undefined>(undefined);
    const [isRemoving, setIsRemoving] = useState(false);

    const delegatedAccess = account?.delegatedAccess;
    const delegates = listDelegates(delegatedAccess);
    const delegators = delegatedAccess?.delegators ?? [];

    // Whoever comes back from adding somebody sees at once where they stand.
    const addedNow = delegates.find(({pendingAction}) => pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD)?.email;
    const [added, setAdded] = useState(addedNow);
    if (addedNow && addedNow !== added) {
        setAdded(addedNow);
    }

    const openRow = (delegate: Delegate, event?: GestureResponderEvent) => {
        if (delegate.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE) {
            return;
        }
        if (delegate.pendingAction) {
            Navigation.navigate(getPendingRoute(delegate));
            return;
        }
        setSelected(delegate);
        setMenuPosition({horizontal: event?.nativeEvent.pageX ?? 0, vertical: event?.nativeEvent.pageY ?? 0});
    };

    const addCopilot = () => {
        if (!account?.validated) {
            Navigation.navigate(ROUTES.SETTINGS_DELEGATE_VERIFY_ACCOUNT);
        } else if (isUnlocked()) {
            Navigation.navigate(ROUTES.SETTINGS_ADD_DELEGATE);
        }
    };

    const mayChange = () => hasOwnerAccess() && isUnlocked();
    const closeQuestion = () => {
        setIsRemoving(false);
        setSelected(undefined);
    };
    const remove = () => {
        if (hasOwnerAccess()) {
            removeDelegate({email: selected?.email ?? '', delegatedAccess});
        }
        closeQuestion();
    };

    const delegateRows = delegates.map((delegate) => ({
        key: delegate.email,
        ...describe(delegate.email),
        badgeText: translate('delegate.role', {role: delegate.role}),
        success: delegate.email === added && !delegate.pendingAction,
        numberOfLinesDescription: 1,
        iconRight: LedgerraIcons.ThreeDots,
        shouldShowRightIcon: true,
        pendingAction: delegate.pendingAction,
        shouldForceOpacity: !!delegate.pendingAction,
        error: CHANGES.map((fieldName) => delegatedAccess?.errorFields?.[fieldName]?.[delegate.email]).find(Boolean),
        onPendingActionDismiss: () => {
            for (const fieldName of CHANGES) {
                clearDelegateErrorsByField({email: delegate.email, fieldName, delegatedAccess});
            }
            forgetFailedDelegate(delegate.email);
        },
        onPress: (event?: GestureResponderEvent) => openRow(delegate, event),
    }));

    const [purpose, learnMore] = [translate('delegate.copilotDelegatedAccessDescription'), translate('common.learnMore')];

    return (
        <Section
            isCentralPane
            title={translate('delegate.copilotDelegatedAccess')}
            renderSubtitle={() => (
                <Text style={styles.textSupportingNormal}>
                    {purpose + getGap(purpose, learnMore)}
                    <TextLink href={CONST.COPILOT_HELP_URL}>{endSentence(learnMore)}</TextLink>
                </Text>
            )}
        >
            {delegateRows.length > 0 && (
                <>
                    <Text style={[styles.textLabelSupporting, styles.mv2]}>{translate('delegate.membersCanAccessYourAccount')}</Text>
                    <MenuItemList menuItems={delegateRows} wrapperStyle={styles.sectionMenuItemTopDescription} />
                </>
            )}
            {!isDelegateAccessRestricted && (
                <MenuItem
                    title={translate('delegate.addCopilot')}
                    icon="UserPlus"
                    shouldShowRightIcon
                    wrapperStyle={[styles.sectionMenuItemTopDescription, delegators.length > 0 && styles.mb5]}
                    onPress={addCopilot}
                />
            )}
            {isDelegateAccessRestricted && <OwnAccountRow />}
            {delegators.length > 0 && <DelegatorRows delegators={delegators} />}

            <PopoverMenu
                isVisible={!!menuPosition}
                onClose={() => setMenuPosition(undefined)}
                anchorPosition={menuPosition ?? {horizontal: 0, vertical: 0}}
                anchorAlignment={MENU_ALIGNMENT}
                menuItems={[
                    {
                        text: translate('delegate.changeAccessLevel'),
                        icon: 'Pencil',
                        shouldCallAfterModalHide: true,
                        onSelected: () =>
                            mayChange() && Navigation.navigate(ROUTES.SETTINGS_UPDATE_DELEGATE_ROLE.getRoute(selected?.email ?? '', selected?.role ?? '')),
                    },
                    {
                        text: translate('delegate.removeCopilot'),
                        icon: 'Trashcan',
                        shouldCallAfterModalHide: true,
                        onSelected: () => mayChange() && setIsRemoving(true),
                    },
                ]}
            />
            <ConfirmModal
                isVisible={isRemoving}
                title={translate('delegate.removeCopilot')}
                prompt={translate('delegate.removeCopilotConfirmation')}
                confirmText={translate('delegate.removeCopilot')}
                cancelText={translate('common.cancel')}
                danger
                onConfirm={remove}
                onCancel={closeQuestion}
            />
        </Section>
    );
}
