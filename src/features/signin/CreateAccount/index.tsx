export default function CreateAccount() {
  return null;
}
