const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
export const escape = (text: string) => text.replace(/[&<>"]/g, (one) => entities[one]!);

const style = `
  :root { font: 16px/1.55 Montserrat, system-ui, sans-serif; color: #333; background: #fff }
  body { margin: 0 auto; max-width: 42rem; padding: 1.25rem 1.25rem 3rem; overflow-wrap: anywhere }
  h1 { font-size: 1.5rem; line-height: 1.25; margin: .25rem 0 1.25rem }
  h2 { font-size: 1.05rem; margin: 1.75rem 0 .35rem }
  p { margin: .35rem 0 .9rem }
  a { color: #c8434b }
  ul { padding: 0; list-style: none }
  li a { display: block; padding: .8rem 0; border-bottom: 1px solid #eee; text-decoration: none }
  small { color: #666 }
`;

// In the browser the app shows these pages in a frame. It can't see which link is pressed there, so the page
// reports it.
const tellLinks = `<script>
  if (parent !== window) addEventListener('click', (event) => {
    const link = event.target.closest('a')
    if (!link) return
    event.preventDefault()
    parent.postMessage(JSON.stringify({ link: link.href }), '*')
  })
</script>`;

/** A page to read, made for the width of a phone. `title` is plain text, `body` is HTML. */
export const page = (title: string, body: string) =>
  new Response(
    `<!doctype html><html lang="es-AR"><meta charset="utf-8">` +
      `<meta name="viewport" content="width=device-width, initial-scale=1"><link rel="icon" href="data:,"><title>${escape(title)}</title>` +
      `<style>${style}</style><h1>${escape(title)}</h1>${body}${tellLinks}</html>`,
    { headers: { 'Content-Type': 'text/html; charset=utf-8' } },
  );
