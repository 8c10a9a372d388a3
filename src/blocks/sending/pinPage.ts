import { navigate } from '~/navigation/navigation';
import type { PinValidationRequest } from '~/navigation/pinValidation';

/** Leads to the page for the PIN without which the server doesn't carry out what the user wants. */
export function pinPage(title: string, request: PinValidationRequest) {
  const params = { screen: 'Validate', params: request } as const;
  return {
    onDone: () => navigate('Auth', params),
    news: {
      title,
      message: `Te mandamos un PIN ${request.phone ? 'al celular' : 'por mail'}.`,
      button: 'INGRESAR EL PIN',
      page: { key: '', name: 'Auth', params },
    },
  };
}
