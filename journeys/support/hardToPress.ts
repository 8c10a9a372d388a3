/** Runs in the page: what a finger misses, or a screen reader has no name for. */
export function hardToPress(): string[] {
  const pressable =
    'button, [role=button], [role=link], [role=radio], [role=checkbox], [role=switch], [role=tab]';
  return [...document.querySelectorAll<HTMLElement>(`#root :is(${pressable})`)].flatMap((element) => {
    if (!element.checkVisibility() || element.closest('[inert], [aria-hidden=true], :disabled')) return [];
    const name = element.getAttribute('aria-label') || element.innerText.trim();
    // The room around it, where it has some, is a child of its own.
    const parts = [element, ...element.children] as HTMLElement[];
    const width = Math.max(...parts.map((part) => part.offsetWidth ?? 0));
    const height = Math.max(...parts.map((part) => part.offsetHeight ?? 0));
    if (!name) return [`A button of ${width} × ${height} has no name`];
    return width < 44 || height < 44 ? [`"${name}" is hard to hit: ${width} × ${height}`] : [];
  });
}
