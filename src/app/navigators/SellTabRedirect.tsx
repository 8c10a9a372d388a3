/** The tab has no page: it opens the publishing of a product. */
export default function SellTabRedirect() {
  return null;
}
