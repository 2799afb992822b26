/*
 * Shows the button in its variants and sizes and in some special layouts. The variants and sizes
 * are tables of a name and the props that make it, so a new entry in a table adds a new example or
 * button without further code. Presses go to an empty handler.
 */
import {View} from 'react-native';
import {Button, type ButtonProps} from '@/components/kit/buttons/Button';
import {LedgerraIcons} from '@/styles';
import type {Example, Family} from '../types';

const nothing = () => {};

/**
 * The name is used as label and as React key, so names must not repeat. The tuple type is needed
 * for destructuring into a string and props; without it each entry would be an array of a union.
 */
const SIZES: ReadonlyArray<[string, ButtonProps]> = [
    ['Extra small', {extraSmall: true}],
    ['Small', {small: true}],
    ['Medium', {medium: true}],
    ['Large', {large: true}],
];

/**
 * The default variant has no props at all, so it shows the button's own look. Each entry becomes
 * an example with the same set of states.
 */
const VARIANTS: ReadonlyArray<[string, ButtonProps]> = [
    ['Default', {}],
    ['Success', {success: true}],
    ['Danger', {danger: true}],
    ['Link', {link: true}],
];

/**
 * Returns a render function for one variant, so the same six states can be compared across
 * variants. The variant is spread first and the fixed props after it, so medium and the handler
 * hold whatever the variant contains. The button with just an icon has no text to be read aloud,
 * hence its accessibilityLabel.
 */
const states =
    (variant: ButtonProps): Example['render'] =>
    () => (
        <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'center'}}>
            <Button {...variant} medium text="Approve" onPress={nothing} />
            <Button {...variant} medium text="Approve" icon={LedgerraIcons.Checkmark} onPress={nothing} />
            <Button {...variant} medium text="Continue" shouldShowRightIcon onPress={nothing} />
            <Button {...variant} medium icon={LedgerraIcons.Plus} accessibilityLabel="Add" onPress={nothing} />
            <Button {...variant} medium text="Disabled" isDisabled onPress={nothing} />
            <Button {...variant} medium text="Loading" isLoading onPress={nothing} />
        </View>
    );

export const buttons: Family = {
    name: 'Buttons',
    examples: [
        ...VARIANTS.map(([name, variant]): Example => ({name, isWide: true, render: states(variant)})),
        {
            name: 'Sizes',
            isWide: true,
            // Success, the icon and the handler are the same for all sizes, so that size is the
            // only difference to be seen.
            render: () => (
                <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: 12, alignItems: 'center'}}>
                    {SIZES.map(([name, size]) => (
                        <Button key={name} {...size} success text={name} icon={LedgerraIcons.Plus} onPress={nothing} />
                    ))}
                </View>
            ),
        },
        {name: 'Full width', render: () => <Button large success text="Save changes" onPress={nothing} />},
        {name: 'Two lines', render: () => <Button large success text="Pay $120.00" secondLineText="Harbour Bank •••• 4242" onPress={nothing} />},
        {
            name: 'Split',
            // Two buttons are made to look like one: the first loses its right corners and the
            // second its left ones, with a gap of 1 as the dividing line. The flex of 1 gives the
            // first the remaining width, while the arrow stays as wide as it needs.
            render: () => (
                <View style={{flexDirection: 'row', gap: 1}}>
                    <Button medium success text="Pay" isSplitButton shouldRemoveRightBorderRadius style={{flex: 1}} onPress={nothing} />
                    <Button
                        medium
                        success
                        icon={LedgerraIcons.DownArrow}
                        accessibilityLabel="More"
                        isSplitButton
                        shouldRemoveLeftBorderRadius
                        onPress={nothing}
                    />
                </View>
            ),
        },
        {name: 'Long text', render: () => <Button medium text="A label that is much longer than the place that it has been given" onPress={nothing} />},
    ],
};
