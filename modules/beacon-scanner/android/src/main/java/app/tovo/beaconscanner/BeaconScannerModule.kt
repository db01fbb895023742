package app.tovo.beaconscanner

import android.annotation.SuppressLint
import android.bluetooth.BluetoothManager
import android.bluetooth.le.BluetoothLeScanner
import android.bluetooth.le.ScanCallback
import android.bluetooth.le.ScanFilter
import android.bluetooth.le.ScanResult
import android.bluetooth.le.ScanSettings
import android.content.Context
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.nio.ByteBuffer
import java.util.UUID

/** The maker's number, kind and length that every beacon of this widespread format sends first. */
private const val MAKER = 0x004C
private const val KIND: Byte = 0x02
private const val LENGTH: Byte = 0x15
private const val PREFIX_SIZE = 2
private const val UUID_SIZE = 16

/** Hears the Bluetooth beacons around the phone. Without the permission, or Bluetooth, there are none. */
@SuppressLint("MissingPermission")
class BeaconScannerModule : Module() {
  private var callback: ScanCallback? = null

  override fun definition() = ModuleDefinition {
    Name("BeaconScanner")
    Events("BeaconsDetected")

    AsyncFunction("startScanning") { uuids: List<String> ->
      start(uuids.mapNotNull { runCatching { UUID.fromString(it) }.getOrNull() })
    }

    AsyncFunction("stopScanning") {
      stop()
    }

    OnDestroy {
      stop()
    }
  }

  private fun scanner(): BluetoothLeScanner? {
    val service = appContext.reactContext?.getSystemService(Context.BLUETOOTH_SERVICE)
    return (service as? BluetoothManager)?.adapter?.bluetoothLeScanner
  }

  private fun start(uuids: List<UUID>) {
    stop()
    if (uuids.isEmpty()) return
    val found = object : ScanCallback() {
      override fun onScanResult(callbackType: Int, result: ScanResult) {
        val beacon = read(result) ?: return
        sendEvent("BeaconsDetected", mapOf("beacons" to listOf(beacon)))
      }
    }
    val settings = ScanSettings.Builder().setScanMode(ScanSettings.SCAN_MODE_LOW_LATENCY).build()
    runCatching { scanner()?.startScan(uuids.map(::filterFor), settings, found) }
    callback = found
  }

  private fun stop() {
    val last = callback ?: return
    callback = null
    runCatching { scanner()?.stopScan(last) }
  }

  private fun filterFor(uuid: UUID): ScanFilter {
    val data = ByteBuffer.allocate(PREFIX_SIZE + UUID_SIZE)
      .put(KIND)
      .put(LENGTH)
      .putLong(uuid.mostSignificantBits)
      .putLong(uuid.leastSignificantBits)
      .array()
    return ScanFilter.Builder().setManufacturerData(MAKER, data).build()
  }

  private fun read(result: ScanResult): Map<String, Any>? {
    val data = result.scanRecord?.getManufacturerSpecificData(MAKER) ?: return null
    if (data.size < PREFIX_SIZE + UUID_SIZE + 4) return null
    val bytes = ByteBuffer.wrap(data, PREFIX_SIZE, data.size - PREFIX_SIZE)
    return mapOf(
      "uuid" to UUID(bytes.getLong(), bytes.getLong()).toString().uppercase(),
      "major" to (bytes.getShort().toInt() and 0xFFFF),
      "minor" to (bytes.getShort().toInt() and 0xFFFF),
      "rssi" to result.rssi
    )
  }
}
