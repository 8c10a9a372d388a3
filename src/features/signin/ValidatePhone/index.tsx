export default function ValidatePhone() {
  return null;
}
