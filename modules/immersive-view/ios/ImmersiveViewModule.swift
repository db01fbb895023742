import ARKit
import ExpoModulesCore

/// Knows whether the phone can show a model in the room around it.
public class ImmersiveViewModule: Module {
  public func definition() -> ModuleDefinition {
    Name("ImmersiveView")

    AsyncFunction("isArSupported") { () -> Bool in
      return ARWorldTrackingConfiguration.isSupported
    }
  }
}
