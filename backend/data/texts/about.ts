/*
 * Holds one text about the app in nine languages and one line for each vehicle family in English
 * and Arabic. The placeholder {brand} is still in the app text when it leaves here, so the name
 * has to be put in before a user reads it. A reader of another language needs one of the two
 * languages that families have.
 */
import type { LocalText } from '../localText.ts';

/**
 * Kurdish, Georgian and Armenian attach an ending directly to {brand}, so the name must replace
 * the placeholder without a space after it.
 */
const app: LocalText = {
  en: 'Everything around your {brand}: its services, its papers, help on the road, and people who know it by heart.',
  ar: 'كل ما يخص سيارتك {brand}: صيانتها ووثائقها والمساعدة على الطريق، وأشخاص يعرفونها عن ظهر قلب.',
  fr: 'Tout ce qui entoure votre {brand} : son entretien, ses papiers, l’aide sur la route et des gens qui la connaissent par cœur.',
  ku: 'هەموو شتێک دەربارەی {brand}ـەکەت: خزمەتگوزاری، بەڵگەنامەکان، یارمەتی لە ڕێگا، و کەسانێک کە بە تەواوی دەیناسن.',
  ru: 'Всё о вашем {brand}: обслуживание, документы, помощь на дороге и люди, которые знают его наизусть.',
  kk: '{brand} көлігіңізге қатысты барлығы: қызмет көрсету, құжаттар, жолдағы көмек және оны жатқа білетін адамдар.',
  ka: 'ყველაფერი თქვენი {brand}-ის შესახებ: მომსახურება, საბუთები, დახმარება გზაზე და ადამიანები, რომლებიც მას ზეპირად იცნობენ.',
  hy: 'Ամեն ինչ ձեր {brand}-ի մասին՝ սպասարկում, փաստաթղթեր, օգնություն ճանապարհին և մարդիկ, ովքեր այն անգիր գիտեն։',
  az: '{brand} avtomobilinizlə bağlı hər şey: xidmət, sənədlər, yolda yardım və onu əzbər bilən insanlar.',
};

/** By the id of the family. */
const families: Readonly<Record<number, Pick<LocalText, 'en' | 'ar'>>> = {
  1: { en: 'Stratavale: for those who take the long way home.', ar: 'Stratavale: لمن يختار الطريق الأطول إلى البيت.' },
  2: { en: 'Tiravon: for roads that are not on the map yet.', ar: 'Tiravon: لطرق لم تُرسم على الخريطة بعد.' },
  3: { en: 'Bastrel: for every corner of the city.', ar: 'Bastrel: لكل زاوية في المدينة.' },
};

export const aboutTexts = { app, families };
