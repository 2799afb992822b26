/*
 * Gallery examples for what opens above a page: modals, questions, menus, dropdown buttons and
 * tooltips. Small components keep the open flag, anchor or choice in local React state and pass it
 * down to the kit components, so the examples can be tried by pressing. Where the order of events
 * matters, a component takes a text log from a shared hook, adds to it in its callbacks and draws
 * it near its buttons. The components that call useModal or useConfirmModal are rendered inside a
 * ModalProvider, while the others drive visibility with their own state. The family exported at
 * the end pairs names with render functions.
 */
import {useRef, useState} from 'react';
import {type PressableInstance, View} from 'react-native';
import {CONST} from '@/CONST';
import {Text} from '@/components/kit/basics/Text';
import {Button} from '@/components/kit/buttons/Button';
import {ButtonWithDropdownMenu} from '@/components/kit/buttons/ButtonWithDropdownMenu';
import {PopoverMenu, type PopoverMenuItem} from '@/components/kit/menus/PopoverMenu';
import {ThreeDotsMenu} from '@/components/kit/menus/ThreeDotsMenu';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {DecisionModal} from '@/components/kit/overlays/DecisionModal';
import {EducationalTooltip} from '@/components/kit/overlays/EducationalTooltip';
import {Modal, type ModalType} from '@/components/kit/overlays/Modal';
import {Tooltip} from '@/components/kit/overlays/Tooltip';
import {ModalProvider} from '@/components/providers/ModalProvider';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {useConfirmModal} from '@/hooks/overlays/useConfirmModal';
import {useModal} from '@/hooks/overlays/useModal';
import {type AnchorPosition, usePopoverPosition} from '@/hooks/overlays/usePopoverPosition';
import {close} from '@/libs/actions/Modal';
import {LedgerraIcons} from '@/styles';
import type {Family} from '../types';

/**
 * The const assertion keeps 'row', 'center' and 'wrap' as literal types; widened to string they
 * would no longer fit a View's style.
 */
const row = {flexDirection: 'row', gap: 12, alignItems: 'center', flexWrap: 'wrap'} as const;

/** What has happened so far, in its order. */
function useRecord() {
    // The log lives in the component that calls the hook, so two examples on one page keep
    // separate records and a remount starts again from an empty one.
    const [record, setRecord] = useState<readonly string[]>([]);
    // The updater form matters because callers hold on to an old add. An async handler that awaits
    // two answers uses the add of the render in which it was pressed; if that one spread a
    // captured empty array, the second entry would replace the first instead of following it.
    const add = (entry: string) => setRecord((previous) => [...previous, entry]);
    // An empty list joins to an empty string, which is falsy, so the fallback text shows. With the
    // entries submit and export the text reads "submit > export". The caller gets a finished
    // element and decides where it stands.
    return {add, shown: <Text testID="record">{record.join(' > ') || 'Nothing yet'}</Text>};
}

/**
 * Opens one modal of the given type from a button that carries its name. The Done button and the
 * modal's own onClose share one handler, so whichever way the modal is left, the flag ends up
 * false and the button can open it again. The Modal stays mounted and is told through isVisible,
 * which leaves hiding to the modal itself.
 */
function KindOfModal({name, type}: {name: string; type: ModalType}) {
    const styles = useThemeStyles();
    const [isOpen, setIsOpen] = useState(false);
    const closeIt = () => setIsOpen(false);
    return (
        <>
            <Button medium text={name} onPress={() => setIsOpen(true)} />
            <Modal isVisible={isOpen} type={type} onClose={closeIt} accessibilityLabel={name}>
                <View style={[styles.p5, styles.gap4]}>
                    <Text style={styles.textHeadline}>{name}</Text>
                    <Text>It closes with its button, a press beside it, Escape and the way back.</Text>
                    <Button success large text="Done" onPress={closeIt} />
                </View>
            </Modal>
        </>
    );
}

/**
 * A confirmation driven by a local flag, as opposed to the awaited kind further down. The danger
 * prop swaps the whole set of texts and is passed to both the button and the modal, so the two
 * agree.
 */
function Question({danger = false}: {danger?: boolean}) {
    const [isOpen, setIsOpen] = useState(false);
    // Confirm and cancel share this handler: nothing is deleted or left here, the question just
    // goes away.
    const answer = () => setIsOpen(false);
    return (
        <>
            <Button medium danger={danger} text={danger ? 'Delete expense' : 'Leave room'} onPress={() => setIsOpen(true)} />
            <ConfirmModal
                isVisible={isOpen}
                title={danger ? 'Delete expense' : 'Leave this room?'}
                prompt={danger ? 'Are you sure that you want to delete this expense?' : 'You can come back as long as the room is public.'}
                confirmText={danger ? 'Delete' : 'Leave'}
                cancelText="Cancel"
                danger={danger}
                onConfirm={answer}
                onCancel={answer}
            />
        </>
    );
}

function AwaitedQuestions() {
    const {showConfirmModal} = useConfirmModal();
    const {add, shown} = useRecord();
    // Runs as one sequence: the second question is requested after the first promise has settled
    // and its action has been logged. The action is recorded but not tested, so cancelling the
    // first question does not skip the second.
    const ask = async () => {
        const first = await showConfirmModal({title: 'First question', prompt: 'The second one comes when this one has gone.'});
        add(`first ${first.action}`);
        const second = await showConfirmModal({title: 'Second question', prompt: 'Enter confirms.', danger: true});
        add(`second ${second.action}`);
    };
    return (
        <View style={{gap: 12}}>
            <Button medium text="Ask twice" onPress={ask} />
            {shown}
        </View>
    );
}

/**
 * Rendered by the modal stack, not by a parent with a flag. That is why isVisible is fixed to
 * true: closeModal, which the stack supplies although showModal is given empty props, is what ends
 * it. The arrow functions keep the press event from being handed to closeModal as an argument.
 */
function StackedQuestion({closeModal}: {closeModal: () => void}) {
    return (
        <Modal isVisible type={CONST.MODAL.MODAL_TYPE.CONFIRM} onClose={() => closeModal()} accessibilityLabel="From the stack">
            <View style={{padding: 20}}>
                <Button text="Close it" onPress={() => closeModal()} />
            </View>
        </Modal>
    );
}

/**
 * Puts a dialog inside a panel and logs when they have gone. The dialog's two buttons leave
 * openCount alone and pass a callback to the shared close function, so the record shows where
 * "acted" falls among "dialog gone" and "panel gone". The button for the stack opens its modal by
 * another route and logs the action that its promise brings.
 */
function NestedModals() {
    const {showModal} = useModal();
    const {add, shown} = useRecord();
    const styles = useThemeStyles();
    // One number instead of two flags: 0 is nothing open, 1 the panel, 2 the panel with the
    // dialog. The dialog asks for more than 1 and the panel for more than 0, so the state cannot
    // describe a dialog without its panel.
    const [openCount, setOpenCount] = useState(0);
    // Builds a close handler that can lower the count but not raise it. With both open,
    // closeDownTo(1) turns 2 into 1 and leaves the panel. Should the dialog's onClose arrive after
    // the panel has closed, the minimum of 0 and 1 is still 0; setting 1 directly would open the
    // panel again.
    const closeDownTo = (count: number) => () => setOpenCount((previous) => Math.min(previous, count));
    return (
        <View style={{gap: 12}}>
            <View style={row}>
                <Button medium text="Open panel" onPress={() => setOpenCount(1)} />
                <Button
                    medium
                    text="Show from stack"
                    onPress={() => showModal({component: StackedQuestion, props: {}}).then(({action}) => add(`stack ${action}`))}
                />
            </View>
            {shown}
            <Modal
                isVisible={openCount > 0}
                type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED}
                onClose={closeDownTo(0)}
                onModalHide={() => add('panel gone')}
                accessibilityLabel="Panel"
            >
                <View style={[styles.p5, styles.gap4]}>
                    <Text style={styles.textHeadline}>Panel</Text>
                    <Button text="Open dialog" onPress={() => setOpenCount(2)} />
                    <Modal
                        isVisible={openCount > 1}
                        type={CONST.MODAL.MODAL_TYPE.CONFIRM}
                        onClose={closeDownTo(1)}
                        onModalHide={() => add('dialog gone')}
                        accessibilityLabel="Dialog"
                    >
                        <View style={[styles.p5, styles.gap4]}>
                            <Text style={styles.textHeadline}>Dialog</Text>
                            <Button text="Close top, then act" onPress={() => close(() => add('acted'))} />
                            <Button text="Close all, then act" onPress={() => close(() => add('acted'), true, true)} />
                        </View>
                    </Modal>
                </View>
            </Modal>
        </View>
    );
}

/**
 * Measures the button first and opens the menu afterwards, then logs what is chosen. Choosing an
 * item and dismissing the menu both reset the open flag. With isInCorner the button moves to the
 * right end, which makes the position near the edge the thing to look at.
 */
function Menu({isInCorner = false}: {isInCorner?: boolean}) {
    const {add, shown} = useRecord();
    const {calculatePopoverPosition} = usePopoverPosition();
    const {showConfirmModal} = useConfirmModal();
    // Serves twice: it is measured for the position, and the menu gets it as its anchor. It must
    // therefore stay on the button that opens the menu.
    const button = useRef<PressableInstance>(null);
    // The zeros are a starting value; a measured position replaces them before the menu is shown.
    const [anchorPosition, setAnchorPosition] = useState<AnchorPosition>({horizontal: 0, vertical: 0});
    const [isOpen, setIsOpen] = useState(false);

    // Entries with subMenuItems carry no onSelected of their own; the nested ones do the logging.
    // "Vendor bills" and the disabled "Approve" have no handler either, so they leave no trace in
    // the record.
    const items: PopoverMenuItem[] = [
        {text: 'Submit expense', icon: LedgerraIcons.Plus, onSelected: () => add('submit')},
        {
            text: 'Export',
            icon: LedgerraIcons.Copy,
            backButtonText: 'Choose a format',
            subMenuItems: [
                {text: 'Spreadsheet', onSelected: () => add('spreadsheet')},
                {text: 'Accounting', subMenuItems: [{text: 'Ledger entries', onSelected: () => add('ledger')}, {text: 'Vendor bills'}]},
            ],
        },
        {text: 'Duplicate', icon: LedgerraIcons.Copy, description: 'With all its receipts', onSelected: () => add('duplicate')},
        {text: 'Approve', icon: LedgerraIcons.Checkmark, disabled: true},
        {
            text: 'Delete',
            icon: LedgerraIcons.Trashcan,
            shouldCallAfterModalHide: true,
            // This item opens a second modal, hence the flag above that asks for the call once the
            // menu has gone. The log entry waits for the answer, so it names the action and not
            // the mere selection.
            onSelected: () =>
                showConfirmModal({title: 'Delete report', prompt: 'This cannot be undone.', danger: true}).then(({action}) => add(`delete ${action}`)),
        },
    ];
    return (
        <View style={{gap: 12}}>
            <View style={{alignSelf: isInCorner ? 'flex-end' : 'flex-start'}}>
                <Button
                    ref={button}
                    medium
                    text="Open menu"
                    onPress={() =>
                        calculatePopoverPosition(button).then((position) => {
                            // The position goes in before the flag. Both are set once the
                            // measurement resolves, so the menu does not appear at the initial
                            // zeros, and it stays closed if no position arrives.
                            setAnchorPosition(position);
                            setIsOpen(true);
                        })
                    }
                />
            </View>
            {shown}
            <PopoverMenu
                isVisible={isOpen}
                onClose={() => setIsOpen(false)}
                onItemSelected={() => setIsOpen(false)}
                menuItems={items}
                anchorRef={button}
                anchorPosition={anchorPosition}
                accessibilityLabel="Report actions"
            />
        </View>
    );
}

function Sorting() {
    // Holds the label itself, which is also what the items are compared with. The labels must stay
    // distinct, or two items would be marked at once.
    const [sorting, setSorting] = useState('Newest first');
    // Rebuilt on each render so that the mark follows the state: after choosing "Oldest first"
    // that item alone has isSelected true, and the text beside the menu reads the same.
    const items = ['Newest first', 'Oldest first', 'Largest amount'].map((text) => ({text, isSelected: text === sorting, onSelected: () => setSorting(text)}));
    return (
        <View style={row}>
            <ThreeDotsMenu menuItems={items} iconTooltip="Sort" />
            <Text>{sorting}</Text>
        </View>
    );
}

/**
 * As constants the values keep their literal types, 'elsewhere' and 'account', instead of widening
 * to string.
 */
const WAYS_TO_PAY = [
    {value: 'elsewhere', text: 'Mark as paid', icon: LedgerraIcons.Checkmark},
    {value: 'account', text: 'Pay with bank account', icon: LedgerraIcons.Shield, description: 'Ending in 4821'},
] as const;

/**
 * Shows two ways of hearing about a choice. The first button reports through onPress, which
 * receives the chosen value. The second gives its options their own onSelected, so its onPress is
 * empty and the record is written by the options.
 */
function DropdownButtons() {
    const {add, shown} = useRecord();
    return (
        <View style={{gap: 12, alignItems: 'flex-start'}}>
            <ButtonWithDropdownMenu options={WAYS_TO_PAY} onPress={(_event, value) => add(value)} menuHeaderText="Ways to pay" shouldShowSelectedItemCheck />
            <ButtonWithDropdownMenu
                options={[
                    {value: 'export', text: 'Export', onSelected: () => add('export')},
                    {value: 'delete', text: 'Delete', onSelected: () => add('delete')},
                ]}
                customText="3 selected"
                success={false}
                isSplitButton={false}
                buttonSize="small"
                onPress={() => {}}
            />
            {shown}
        </View>
    );
}

function Decision() {
    const [isOpen, setIsOpen] = useState(false);
    // Shadows the close imported from the modal actions: inside this component the name means
    // resetting the local flag. Both options and the dismissal use it, so no choice is kept.
    const close = () => setIsOpen(false);
    return (
        <>
            <Button medium text="Decide" onPress={() => setIsOpen(true)} />
            <DecisionModal
                isVisible={isOpen}
                title="Attachment too large"
                prompt="The largest size is 24 MB. What do you want to do?"
                firstOptionText="Make it smaller"
                onFirstOptionSubmit={close}
                secondOptionText="Choose another file"
                onSecondOptionSubmit={close}
                onClose={close}
            />
        </>
    );
}

/**
 * shouldRender is set without a condition, so no state is involved. The padding at the top keeps
 * the button clear of what stands above it.
 */
function TeachingTooltip() {
    const styles = useThemeStyles();
    return (
        <View style={{alignItems: 'center', paddingTop: 56}}>
            <EducationalTooltip
                shouldRender
                renderTooltipContent={() => <Text style={styles.tooltipText}>Get started here!</Text>}
                anchorAlignment={{horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.CENTER, vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.BOTTOM}}
            >
                <View>
                    <Button medium success text="Create expense" />
                </View>
            </EducationalTooltip>
        </View>
    );
}

export const overlays: Family = {
    name: 'Overlays',
    examples: [
        {
            name: 'Kinds of modals',
            render: () => (
                <View style={row}>
                    <KindOfModal name="Sheet" type={CONST.MODAL.MODAL_TYPE.BOTTOM_DOCKED} />
                    <KindOfModal name="Side panel" type={CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED} />
                    <KindOfModal name="Centred" type={CONST.MODAL.MODAL_TYPE.CENTERED} />
                    <KindOfModal name="Small dialog" type={CONST.MODAL.MODAL_TYPE.CENTERED_SMALL} />
                </View>
            ),
        },
        {
            name: 'Questions',
            render: () => (
                <View style={row}>
                    <Question />
                    <Question danger />
                    <Decision />
                </View>
            ),
        },
        {
            name: 'One question after the other',
            // Each example that needs a provider gets its own, so questions shown here do not
            // share a provider with the modals or menus of the other examples.
            render: () => (
                <ModalProvider>
                    <AwaitedQuestions />
                </ModalProvider>
            ),
        },
        {
            name: 'Modals in a modal',
            render: () => (
                <ModalProvider>
                    <NestedModals />
                </ModalProvider>
            ),
        },
        {
            name: 'Menu with sub-menus',
            render: () => (
                <ModalProvider>
                    <Menu />
                </ModalProvider>
            ),
        },
        {
            name: 'Menu at the edge',
            render: () => (
                <ModalProvider>
                    <Menu isInCorner />
                </ModalProvider>
            ),
        },
        {name: 'Buttons with a menu', render: () => <DropdownButtons />},
        {name: 'Choice in a menu', render: () => <Sorting />},
        {
            name: 'Tooltips',
            // The buttons show just an icon, so the accessibility label repeats the tooltip's
            // words for those who cannot see them. The second tooltip is forced below its button
            // for comparison with the first.
            render: () => (
                <View style={row}>
                    <Tooltip text="Copy to clipboard">
                        <Button medium icon={LedgerraIcons.Copy} accessibilityLabel="Copy to clipboard" />
                    </Tooltip>
                    <Tooltip text="Pin this chat" shouldForceRenderingBelow>
                        <Button medium icon={LedgerraIcons.Pin} accessibilityLabel="Pin this chat" />
                    </Tooltip>
                </View>
            ),
        },
        {name: 'Teaching tooltip', render: () => <TeachingTooltip />},
    ],
};
