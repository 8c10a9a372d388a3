import { screen, waitFor } from '@testing-library/react-native';
import { currentRoute, isPageOpen } from '~/navigation/navigation';
import { arrivesAt, goBack, goTo, pick, press, type, withApp } from '~/testing/app';
import { HELD } from '~/testing/sandbox';

const { enter, sandbox } = withApp();
// The app logs a warning when a ticket can't be created.
jest.spyOn(console, 'warn').mockImplementation();
afterAll(() => jest.restoreAllMocks());

const valueOf = (label: string) => screen.getByLabelText(label).props.value as string;

async function writeTicket() {
  await goTo('NewRequest');
  await pick('Cuál es el motivo', 'Otra consulta');
  await type('N° de Pedido', '10022980');
  await type('Asunto (Título Breve)', 'Mail');
  await type('Descripción', 'Quiero otro');
}

test('what fails after the user has left its page waits there, and a dialog leads back to it', async () => {
  await enter('buyer');
  await writeTicket();
  const hold = () => sandbox.answerOnce('*/tickets?*', { method: 'POST', delay: HELD, status: 500 });
  await hold();
  await press('Crear ticket');
  await goBack();
  expect(currentRoute()?.name).toBe('Home');
  await sandbox.sendLate();
  await screen.findByText('No pudimos enviar tu consulta');
  await press('VOLVER A INTENTAR');
  await arrivesAt('NewRequest');
  expect([valueOf('Asunto (Título Breve)'), valueOf('Descripción')]).toEqual(['Mail', 'Quiero otro']);

  // The page is still open below another one.
  await hold();
  await press('Crear ticket');
  await goTo('HowItWorks');
  await sandbox.sendLate();
  await screen.findByText('No pudimos enviar tu consulta');
  await press('VOLVER A INTENTAR');
  expect([currentRoute()?.name, isPageOpen('HowItWorks')]).toEqual(['NewRequest', false]);

  // She has opened the page anew by the time of the success.
  await sandbox.answerOnce('*/tickets?*', { method: 'POST', delay: HELD });
  await press('Crear ticket');
  await goBack();
  await goTo('NewRequest');
  expect(valueOf('Descripción')).toBe('Quiero otro');
  expect(screen.getByRole('button', { name: 'Crear ticket' })).toBeBusy();
  await sandbox.sendLate();
  await screen.findByText('Recibimos tu consulta');
  await waitFor(() => expect(valueOf('Descripción')).toBe(''));
});

test('what the user has typed waits on its page, but not for the next user', async () => {
  await enter('buyer');
  await writeTicket();
  await goBack();
  expect(currentRoute()?.name).toBe('Home');
  await goTo('NewRequest');
  expect(valueOf('Descripción')).toBe('Quiero otro');
  await goBack();
  await enter('seller');
  await goTo('NewRequest');
  expect(valueOf('Descripción')).toBe('');
});
