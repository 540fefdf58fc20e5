import type { ComponentType } from 'react';
import { ExceptionCard } from './ExceptionCard';
import type { CardProps } from './editing';
import { FirstFloorCard } from './FirstFloorCard';
import { ReportCard } from './ReportCard';
import { SafetyProgressCard } from './SafetyProgressCard';
import { SuggestionCard } from './SuggestionCard';

/** The cards of a company's dashboard by their code. A card of another code is for a newer version. */
export const dashboardCards: Readonly<Record<string, ComponentType<CardProps & { move?: () => void }>>> = {
  gongsikanban: FirstFloorCard,
  zaijianxiangmu: FirstFloorCard,
  zijin: FirstFloorCard,
  cailiao: FirstFloorCard,
  yichang: ExceptionCard,
  report_center: ReportCard,
  guanlijianyi: SuggestionCard,
  anquan: SafetyProgressCard,
  jindu: SafetyProgressCard,
};
