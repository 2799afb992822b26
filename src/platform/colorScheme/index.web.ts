export function applyColorScheme(scheme: 'light' | 'dark', backgroundColor: string): void {
    document.documentElement.style.colorScheme = scheme;
    document.body.style.backgroundColor = backgroundColor;
    document.querySelector('meta[name="theme-color"]')?.setAttribute('content', backgroundColor);
}
