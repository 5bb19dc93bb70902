/*
 * Importing this module tells the locator how to build an AttachmentRepository around the
 * ApiClient.
 */
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { AttachmentRepository } from './AttachmentRepository.ts';

registerSingle(AttachmentRepository, () => new AttachmentRepository(get(ApiClient)));
