/*
 * Shows the receipts of a multi-scan as a strip that slides open and shut, beside a button to go
 * on. The parent owns the receipts and both flags; the strip itself keeps nothing but a ref for
 * scrolling. A press on a receipt opens it in its own view and passes the active route along as
 * the way back.
 */
import {type ComponentRef, type ReactNode, useRef} from 'react';
import {ScrollView, View} from 'react-native';
import Animated, {useAnimatedStyle, withTiming} from 'react-native-reanimated';
import {CONST} from '@/CONST';
import {Str} from '@/common/Str';
import {ReceiptImage} from '@/components/attachments/receipts/ReceiptImage';
import {Button} from '@/components/kit/buttons/Button';
import {PressableWithFeedback} from '@/components/kit/wrappers/Pressable';
import {useLocalize} from '@/hooks/look/useLocalize';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {DraftReceipt} from '@/libs/model/TransactionUtils';
import {Navigation} from '@/libs/Navigation';
import {ROUTES} from '@/ROUTES';

const SLIDE = {duration: 300};
/** Empty boxes show where the receipts will go. */
const LEAST_BOXES = 4;

function SubmitButtonShadow({children}: {children: ReactNode}) {
    const styles = useThemeStyles();
    return <View style={[styles.receiptsSubmitButton, styles.buttonShadowContainer, styles.buttonShadow]}>{children}</View>;
}

/**
 * A place without a receipt is a plain box that can't be pressed. For a receipt, a null source is
 * turned into undefined, and the thumbnail form is asked for when the source is a string but the
 * file name isn't that of an image.
 */
function Preview({receipt}: {receipt: DraftReceipt | undefined}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    if (!receipt) {
        return <View style={styles.receiptPlaceholder} />;
    }
    return (
        <PressableWithFeedback
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate('common.receipt')}
            onPress={() => Navigation.navigate(ROUTES.MONEY_REQUEST_RECEIPT_VIEW.getRoute(receipt.transactionID, Navigation.getActiveRoute()))}
            style={[styles.receiptPlaceholder, styles.overflowHidden]}
        >
            <ReceiptImage source={receipt.source ?? undefined} isThumbnail={typeof receipt.source === 'string' && !Str.isImage(receipt.filename ?? '')} />
        </PressableWithFeedback>
    );
}

type ReceiptPreviewsProps = {
    receipts: readonly DraftReceipt[];
    isVisible: boolean;
    /** Going on has to wait for the photo that is on its way. */
    isCapturing: boolean;
    onSubmit: () => void;
};

/** The receipts that have been scanned in a row, and the button to go on with them. */
export function ReceiptPreviews({receipts, isVisible, isCapturing, onSubmit}: ReceiptPreviewsProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const strip = useRef<ComponentRef<typeof ScrollView>>(null);
    // Taken from the style that the strip itself wears, so that the box around it opens to exactly
    // the height of its content.
    const {height} = styles.receiptPreviews;
    // Opening and closing both take 300 milliseconds. On closing, the content is unmounted at once
    // and the empty box shrinks behind it.
    const sliding = useAnimatedStyle(() => ({height: withTiming(isVisible ? height : 0, SLIDE)}));
    // Two receipts give max(4, 2) = 4 places, of which the last two read past the end of the list
    // and become empty boxes. Six receipts give six places.
    const places = Array.from({length: Math.max(LEAST_BOXES, receipts.length)}, (_, place) => place);

    // The first four receipts fill boxes that are already there, so the width of the content stays
    // the same. The fifth widens it, and the strip scrolls to its end to show the newest. Places
    // are keyed by position, so after a deletion the later receipts move up into existing boxes.
    // The button waits for at least one receipt and for a pending photo.
    return (
        <Animated.View style={[styles.overflowHidden, sliding]}>
            {isVisible && (
                <View style={styles.receiptPreviews}>
                    <ScrollView
                        ref={strip}
                        horizontal
                        showsHorizontalScrollIndicator={false}
                        style={styles.flex1}
                        contentContainerStyle={styles.gap2}
                        onContentSizeChange={() => receipts.length >= LEAST_BOXES && strip.current?.scrollToEnd()}
                    >
                        {places.map((place) => (
                            <Preview key={String(place)} receipt={receipts[place]} />
                        ))}
                    </ScrollView>
                    <SubmitButtonShadow>
                        <Button
                            success
                            large
                            text={receipts.length ? translate('receipt.nextWith', {total: receipts.length}) : translate('common.next')}
                            isDisabled={receipts.length === 0 || isCapturing}
                            onPress={onSubmit}
                        />
                    </SubmitButtonShadow>
                </View>
            )}
        </Animated.View>
    );
}
