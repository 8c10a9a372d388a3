export default function ValidateEmail() {
  return null;
}
