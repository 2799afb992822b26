/*
 * Shows an illustrated page, skeletons, a list to reorder, checkboxes, bullets, a folding panel
 * and flowing text, with fixed content. The examples that change keep their state in components of
 * their own; the rest are plain elements whose handlers do nothing. Those that show a page, a
 * skeleton or the draggable list stand in boxes of a fixed height.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {BulletList} from '@/components/kit/basics/BulletList';
import {Icon} from '@/components/kit/basics/Icon';
import {Text} from '@/components/kit/basics/Text';
import {TextBlock} from '@/components/kit/basics/TextBlock';
import {TextLink} from '@/components/kit/basics/TextLink';
import {TextLinkBlock} from '@/components/kit/basics/TextLinkBlock';
import {Button} from '@/components/kit/buttons/Button';
import {CheckboxWithLabel} from '@/components/kit/buttons/CheckboxWithLabel';
import {IllustratedHeaderPageLayout} from '@/components/kit/layout/HeaderPageLayout';
import {DraggableList} from '@/components/kit/lists/DraggableList';
import {OptionsListSkeletonView, TableListItemSkeleton} from '@/components/kit/status/Skeletons';
import {Collapsible} from '@/components/kit/wrappers/Collapsible';
import {PressableWithoutFeedback} from '@/components/kit/wrappers/Pressable';
import {useMemoizedLazyLedgerraIcons} from '@/hooks/look/useLazyAsset';
import {useTheme} from '@/hooks/look/useTheme';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import {LottieAnimations} from '@/styles';
import type {Family} from '../types';

/**
 * Stands in for presses whose effect is of no interest here, such as going back or continuing.
 */
const nothing = () => {};

function Columns() {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The names asked for are the names under which the icons come back, so the string and the
    // destructured name have to match.
    const {DragHandles} = useMemoizedLazyLedgerraIcons(['DragHandles']);
    // The order on the screen is the order of this array. Names have to be distinct, since they
    // double as the keys of the list.
    const [columns, setColumns] = useState(['Date', 'Merchant', 'Category', 'Tag', 'Description', 'Total']);
    // The list hands over the new order when a drag ends, and it has to be stored, because `data`
    // would otherwise still hold the old one. 'Total' is named twice, once to fix the item and
    // once to leave out its handle, so a change of the fixed column has to be made in both places.
    // Dragging starts on press-in, while the pointer is still down; `onPress` comes only after
    // release, too late to begin a drag.
    return (
        <View style={{height: 300}}>
            <DraggableList
                data={columns}
                keyExtractor={(column) => column}
                onDragEnd={({data}) => setColumns(data)}
                isItemFixed={(column) => column === 'Total'}
                renderItem={({item, drag}) => (
                    <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.p3]}>
                        <Text>{item}</Text>
                        {item !== 'Total' && (
                            <PressableWithoutFeedback role="button" accessibilityLabel={`Move ${item}`} onPressIn={drag} onPress={nothing}>
                                <Icon src={DragHandles} fill={theme.icon} />
                            </PressableWithoutFeedback>
                        )}
                    </View>
                )}
            />
        </View>
    );
}

/**
 * One flag drives the button's text and the panel alike. It starts as true, so the first text is
 * 'Show less'.
 */
function Folded() {
    const [isOpened, setIsOpened] = useState(true);
    return (
        <View>
            <Button small text={isOpened ? 'Show less' : 'Show more'} onPress={() => setIsOpened(!isOpened)} />
            <Collapsible isOpened={isOpened}>
                <Text style={{paddingTop: 12}}>What is folded away cannot be reached by the keyboard either.</Text>
            </Collapsible>
        </View>
    );
}

/**
 * Handed over as a component, not as an element. Defined outside any render, it stays the same
 * component type; one created inside a render would be a new type each time, and React would mount
 * the label afresh.
 */
const Terms = () => (
    <Text>
        I agree to the <TextLink href="https://example.com/terms">terms of service</TextLink>.
    </Text>
);

/**
 * `Columns` and `Folded` take no props and are passed directly as `render`.
 */
export const layouts: Family = {
    name: 'Layouts',
    examples: [
        {
            name: 'Illustrated page',
            // The background is read from the same animation as the illustration, so whoever swaps
            // the animation has to change both props.
            render: () => (
                <View style={{height: 480}}>
                    <IllustratedHeaderPageLayout
                        testID="Example"
                        title="Save the world"
                        shouldShowBackButton
                        onBackButtonPress={nothing}
                        illustration={LottieAnimations.PreferencesDJ}
                        backgroundColor={LottieAnimations.PreferencesDJ.backgroundColor}
                        footer={<Button large success text="Continue" onPress={nothing} />}
                    >
                        <Text style={{paddingHorizontal: 20}}>What the page is about stands below its picture.</Text>
                    </IllustratedHeaderPageLayout>
                </View>
            ),
        },
        {
            name: 'Options on their way',
            // The box of 300 bounds the skeleton, which is given no number of rows here.
            render: () => (
                <View style={{height: 300}}>
                    <OptionsListSkeletonView gradientOpacityEnabled />
                </View>
            ),
        },
        {
            name: 'Rows on their way',
            // Unlike the skeleton above, this one is told how many rows to draw: four.
            render: () => (
                <View style={{height: 300}}>
                    <TableListItemSkeleton fixedNumItems={4} />
                </View>
            ),
        },
        {name: 'Order by dragging', render: Columns},
        {
            name: 'Checkbox with label',
            // The first box starts ticked through `defaultValue`, and no state is held here for
            // any of the three. The second has a component as its label, so its words are given
            // once more as a plain string for assistive technology; that string has to follow
            // changes to `Terms`.
            render: () => (
                <View>
                    <CheckboxWithLabel label="Remember this device" defaultValue />
                    <CheckboxWithLabel
                        accessibilityLabel="I agree to the terms of service"
                        LabelComponent={Terms}
                        errorText="Please agree to the terms to continue."
                    />
                    <CheckboxWithLabel label="Not available in your country" disabled />
                </View>
            ),
        },
        {
            name: 'Bullets',
            // The middle item is far longer than its neighbours, to show how a bullet continues on
            // a second line where space is short.
            render: () => (
                <BulletList
                    header="A title can hold"
                    items={['the name of the workspace', 'the date on which the report was submitted, in the form that you choose', 'the total']}
                />
            ),
        },
        {name: 'Collapsible', render: Folded},
        {
            name: 'Words that flow',
            // The pieces are siblings in a wrapping row, and nothing puts a space between them.
            // The first two therefore end with one; without it the text would read 'abouthow to
            // activate'.
            render: () => (
                <View style={{flexDirection: 'row', flexWrap: 'wrap'}}>
                    <TextBlock text="Your card is on its way. Meanwhile you can read about " />
                    <TextLinkBlock text="how to activate it at home " href="https://example.com/card" />
                    <TextBlock text="or wait for the letter." />
                </View>
            ),
        },
    ],
};
