/*
 * Picks what stands below a list in a fixed order: the caller's content first, then the confirm
 * button, and nothing without either, so that `ListBody` can place it unconditionally.
 */
import {memo, type ReactElement} from 'react';
import {Button} from '@/components/kit/buttons/Button';
import {FixedFooter} from '@/components/kit/layout/FixedFooter';
import {useThemeStyles} from '@/hooks/look/useThemeStyles';
import type {ConfirmButtonOptions} from './types';

type FooterProps = {
    footerContent?: ReactElement | null;
    confirmButtonOptions?: ConfirmButtonOptions;
    /**
     * Matters only when something is drawn; without a footer, `ListBody` gives this padding to the
     * list instead.
     */
    addBottomSafeAreaPadding?: boolean;
};

/** What is pinned below the list: the caller's own content, or a button that confirms the choice. */
export const Footer = memo(function Footer({footerContent, confirmButtonOptions, addBottomSafeAreaPadding = false}: FooterProps) {
    // Stands above the early returns, because React needs the same hooks in each render.
    const styles = useThemeStyles();
    if (footerContent) {
        return (
            <FixedFooter style={[styles.mtAuto, styles.pt3]} addBottomSafeAreaPadding={addBottomSafeAreaPadding}>
                {footerContent}
            </FixedFooter>
        );
    }
    // `showButton` must be set: options with just a text and a handler draw no button.
    if (!confirmButtonOptions?.showButton) {
        return null;
    }
    const {text, onConfirm, style, isDisabled} = confirmButtonOptions;
    return (
        <FixedFooter style={[styles.mtAuto, styles.pt3]} addBottomSafeAreaPadding={addBottomSafeAreaPadding}>
            <Button
                success
                large
                style={[styles.w100, style]}
                text={text}
                onPress={onConfirm}
                pressOnEnter
                enterKeyEventListenerPriority={1}
                isDisabled={isDisabled}
            />
        </FixedFooter>
    );
});
