import ExpoModulesCore

/// Carries messages between the app and the minis that run in a runtime of their own. Each runtime has its module, and
/// nothing leaves the app's process.
public class MinisEventEmitterModule: Module {
  private static let channels = [
    "@minis/minis-message",
    "@minis/minis-message-response",
    "@minis/tovo-event",
    "@minis/tovo-message"
  ]
  private var observers: [NSObjectProtocol] = []

  public func definition() -> ModuleDefinition {
    Name("MinisEventEmitterModule")
    Events(Self.channels)

    OnCreate {
      self.observers = Self.channels.map { channel in
        NotificationCenter.default.addObserver(forName: .init(channel), object: nil, queue: nil) {
          [weak self] notification in
          self?.sendEvent(channel, notification.userInfo as? [String: Any] ?? [:])
        }
      }
    }

    OnDestroy {
      for observer in self.observers {
        NotificationCenter.default.removeObserver(observer)
      }
    }

    Function("postNotification") { (channel: String, message: [String: Any]) in
      NotificationCenter.default.post(name: .init(channel), object: nil, userInfo: message)
    }
  }
}
