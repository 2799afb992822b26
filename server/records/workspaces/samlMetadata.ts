/** Who signs a company's people in, as its identity provider says of itself. Nothing when the text says no such thing. */
export function readIdentityProvider(metadata: string): string | undefined {
    const entityID = /<(?:\w+:)?EntityDescriptor\b[^>]*\bentityID\s*=\s*(["'])([^"']+)\1/.exec(metadata)?.[2];
    const canSignIn = /<(?:\w+:)?IDPSSODescriptor\b/.test(metadata) && /<(?:\w+:)?SingleSignOnService\b[^>]*\bLocation\s*=/.test(metadata);
    return canSignIn ? entityID : undefined;
}
