/*
 * Answers each scan at once, without a camera: both board scans give the same board, and the
 * ticket scan gives a fixed code. Permission is always granted, so a caller's handling of a
 * refusal or a failed scan does not run against this stub.
 */
import { Injectable } from '@angular/core';
import { Either, Right } from '../../core/either/either';
import { BoardQrResult } from '../../stays/records/board-qr-result';
import { TicketScanResult } from '../../stays/records/ticket-scan-result';
import { QrScanRepository } from '../../stays/repositories/qr-scan.repository';

/**
 * The never on the left tells callers that no failure can come back.
 */
type Certain<Value> = Promise<Either<never, Value>>;

/**
 * One object shared by all scans, so a caller must not change it.
 */
const board: BoardQrResult = { parkId: '123', qrCodeId: '321', isReferralQrCode: false };

/** A camera before which there is always the same board and the same ticket. */
@Injectable({ providedIn: 'root' })
export class FakeQrScanRepository extends QrScanRepository {
  override async scanQrCodeVantroPass(): Certain<BoardQrResult> {
    return Right(board);
  }

  override async scanQrCodeSinglePayment(): Certain<BoardQrResult> {
    return Right(board);
  }

  override async scanTicket(): Certain<TicketScanResult> {
    return Right({ ticketCode: 'as7d987asd33' });
  }

  override async hasPermissionToUseTheCamera(): Certain<void> {
    return Right();
  }

  override async askForCameraPermission(): Promise<void> {
    // It is given.
  }
}
