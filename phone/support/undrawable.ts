/*
 * Walks the tree that the testing library has rendered and turns each bare string and each wrong
 * entry of a flattened style into a sentence, so an empty list means that no fault was found.
 */
import { screen } from '@testing-library/react-native';
import { processColor, StyleSheet } from 'react-native';

type Drawn = { type: string; props: { style?: object }; children: (Drawn | string)[] | null };

const KNOWN_STYLES: object = require('react-native/Libraries/Components/View/ReactNativeStyleAttributes').default;
const WEB_UNIT = /^-?[\d.]+(px|r?em|v[wh])$/;

/**
 * An unset value passes even under an unknown name. For a width, `'10px'` is wrong while `'50%'`
 * and `10` pass; a colour is wrong when `processColor` makes nothing of it.
 */
const isWrong = ([name, value]: [string, unknown]) => {
  if (value === null || value === undefined) return false;
  if (!(name in KNOWN_STYLES) || Number.isNaN(value)) return true;
  if (/color$/i.test(name)) return (processColor(value as string) ?? null) === null;
  return typeof value === 'string' && WEB_UNIT.test(value);
};

const faultsOf = (node: Drawn | string, parent: string): string[] => {
  if (typeof node === 'string') return parent === 'Text' ? [] : [`"${node}" stands in a ${parent}`];
  // The style of an SVG node is skipped, but its children are still checked.
  const style = node.type.startsWith('RNSVG') ? {} : (StyleSheet.flatten(node.props.style) ?? {});
  return [
    ...Object.entries(style)
      .filter(isWrong)
      .map((entry) => `${node.type} ${entry.join(': ')}`),
    ...(node.children ?? []).flatMap((child) => faultsOf(child, node.type)),
  ];
};

/** Lists what renders in a browser but fails on a phone: bare text, web-only styles, units and colours. */
export const undrawable = () => [screen.toJSON() ?? []].flat().flatMap((node) => faultsOf(node as Drawn, 'root'));
