/** What users may say of their gender, in the order of every list of it. */
export const GENDERS = [
  { value: 'male', name: 'Masculino' },
  { value: 'female', name: 'Femenino' },
  { value: 'dont_tell', name: 'Prefiero no decir' },
] as const;
