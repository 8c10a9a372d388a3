export default function PhoneRegister() {
  return null;
}
