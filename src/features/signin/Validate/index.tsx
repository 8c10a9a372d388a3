export default function Validate() {
  return null;
}
