/** The answers to a question for the gender, in the order in which all lists have them. */
export const GENDERS = [
  { value: 'male', name: 'Masculino' },
  { value: 'female', name: 'Femenino' },
  { value: 'dont_tell', name: 'Prefiero no decir' },
] as const;
