export default function RecoverPasswordEmail() {
  return null;
}
