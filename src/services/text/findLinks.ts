import { LinkifyIt } from 'linkify-it';

export type TextPiece = string | { text: string; url: string } | { text: string; post: number };

/** Words that somebody has made a link, on the web. */
export interface LinkedWords {
  text: string;
  url: string;
  /** Where they begin, or a little behind that: line breaks before them may be left out. */
  at: number;
}

const bare = (address: string) => address.trim().replace(/^https?:\/\/|\/$/gi, '');

/** A link leads where its own words say, with the scheme and the last slash or without. */
export const saysWhere = (words: string, link: string) => bare(words) === bare(link);

const addresses = new LinkifyIt({ fuzzyLink: true, fuzzyEmail: false }).add('mailto:', null).add('ftp:', null);

/** Korean ties words such as "to" and "at" to what stands before them, addresses too. Its other letters belong to an address. */
const endings =
  '은|는|이|가|을|를|의|와|과|도|만|까지|부터|(?:에서?|으?로)[는도만]?|이고|이며|인데요?|입니다|이에요|예요';
const particle = new RegExp(`(?<=[a-z\\d/])(?:${endings})(?=\\s|[.,!?~)](?!\\w)|$)`, 'gi');
/** Many write no blank around an address. */
const neighbours = [
  // It begins behind any foreign letter, a comma or a wave.
  /(?:[^\0-\x7f]|[~,])(?=https?:\/\/|www\.)/u,
  // It ends where Chinese, Japanese or Thai goes on, and before a Korean remark in brackets.
  /(?<=[a-z\d])(?:[ぁ-ヿㄱ-ㅣ一-鿿ก-๛]|[([](?=[^)\]\s]{0,20}[가-힣]))/u,
  // Smileys, arrows, emoji, and invisible marks that were copied along, belong to none.
  /[~^](?!\w)|[←-⇿\p{So}\p{Cf}]/u,
];
const neighbour = new RegExp(neighbours.map(({ source }) => source).join('|'), 'giu');

const blank = (letters: string) => ' '.repeat(letters.length);
const onlyAddresses = (text: string) => text.replace(particle, blank).replace(neighbour, blank);

/** A post is named by "No." and its number. */
const postNumber = /(?<!\w)no\.\s*(\d+)/gi;

interface Link {
  index: number;
  piece: Exclude<TextPiece, string>;
}

/** Most texts hold no address, and to look for one takes as long as to draw a row. */
const mayHoldAddress = /[.:]\S/;

/** The first search takes as long as to draw a screen of posts: better while they are on their way. */
export const readyLinks = () => void addresses.match('quorvel.example, https://quorvel.example/');

/** Some countries end like a file, or like the first word of a sentence that has no blank before it. */
const fileOrWord = /^(?!www\.)[^/:]+\.(?:cc|md|ml|pl|py|rs|sh|am|as|at|be|by|do|in|is|it|me|my|no|so|to|us)$/i;

const webLinks = (text: string): Link[] =>
  ((mayHoldAddress.test(text) && addresses.match(onlyAddresses(text))) || [])
    // The first half of a mail address may well end like a country.
    .filter(({ raw, lastIndex }) => text[lastIndex] !== '@' && !fileOrWord.test(raw))
    .map(({ index, raw, url }) => ({ index, piece: { text: raw, url } }));

const postLinks = (text: string): Link[] =>
  [...text.matchAll(postNumber)].map(({ index, 0: raw, 1: post }) => ({
    index,
    piece: { text: raw, post: Number(post) },
  }));

const wordLinks = (text: string, linked: readonly LinkedWords[]): Link[] =>
  linked
    .map(({ at, ...piece }) => ({ index: text.lastIndexOf(piece.text, at), piece }))
    .filter(({ index }) => index >= 0);

/** More than anybody writes: hundreds of them would hold up whoever reads. */
export const MOST_LINKS = 100;

/** Cuts a text at its links. Where two overlap, the first holds. */
export function findLinks(text: string, withPosts: boolean, linked: readonly LinkedWords[] = []): TextPiece[] {
  const links = [...wordLinks(text, linked), ...webLinks(text), ...(withPosts ? postLinks(text) : [])];
  links.sort((a, b) => a.index - b.index);
  const pieces: TextPiece[] = [];
  let end = 0;
  for (const { index, piece } of links.slice(0, MOST_LINKS)) {
    if (index < end) continue;
    if (index > end) pieces.push(text.slice(end, index));
    pieces.push(piece);
    end = index + piece.text.length;
  }
  if (end < text.length) pieces.push(text.slice(end));
  return pieces;
}
