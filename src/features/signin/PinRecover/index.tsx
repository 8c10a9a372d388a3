export default function PinRecover() {
  return null;
}
