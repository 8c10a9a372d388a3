import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { RelationSummary } from '~/base/records/partner';
import { userDetails } from '~/state/auth/accountCreators';
import { dispatch, pick } from '~/testing/app';
import { withServer } from '~/testing/server';
import { PartnerSkuPicker } from './PartnerSkuPicker';

const { store, enter } = withServer();
const relations = () => store.getState().partner.relationsSkus.map(({ partnerRelation }) => partnerRelation);

const onChange = jest.fn();
async function edit(sku: string | null, relation?: RelationSummary) {
  render(
    <Provider store={store}>
      <PartnerSkuPicker editing onChange={onChange} initialSku={sku} initialPartnerRelation={relation} />
    </Provider>,
  );
  await waitFor(() => expect(relations()).toHaveLength(2));
}

test('the picker starts with the SKU of a published product, and choosing its supplier again keeps that SKU', async () => {
  await enter('reseller');
  await dispatch(userDetails());
  await edit(null);
  expect(onChange).toHaveBeenLastCalledWith({ checked: true, zarEduSku: '', relation: null });
  screen.unmount();

  await edit('PROPIA1');
  expect(onChange).toHaveBeenLastCalledWith({ checked: false, zarEduSku: 'PROPIA1', relation: null });
  fireEvent.changeText(screen.getByLabelText('Ingresá manualmente un SKU'), 'ab12cd34ef');
  expect(onChange).toHaveBeenLastCalledWith({ checked: false, zarEduSku: 'AB12CD34', relation: null });
  screen.unmount();

  const [sol] = relations();
  await edit('SOL01', sol);
  screen.getByDisplayValue('SOL01');
  expect(onChange).toHaveBeenLastCalledWith({ checked: false, zarEduSku: '', relation: sol });
  await pick('Seleccioná un vendedor', /^SOL/);
  expect(onChange).toHaveBeenLastCalledWith({ checked: false, zarEduSku: 'SOL01', relation: sol });
});
