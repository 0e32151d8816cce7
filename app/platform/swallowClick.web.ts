export function swallowClick(): void {
  const swallow = (event: Event) => event.stopPropagation();
  window.addEventListener('click', swallow, { capture: true, once: true });
  // The click comes right after the release, or not at all.
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }));
}
