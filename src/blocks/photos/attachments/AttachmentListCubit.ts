import { Cubit } from '#core/Cubit.ts';
import type { Attachment } from '#data/models/attachment.ts';

interface AttachmentListState {
  readonly attachments: readonly Attachment[];
  /** The one on show. */
  readonly index: number;
}

/** What the preview still shows, while its opener deletes attachments one after the other. */
export class AttachmentListCubit extends Cubit<AttachmentListState> {
  constructor(attachments: readonly Attachment[]) {
    super({ attachments, index: 0 });
  }

  show(index: number): void {
    this.emit(this.copy({ index }));
  }

  /** Takes away the attachment on show, answers it, and shows its neighbour. */
  remove(): Attachment | undefined {
    const { attachments, index } = this.state;
    this.emit({ attachments: attachments.filter((_, place) => place !== index), index: Math.max(0, index - 1) });
    return attachments[index];
  }
}
