/*
 * Gallery examples for the pieces around a report's header: status lines, export menus and the
 * explanations shown in modals. The first two groups are built from shared example records, while
 * the explanations open from buttons. A small wrapper owns the open flag and gives its draw
 * function the callback that clears it.
 */
import {type ReactNode, useState} from 'react';
import {View} from 'react-native';
import {CONST} from '@/CONST';
import {FeatureTrainingModal} from '@/components/attachments/FeatureTrainingModal';
import {ExportWithDropdownMenu} from '@/components/expenses/header/ExportWithDropdownMenu';
import {HoldOrRejectEducationalModal, HoldSubmitterEducationalModal} from '@/components/expenses/header/educationalModals';
import {Button} from '@/components/kit/buttons/Button';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {close} from '@/libs/actions/Modal';
import {OPEN, PAID, show, statusLines} from '../expenseExamples';
import type {Family} from '../types';

const {QBO, XERO} = CONST.POLICY.CONNECTIONS.NAME;

/**
 * Calls draw just while open, so the modal is mounted afresh on each opening and keeps no state,
 * such as a ticked option, from the last time. It follows that onClose removes the modal at once;
 * anything that must outlast it belongs outside.
 */
function Explanation({name, draw}: {name: string; draw: (onClose: () => void) => ReactNode}) {
    const [isOpen, setIsOpen] = useState(false);
    return (
        <>
            <Button medium text={name} onPress={() => setIsOpen(true)} />
            {isOpen && draw(() => setIsOpen(false))}
        </>
    );
}

function Explanations() {
    const styles = useThemeStyles();
    // In the two hold explanations, confirming goes through the shared close function and not
    // straight to onClose, which remains the one thing that clears the flag. The arrow around
    // close() keeps arguments of onConfirm from reaching it, where a first argument would be taken
    // as the callback.
    return (
        <View style={[styles.flexRow, styles.flexWrap, styles.gap3]}>
            <Explanation name="Hold" draw={(onClose) => <HoldSubmitterEducationalModal onConfirm={() => close()} onClose={onClose} />} />
            <Explanation name="Hold or reject" draw={(onClose) => <HoldOrRejectEducationalModal onConfirm={() => close()} onClose={onClose} />} />
            <Explanation
                name="Animation, help and a choice"
                draw={(onClose) => (
                    <FeatureTrainingModal
                        title="Track your expenses"
                        description="They stay in your personal space until you share them."
                        confirmText="Got it"
                        helpText="Learn more"
                        shouldShowDismissModalOption
                        shouldGoBack={false}
                        onClose={onClose}
                    />
                )}
            />
        </View>
    );
}

/**
 * The export menus are passed as an array, so they need keys; one has a paid report and the other
 * an open one.
 */
export const reportHeaderParts: Family = {
    name: 'ReportHeaderParts',
    examples: [
        show('On hold, a pending charge, scanning, no connection to its card', statusLines('held', 'card', 'scanning', 'unlinked')),
        show('Into the books, and not yet', [
            <ExportWithDropdownMenu key="paid" report={PAID} connectionName={XERO} />,
            <ExportWithDropdownMenu key="open" report={OPEN} connectionName={QBO} />,
        ]),
        {name: 'Explanations', render: Explanations},
    ],
};
