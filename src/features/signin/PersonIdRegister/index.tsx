export default function PersonIdRegister() {
  return null;
}
