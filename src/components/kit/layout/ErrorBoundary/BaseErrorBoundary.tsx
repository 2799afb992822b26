/*
 * Catches what its children throw while rendering and shows a replacement until a refresh is asked
 * for. The catching is done by a class, as React has no hook for it, and the function component
 * around it supplies what needs hooks: the splash screen state and the logging. After a failure
 * React first derives the state and renders the fallback, then calls componentDidCatch, which
 * reports through onError.
 */
import {Component, type ComponentType, type ErrorInfo, type ReactNode, useContext} from 'react';
import {CONST} from '@/CONST';
import {PageRefreshContext} from '@/hooks/app/usePageRefresh';
import {SplashScreenStateContext} from '@/hooks/app/useSplashScreenStateContext';
import {BootSplash} from '@/libs/services/BootSplash';
import {DesktopAppRetiredPage} from './DesktopAppRetiredPage';
import {GenericErrorPage} from './GenericErrorPage';
import {UpdateRequiredView} from './UpdateRequiredView';

export type LogBoundaryError = (message: string, error: unknown, errorInfo: string) => void;

type BaseErrorBoundaryProps = {
    logError?: LogBoundaryError;
    errorMessage: string;
    children: ReactNode;
    /** Stands in for what has failed. A page with a way back when there is none. */
    fallback?: ReactNode;
};

type CatcherProps = {
    children: ReactNode;
    fallback: ReactNode | undefined;
    onError: (error: unknown, errorInfo: ErrorInfo) => void;
};

type CatcherState = {hasFailed: boolean; caughtMessage: string};

/**
 * Matched against the whole message of the error. 'Network down' has no entry, for example, and
 * gets GenericErrorPage.
 */
const FALLBACKS: Readonly<Record<string, ComponentType>> = {
    [CONST.ERROR.DESKTOP_APP_RETIRED]: DesktopAppRetiredPage,
    [CONST.ERROR.UPDATE_REQUIRED]: UpdateRequiredView,
};

class ErrorCatcher extends Component<CatcherProps, CatcherState> {
    override state: CatcherState = {hasFailed: false, caughtMessage: ''};

    static getDerivedStateFromError(error: unknown): CatcherState {
        // Anything can be thrown in JavaScript, so a value that is no Error is turned into a
        // string.
        return {hasFailed: true, caughtMessage: error instanceof Error ? error.message : String(error)};
    }

    override componentDidCatch(error: unknown, errorInfo: ErrorInfo): void {
        this.props.onError(error, errorInfo);
    }

    /**
     * An arrow property keeps both `this` and its identity, so the context value doesn't change
     * between renders. The children are mounted afresh; if they throw again, they are caught
     * again.
     */
    private readonly reset = () => this.setState({hasFailed: false});

    override render(): ReactNode {
        const {hasFailed, caughtMessage} = this.state;
        if (!hasFailed) {
            return <PageRefreshContext value={this.reset}>{this.props.children}</PageRefreshContext>;
        }
        const FallbackPage = FALLBACKS[caughtMessage] ?? GenericErrorPage;
        // The default applies to undefined alone: a fallback of null shows nothing in place of the
        // failed part.
        const {fallback = <FallbackPage />} = this.props;
        return <PageRefreshContext value={this.reset}>{fallback}</PageRefreshContext>;
    }
}

/** Shows a page with a way back in place of what can't be drawn. */
export function BaseErrorBoundary({logError = () => {}, errorMessage, children, fallback}: BaseErrorBoundaryProps) {
    const {setSplashScreenState} = useContext(SplashScreenStateContext);

    const handleError = (error: unknown, errorInfo: ErrorInfo) => {
        // The component stack in errorInfo is passed on as JSON text.
        logError(errorMessage, error, JSON.stringify(errorInfo));
        // A failure at the start would otherwise hide behind the start picture.
        BootSplash.hide().then(
            () => setSplashScreenState(CONST.BOOT_SPLASH_STATE.HIDDEN),
            () => {},
        );
    };

    return (
        <ErrorCatcher onError={handleError} fallback={fallback}>
            {children}
        </ErrorCatcher>
    );
}
