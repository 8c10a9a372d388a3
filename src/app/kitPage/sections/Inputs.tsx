/*
 * Shows the text fields, the star rating and the message boxes in their states. The fields that
 * filter or format what is typed, or that answer to a button, are controlled: the value lives here
 * and comes back through a setter. Plain examples use `defaultValue` or nothing and keep their own
 * text. Nothing is sent or stored, so leaving the page loses what was typed.
 */
import { useState } from 'react';
import { DigitsField } from '~/ui/inputs/DigitsField';
import { HouseNumberField } from '~/ui/inputs/HouseNumberField';
import { FormField } from '~/ui/inputs/FormField';
import { LabeledTextInput } from '~/ui/inputs/LabeledTextInput';
import { MessageInput } from '~/ui/inputs/MessageInput';
import { NameField } from '~/ui/inputs/NameField';
import { PasswordField } from '~/ui/inputs/PasswordField';
import { ReviewMessageInput } from '~/ui/inputs/ReviewMessageInput';
import { SearchBar } from '~/ui/inputs/SearchBar';
import { StarRating } from '~/ui/inputs/StarRating';
import { noTaxId, TaxIdBoxes } from '~/ui/inputs/TaxIdBoxes';
import { TextField } from '~/ui/inputs/TextField';
import { Spacer } from '~/ui/layout/Spacer';
import { ZofText } from '~/ui/text';
import { Sample } from '../Sample';

/**
 * Wider than a field on a phone, to show how the label and a long value share the space.
 */
const long = 'Avenida Corrientes 1234, piso 7, departamento B, Ciudad Autónoma de Buenos Aires';

/**
 * Keeps one state for each controlled example, except for the tax id, which two of them share.
 */
export default function Inputs() {
  const [name, setName] = useState('');
  // The send button is disabled while the trimmed message is empty, so three spaces do not count
  // as a message. Sending clears the text, which disables the button again.
  const [message, setMessage] = useState('');
  // Kept as a string, so that a leading zero survives: '0123' as a number would become 123.
  const [digits, setDigits] = useState('');
  const [house, setHouse] = useState('');
  // Starts from the kit's own empty value. Both rows of boxes read and write this state, so typing
  // in the plain one also fills the framed one.
  const [taxId, setTaxId] = useState(noTaxId);
  // Follows each keystroke, while `found` below changes on submit. Typing 'saco' leaves the line
  // under the bar as it was until the search is submitted.
  const [search, setSearch] = useState('');
  // The text of the last submitted search. An empty one is falsy, so submitting an empty bar
  // brings back 'nada todavía'.
  const [found, setFound] = useState('');
  // Zero means no rating yet. It belongs to the second row of stars; the first always shows 4 and
  // has no handler.
  const [stars, setStars] = useState(0);
  // Unlike the message above, this is not trimmed: a single space already enables the button. The
  // loading example further down shows a fixed value but passes the same setter, so a change
  // reported there would appear in this field.
  const [review, setReview] = useState('');
  return (
    <>
      <Sample title="TextField: vacío, con texto, disabled">
        <TextField placeholder="Tu nombre" accessibilityLabel="Nombre" />
        <Spacer />
        <TextField defaultValue="Ana" accessibilityLabel="Nombre con texto" />
        <Spacer />
        <TextField disabled value="No se puede cambiar" accessibilityLabel="Nombre fijo" />
      </Sample>
      <Sample title="LabeledTextInput">
        <LabeledTextInput label="Dirección" placeholder="Calle y número" />
        <LabeledTextInput label="Dirección con texto largo" defaultValue={long} />
        <LabeledTextInput label="Dirección con error" error="Falta la calle" />
      </Sample>
      <Sample title="NameField, DigitsField de cuatro cifras, HouseNumberField">
        <NameField label="Nombre" value={name} onChangeText={setName} />
        <DigitsField label="Código Postal" value={digits} onChangeText={setDigits} maxLength={4} />
        <HouseNumberField label="Altura (también S/N)" value={house} onChangeText={setHouse} />
      </Sample>
      <Sample title="TaxIdBoxes: en una página, en un diálogo">
        <TaxIdBoxes value={taxId} onChange={setTaxId} />
        <Spacer />
        <TaxIdBoxes framed value={taxId} onChange={setTaxId} />
      </Sample>
      <Sample title="FormField: vacío, con error, con error y motivo; PasswordField">
        <FormField label="Apodo" hint="(dato público)" />
        <Spacer />
        <FormField label="Mail" defaultValue="ana" failed />
        <Spacer />
        <FormField label="Nombre" defaultValue="A" failed remark="· Obligatorio y solo letras!" />
        <Spacer />
        <PasswordField label="Contraseña" defaultValue="ropa2027" />
      </Sample>
      <Sample title="SearchBar">
        <SearchBar
          value={search}
          onChangeText={setSearch}
          onSubmitEditing={() => setFound(search)}
          placeholder="Buscar en vestidores"
        />
        <ZofText fontSize={14}>Buscaste: {found || 'nada todavía'}</ZofText>
      </Sample>
      <Sample title="StarRating: para mirar, para tocar">
        <StarRating count={4} />
        <StarRating count={stars} size={30} enabled onUpdate={setStars} style={{ marginTop: 12 }} />
      </Sample>
      <Sample title="MessageInput">
        <MessageInput
          height={112}
          placeholder="No incluyas datos de contacto ni links"
          value={message}
          onChangeText={setMessage}
          sendDisabled={!message.trim()}
          onSend={() => setMessage('')}
        />
      </Sample>
      <Sample title="ReviewMessageInput">
        <ReviewMessageInput
          placeholder="Contanos cómo te fue con la compra y con la vendedora"
          value={review}
          onChangeText={setReview}
          disabled={!review}
          onPress={() => setReview('')}
        />
      </Sample>
      <Sample title="ReviewMessageInput, isLoading">
        <ReviewMessageInput isLoading value="Gracias!" onChangeText={setReview} onPress={() => undefined} />
      </Sample>
    </>
  );
}
