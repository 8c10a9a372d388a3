/*
 * Shows the search header and the plain search input in their variants. What the headers report
 * goes into one state, which is printed in the title of the first sample.
 */
import { useState } from 'react';
import { SearchHeader } from '~/blocks/search/SearchHeader';
import { SearchInput } from '~/ui/inputs/SearchInput';
import { ThemeColors } from '~/ui/theme';
import { Sample } from '../Sample';

export default function Search() {
  // Written by both headers. The first combines text and tab; the second passes the setter itself,
  // so its bare text replaces the whole string.
  const [found, setFound] = useState('nada todavía');
  return (
    <>
      <Sample title={`SearchHeader; se buscó: ${found}`}>
        <SearchHeader onSearch={(text, tab) => setFound(`“${text}” (${tab})`)} />
      </Sample>
      <Sample title="SearchHeader sin flecha">
        <SearchHeader hideBackButton onSearch={setFound} />
      </Sample>
      <Sample title="SearchInput">
        <SearchInput placeholder="Buscar" />
      </Sample>
      <Sample title="con otra forma">
        <SearchInput
          placeholder="Buscar marca"
          style={{ height: 45, borderWidth: 1, borderColor: ThemeColors.fontColorGray }}
        />
      </Sample>
    </>
  );
}
