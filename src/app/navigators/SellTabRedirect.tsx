/** The tab "Vender" has no page of its own: a press on it opens the pages that publish a product. */
export default function SellTabRedirect() {
  return null;
}
