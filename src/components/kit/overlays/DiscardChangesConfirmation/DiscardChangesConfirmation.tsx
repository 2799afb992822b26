import {type NavigationAction, usePreventRemove} from '@react-navigation/core';
import {memo, useEffect, useRef, useState} from 'react';
import {ConfirmModal} from '@/components/kit/overlays/ConfirmModal';
import {useLocalize} from '@/hooks/look/useLocalize';
import {navigationRef} from '@/libs/Navigation';

export type DiscardChangesConfirmationProps = {
    /** Asked again whenever the page hands in a new function, so make a new one when what was typed changes. */
    getHasUnsavedChanges: () => boolean;
};

/** Keeps a page with unsaved changes open until somebody has agreed to lose them. */
export const DiscardChangesConfirmation = memo(function DiscardChangesConfirmation({getHasUnsavedChanges}: DiscardChangesConfirmationProps) {
    const {translate} = useLocalize();
    const [isVisible, setIsVisible] = useState(false);
    const [isConfirmed, setIsConfirmed] = useState(false);
    const blockedAction = useRef<NavigationAction>(undefined);

    usePreventRemove(getHasUnsavedChanges() && !isConfirmed, ({data}) => {
        blockedAction.current = data.action;
        setIsVisible(true);
    });

    // Only a page that no longer holds on can be left.
    useEffect(() => {
        if (!isConfirmed) {
            return;
        }
        const action = blockedAction.current;
        blockedAction.current = undefined;
        if (action) {
            navigationRef.dispatch(action);
        } else {
            navigationRef.goBack();
        }
    }, [isConfirmed]);

    return (
        <ConfirmModal
            isVisible={isVisible}
            title={translate('discardChangesConfirmation.title')}
            prompt={translate('discardChangesConfirmation.body')}
            confirmText={translate('discardChangesConfirmation.confirmText')}
            cancelText={translate('common.cancel')}
            danger
            shouldHandleNavigationBack
            onConfirm={() => {
                setIsVisible(false);
                setIsConfirmed(true);
            }}
            onCancel={() => {
                setIsVisible(false);
                blockedAction.current = undefined;
            }}
        />
    );
});
