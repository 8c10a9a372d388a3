import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RelationSummary } from '~/base/records/partner';
import { LoadedField } from '~/ui/pickers/LoadedField';
import { FormField } from '~/ui/inputs/FormField';
import { Picture } from '~/ui/Picture';
import { DropdownSelect } from '~/ui/pickers/DropdownSelect';
import { Press } from '~/ui/press';
import { ZofMediumText, ZofText } from '~/ui/text';
import { ThemeColors } from '~/ui/theme';
import { nameOfRelation, useRelationSkus } from './useRelationSkus';

/** What a reseller has chosen. */
export interface PartnerSku {
  /** Whether to publish without an SKU. */
  checked: boolean;
  zarEduSku: string;
  /** The agreement with the supplier of the garment. Null for an SKU that the reseller has typed. */
  relation: RelationSummary | null;
}

interface Product {
  /** The product is published already, so the picker starts with its present SKU and supplier. */
  editing?: boolean;
  initialSku?: string | null;
  initialPartnerRelation?: RelationSummary | null;
}

interface PartnerSkuPickerProps extends Product {
  /** For a new product: what the reseller has chosen before. */
  initial?: PartnerSku;
  /** Called after each change, and also with the initial state. */
  onChange: (chosen: PartnerSku) => void;
}

interface Option {
  name: string;
  /** The SKU that the product gets with this option. */
  value: string;
  relation: RelationSummary | null;
}

interface Choice {
  checked: boolean;
  option?: string;
  sku: string;
  relation: RelationSummary | null;
}

const OTHER: Option = { name: 'Otro', value: '', relation: null };
const LONGEST = 8;
const nothing: PartnerSku = { checked: false, zarEduSku: '', relation: null };

function useOptions({ initialSku, initialPartnerRelation }: Product) {
  const { relations, ...load } = useRelationSkus();
  const options = relations.map(({ partnerRelation: relation, nextSku }): Option => {
    const isItsOwn = relation.id === initialPartnerRelation?.id;
    return { name: nameOfRelation(relation), value: (isItsOwn ? initialSku : nextSku) ?? '', relation };
  });
  return { ...load, options: [OTHER, ...options] };
}

function choiceOf({ checked, zarEduSku, relation }: PartnerSku = nothing): Choice {
  const option = relation ? nameOfRelation(relation) : zarEduSku ? OTHER.name : undefined;
  return { checked, option, sku: zarEduSku, relation };
}

/**
 * The initial state. For a supplier's garment that is published already, `sku` stays empty until the reseller
 * chooses a supplier again.
 */
function firstChoice(props: Omit<PartnerSkuPickerProps, 'onChange'>): Choice {
  const { editing, initialSku, initialPartnerRelation } = props;
  if (!editing) return choiceOf(props.initial);
  const relation = initialPartnerRelation ?? null;
  if (relation) return { checked: false, option: nameOfRelation(relation), sku: '', relation };
  return choiceOf({ checked: !initialSku, zarEduSku: initialSku ?? '', relation });
}

/** Lets a reseller choose the SKU: the next one of a supplier, one that she types, or none. */
export function PartnerSkuPicker({ onChange, ...props }: PartnerSkuPickerProps) {
  const { options, ...load } = useOptions(props.editing ? props : {});
  const [{ checked, option, sku, relation }, choose] = useState(() => firstChoice(props));
  const chosen = options.find(({ name }) => name === option);

  const report = useEffectEvent(onChange);
  useEffect(() => report({ checked, zarEduSku: sku, relation }), [checked, sku, relation]);

  return (
    <View style={styles.area}>
      <View style={styles.heading}>
        <ZofMediumText fontSize={16}>SKU</ZofMediumText>
        <Picture name="zaredu/logo" label="ZAR EDU" style={styles.logo} />
        <Press
          label="Publicar sin SKU"
          accessibilityRole="checkbox"
          aria-checked={checked}
          onPress={() => choose({ checked: !checked, sku: '', relation: null })}
          style={styles.tick}
        >
          <View style={styles.box}>{checked && <ZofText fontSize={14}>✓</ZofText>}</View>
          <ZofText fontSize={13}>Publicar sin SKU</ZofText>
        </Press>
      </View>
      <ZofText fontSize={15}>De quién es la prenda?</ZofText>
      <LoadedField {...load}>
        <DropdownSelect
          title="Seleccioná un vendedor"
          options={options}
          optName="name"
          optValue="name"
          optSelected={option}
          onSelect={({ name, value, relation: chosenOne }) =>
            choose({ checked: false, option: name, sku: value, relation: chosenOne })
          }
          disabled={checked}
        />
      </LoadedField>
      {chosen === OTHER && (
        <FormField
          label="Ingresá manualmente un SKU"
          value={sku}
          onChangeText={(text) =>
            choose({ checked, option, sku: text.toUpperCase().slice(0, LONGEST), relation })
          }
          maxLength={LONGEST}
          autoCapitalize="characters"
          autoCorrect={false}
        />
      )}
      {!!chosen?.value && <FormField disabled label="SKU asignado" value={chosen.value} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { rowGap: 12 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  logo: { width: 60, height: 24 },
  tick: {
    height: 44,
    marginLeft: 'auto',
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 8,
  },
  box: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ThemeColors.darkGrey,
  },
});
