import CoreLocation
import ExpoModulesCore

/// Hears the Bluetooth beacons around the phone, which takes the permission to know its place.
public class BeaconScannerModule: Module {
  private var search: BeaconSearch?

  public func definition() -> ModuleDefinition {
    Name("BeaconScanner")
    Events("BeaconsDetected")

    // The location service answers on the thread that asks it, which has to go on running.
    AsyncFunction("startScanning") { (uuids: [String]) in
      self.search?.end()
      self.search = BeaconSearch(uuids: uuids.compactMap { UUID(uuidString: $0) }) { [weak self] beacons in
        self?.sendEvent("BeaconsDetected", ["beacons": beacons])
      }
    }
    .runOnQueue(.main)

    AsyncFunction("stopScanning") {
      self.search?.end()
      self.search = nil
    }
    .runOnQueue(.main)
  }
}

private final class BeaconSearch: NSObject, CLLocationManagerDelegate {
  private let manager = CLLocationManager()
  private let constraints: [CLBeaconIdentityConstraint]
  private let onDetected: ([[String: Any]]) -> Void

  init(uuids: [UUID], onDetected: @escaping ([[String: Any]]) -> Void) {
    self.constraints = uuids.map { CLBeaconIdentityConstraint(uuid: $0) }
    self.onDetected = onDetected
    super.init()
    manager.delegate = self
    for constraint in constraints {
      manager.startRangingBeacons(satisfying: constraint)
    }
  }

  func end() {
    for constraint in constraints {
      manager.stopRangingBeacons(satisfying: constraint)
    }
  }

  func locationManager(
    _ manager: CLLocationManager,
    didRange beacons: [CLBeacon],
    satisfying beaconConstraint: CLBeaconIdentityConstraint
  ) {
    onDetected(
      beacons.map { beacon in
        [
          "uuid": beacon.uuid.uuidString,
          "major": beacon.major.intValue,
          "minor": beacon.minor.intValue,
          "rssi": beacon.rssi
        ]
      }
    )
  }
}
