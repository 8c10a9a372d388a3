/** Runs in the page. Lists what can be pressed but is too small for a finger, or has no name for screen readers. */
export function hardToPress(): string[] {
  const pressable =
    'button, [role=button], [role=link], [role=radio], [role=checkbox], [role=switch], [role=tab]';
  return [...document.querySelectorAll<HTMLElement>(`#root :is(${pressable})`)].flatMap((element) => {
    if (!element.checkVisibility() || element.closest('[inert], [aria-hidden=true], :disabled')) return [];
    const name = element.getAttribute('aria-label') || element.innerText.trim();
    // A button can have an invisible child (`TouchRoom`) that enlarges the area for touches.
    const parts = [element, ...element.children] as HTMLElement[];
    const width = Math.max(...parts.map((part) => part.offsetWidth ?? 0));
    const height = Math.max(...parts.map((part) => part.offsetHeight ?? 0));
    if (!name) return [`A button of ${width} × ${height} has no name`];
    return width < 44 || height < 44 ? [`"${name}" is hard to hit: ${width} × ${height}`] : [];
  });
}
