export default function RegistrationStart() {
  return null;
}
