import { type AssetPath, assetUrl, hasOwnColors, iconMarkup, isIcon } from './assetUrl.ts';
import css from './Icon.module.css';

interface IconProps {
  path: AssetPath;
  /** Side of the square it fits into, in design units. Without it, the class name gives the width and height. */
  size?: number;
  /** Any CSS colour. Without it, an icon has the colour of the text and a picture its own colours. */
  color?: string;
  /** Says what the picture means. Without it, it is decoration and screen readers pass over it. */
  label?: string;
  mirrorInRtl?: boolean;
  className?: string;
}

export function Icon({ path, size, color, label, mirrorInRtl, className }: IconProps) {
  const classes = [css.icon, mirrorInRtl && css.mirrored, className].filter(Boolean).join(' ');
  const side = size === undefined ? undefined : `calc(${size} * var(--r))`;
  const box = { width: side, height: side };
  const spoken = label ? ({ role: 'img', 'aria-label': label } as const) : { 'aria-hidden': true };
  if (isIcon(path)) {
    const markup = { __html: iconMarkup(path) };
    // biome-ignore lint/security/noDangerouslySetInnerHtml: it is one of the app's own drawings
    return <span className={classes} style={{ ...box, color }} {...spoken} dangerouslySetInnerHTML={markup} />;
  }
  const url = assetUrl(path);
  if (!color && hasOwnColors(path)) {
    return <img className={classes} style={box} src={url} alt={label ?? ''} draggable={false} />;
  }
  // Under its plain name, older browsers don't know it.
  const tinted = { ...box, color, WebkitMaskImage: `url("${url}")` };
  return <span className={`${classes} ${css.tinted}`} style={tinted} {...spoken} />;
}
