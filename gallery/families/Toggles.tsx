/*
 * Shows switches, checkboxes and selection circles side by side in their various states.
 * LiveSwitch and LiveCheckbox turn the given state into a starting value and keep the current one
 * themselves, so the examples react to a press. SelectCircle is drawn without a wrapper, as it
 * only gets a fixed state.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {Checkbox, type CheckboxProps} from '@/components/kit/buttons/Checkbox';
import {SelectCircle} from '@/components/kit/buttons/SelectCircle';
import {Switch, type SwitchProps} from '@/components/kit/buttons/Switch';
import type {Family} from '../types';

/**
 * isOn is renamed because it only seeds the state; a later change of the prop has no effect on a
 * mounted switch. The label is fixed here, which is why it is omitted from the props.
 */
function LiveSwitch({isOn: startsOn, ...props}: Omit<SwitchProps, 'onToggle' | 'accessibilityLabel'>) {
    const [isOn, setIsOn] = useState(startsOn);
    // The setter can be passed as it is, because onToggle hands over the new value.
    return <Switch {...props} isOn={isOn} onToggle={setIsOn} accessibilityLabel="Track tax" />;
}

/**
 * Checkboxes may leave isChecked out, so the default makes the state a plain boolean.
 */
function LiveCheckbox({isChecked: startsChecked = false, ...props}: Omit<CheckboxProps, 'onPress' | 'accessibilityLabel'>) {
    const [isChecked, setIsChecked] = useState(startsChecked);
    // Unlike the switch, the new value is worked out here by flipping the current one. Whatever
    // onPress passes along is ignored.
    return <Checkbox {...props} isChecked={isChecked} onPress={() => setIsChecked(!isChecked)} accessibilityLabel="Lunch with the team" />;
}

/**
 * Without as const the type of 'row' would widen to string, which the style prop of View does not
 * accept.
 */
const row = {flexDirection: 'row', gap: 20, alignItems: 'center', flexWrap: 'wrap'} as const;

export const toggles: Family = {
    name: 'Toggles',
    examples: [
        {
            name: 'Switch: off, on, disabled, locked',
            isWide: true,
            render: () => (
                <View style={row}>
                    <LiveSwitch isOn={false} />
                    <LiveSwitch isOn />
                    <LiveSwitch isOn={false} disabled />
                    <LiveSwitch isOn disabled />
                    <LiveSwitch isOn={false} showLockIcon />
                    <LiveSwitch isOn showLockIcon />
                </View>
            ),
        },
        {
            name: 'Checkbox: empty, chosen, partly, disabled',
            isWide: true,
            // isIndeterminate travels through the remaining props and stays set. A press changes
            // isChecked alone.
            render: () => (
                <View style={row}>
                    <LiveCheckbox />
                    <LiveCheckbox isChecked />
                    <LiveCheckbox isIndeterminate />
                    <LiveCheckbox disabled />
                    <LiveCheckbox isChecked disabled />
                </View>
            ),
        },
        {
            name: 'Checkbox: round, task',
            // A radius of 999 is far more than half the side of the box, so the corners meet in a
            // circle. The third box keeps its corners visible, with a radius of 8 on a side of 24.
            render: () => (
                <View style={row}>
                    <LiveCheckbox isChecked containerBorderRadius={999} />
                    <LiveCheckbox containerBorderRadius={999} />
                    <LiveCheckbox isChecked containerSize={24} containerBorderRadius={8} caretSize={16} />
                </View>
            ),
        },
        {
            name: 'Selection circle',
            // Neither circle gets a handler, so both keep the state they are drawn with.
            render: () => (
                <View style={row}>
                    <SelectCircle />
                    <SelectCircle isChecked />
                </View>
            ),
        },
    ],
};
