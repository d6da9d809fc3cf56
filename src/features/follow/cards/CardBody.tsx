/*
 * Picks the component that draws an update's body from its `module_type` and passes the card's
 * props through unchanged. Content arrives untyped, so the choice made here is what each card's
 * content type rests on.
 */
import type { ComponentType } from 'react';
import { isRecord } from '#/core/values/isRecord';
import { ApplyRankChange } from './ApplyRankChange';
import { ApplyTimeChange } from './ApplyTimeChange';
import { ApplyTimeRemind } from './ApplyTimeRemind';
import type { CardProps } from './CardProps';
import { FeeChange } from './FeeChange';
import { GraphicInfo } from './GraphicInfo';
import { LanguageChange } from './LanguageChange';
import { OfferChange } from './OfferChange';
import { SchoolRankChange } from './SchoolRankChange';
import { VideoInfo } from './VideoInfo';

const TabType = {
  GRAPHICINFO: 0,
  VIDEOINFO: 1,
  SCHOOLRANKCHANGE: 2,
  OFFERCHANGE: 3,
  APPLYRANKCHANGE: 4,
  FEECHANGE: 5,
  APPLYTIMECHANGE: 6,
  LANGUAGECHANGE: 7,
  APPLYTIMEREMIND: 8,
} as const;

/**
 * The cards expect different contents; `never` is the one argument that lets them share a table,
 * so the compiler can't check that a type is paired with the right card.
 */
const CARDS: Record<number, ComponentType<CardProps<never>>> = {
  [TabType.GRAPHICINFO]: GraphicInfo,
  [TabType.VIDEOINFO]: VideoInfo,
  [TabType.SCHOOLRANKCHANGE]: SchoolRankChange,
  [TabType.OFFERCHANGE]: OfferChange,
  [TabType.APPLYRANKCHANGE]: ApplyRankChange,
  [TabType.FEECHANGE]: FeeChange,
  [TabType.APPLYTIMECHANGE]: ApplyTimeChange,
  [TabType.LANGUAGECHANGE]: LanguageChange,
  [TabType.APPLYTIMEREMIND]: ApplyTimeRemind,
};

/** What an update says. A type that this release doesn't know has no body. */
export function CardBody(card: CardProps<unknown>) {
  const { module_type, content } = card.info;
  // Content may be anything here, so it is tested before a field is read. A video update with
  // `article_kind` 1 is drawn as `GraphicInfo`.
  const hasNoFilm = isRecord(content) && Number(content.article_kind) === 1;
  const Card =
    Number(module_type) === TabType.VIDEOINFO && hasNoFilm ? GraphicInfo : CARDS[module_type];
  // The type is the server's word for the content's shape.
  return Card && <Card {...(card as CardProps<never>)} />;
}
