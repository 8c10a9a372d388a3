export default function PinOptions() {
  return null;
}
