/*
 * Offers what can be added to a chat in a menu behind a plus button. The entries are worked out
 * with each render from the report and from what the owner can do, and the button is disabled
 * while there are none. A press first puts the keyboard away, then measures the button, then opens
 * the menu at that place. Closing and choosing both only set `isOpen` back.
 */
import {useRef, useState} from 'react';
import type {PressableInstance} from 'react-native';
import {CONST} from '@/CONST';
import type {PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {useLocalize} from '@/hooks/look/useLocalize';
import {type AnchorPosition, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import {createLateModule, useLateModule} from '@/hooks/react/useLateModule';
import {useComputed} from '@/hooks/store/useComputed';
import {clearOutTaskInfoAndNavigate} from '@/libs/actions/Task';
import {canCreateTaskInReport} from '@/libs/model/ReportUtils';
import {getReport} from '@/libs/records/reports';
import {KeyboardUtils} from '@/libs/ui/KeyboardUtils';
import {LedgerraIcons} from '@/styles';
import {ComposerButton} from './ComposerButton';
import {useMoneyEntries} from './useMoneyEntries';

/**
 * Loaded apart from the button. If a press comes sooner, `isOpen` and `position` are kept, and the
 * menu appears once its code is there.
 */
const menuCode = createLateModule(() => import('@/components/kit/menus/PopoverMenu'));

const ABOVE_BUTTON = {horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.BOTTOM};

type PlusMenuProps = {
    reportID: string;
    /** Missing until the code that takes files is there. */
    onAddAttachment?: () => void;
};

/** What can be added to this chat, in the order of the menu. */
function useEntries({reportID, onAddAttachment}: PlusMenuProps): PopoverMenuItem[] {
    const {translate} = useLocalize();
    const canCreateTask = useComputed(() => canCreateTaskInReport(getReport(reportID)), [reportID]);
    // An entry that does not apply stands as false, which keeps the order readable in one place.
    // Two money entries, no task and no attachment give two entries and two times false, and the
    // filter leaves the two.
    const entries: Array<PopoverMenuItem | false> = [
        ...useMoneyEntries(reportID),
        canCreateTask && {
            icon: 'Task',
            text: translate('newTaskPage.assignTask'),
            shouldCallAfterModalHide: true,
            // The first argument is left undefined, and the task is started with this chat's ID.
            onSelected: () => clearOutTaskInfoAndNavigate(undefined, reportID),
        },
        !!onAddAttachment && {
            icon: 'Attachment',
            text: translate('reportActionCompose.addAttachment'),
            shouldCallAfterModalHide: true,
            onSelected: onAddAttachment,
        },
    ];
    // The comparison with false also narrows the type, so the result holds menu items only.
    return entries.filter((entry) => entry !== false);
}

/** The plus in the box. A file can be added anywhere, once the code for it is there. */
export function PlusMenu(props: PlusMenuProps) {
    const {translate} = useLocalize();
    const {calculatePopoverPosition} = usePopoverPosition();
    const PopoverMenu = useLateModule(menuCode)?.PopoverMenu;
    const entries = useEntries(props);
    const button = useRef<PressableInstance>(null);
    const [isOpen, setIsOpen] = useState(false);
    // Undefined until the first press, and until then no menu is mounted. It is not set back on
    // closing, so the menu stays mounted and gets `isVisible` as false instead of vanishing at
    // once.
    const [position, setPosition] = useState<AnchorPosition>();
    const open = async () => {
        // The button moves with the keyboard.
        await KeyboardUtils.dismiss();
        // Measured again with each opening, since the button may have moved since the last one.
        // The place is set before the menu is shown, so it never opens at an old one.
        setPosition(await calculatePopoverPosition(button, ABOVE_BUTTON));
        setIsOpen(true);
    };

    const label = translate('composer.addAction');
    return (
        <>
            <ComposerButton ref={button} icon={LedgerraIcons.Plus} label={label} isExpanded={isOpen} isDisabled={entries.length === 0} onPress={open} />
            {!!position && !!PopoverMenu && (
                <PopoverMenu
                    isVisible={isOpen}
                    onClose={() => setIsOpen(false)}
                    onItemSelected={() => setIsOpen(false)}
                    menuItems={entries}
                    anchorRef={button}
                    anchorPosition={position}
                    anchorAlignment={ABOVE_BUTTON}
                    accessibilityLabel={label}
                />
            )}
        </>
    );
}
