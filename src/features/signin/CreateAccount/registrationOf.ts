import { dayOf } from '~/base/fieldRules';
import type { RegistrationForm } from '~/state/auth/signInCreators';
import type { Form } from './form';

/** Converts the form to the body of the request. */
export const registrationOf = ({ values, showroom }: Form, facebookToken?: string): RegistrationForm => ({
  username: values.userName,
  password: values.password,
  email: values.email,
  firstName: values.firstName,
  lastName: values.surName,
  birthDate: dayOf(values.birthDate)?.toISOString(),
  gender: values.gender,
  facebookToken,
  showroomRequest: showroom,
  network: values.network,
  showroomWeb: values.showroomWeb.toLowerCase(),
});
