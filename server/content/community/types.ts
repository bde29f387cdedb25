import type { Nickname } from './people';

export interface InventedReply {
  by: Nickname;
  text: string;
}

export interface InventedPost {
  by: Nickname;
  text: string;
  tags?: readonly string[];
  /** In the order in which they were written. */
  comments?: readonly (InventedReply & { replies?: readonly InventedReply[] })[];
}
