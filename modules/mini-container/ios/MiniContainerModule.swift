import Expo
import React
import ReactAppDependencyProvider

/// Shows a mini whose bundle a developer has built. It runs in a runtime of its own.
public class MiniContainerModule: Module {
  public func definition() -> ModuleDefinition {
    Name("MiniContainer")

    View(MiniContainerView.self) {
      Prop("bundleUrl") { (view: MiniContainerView, url: URL) in view.bundleUrl = url }
      Prop("mini") { (view: MiniContainerView, mini: [String: Any]) in view.mini = mini }
      OnViewDidUpdateProps { view in view.start() }
    }
  }
}

class MiniContainerView: ExpoView {
  /// Whichever factory was made last finds the views of the whole app. This one stays when a mini's has gone.
  private static var appViews: RCTReactNativeFactory?
  private static let noRuntime = MiniRuntime(bundleUrl: nil)

  var bundleUrl: URL?
  var mini: [String: Any] = [:]
  private var runtime: MiniRuntime?
  private var factory: RCTReactNativeFactory?

  func start() {
    guard factory == nil, let bundleUrl else { return }
    let runtime = MiniRuntime(bundleUrl: bundleUrl)
    // React Native's own factory brings none of the modules that are written with Expo, such as the minis' channel.
    let factory = ExpoReactNativeFactoryObjC(delegate: runtime)
    let root = factory.rootViewFactory.view(withModuleName: "TovoMini", initialProperties: mini)
    root.frame = bounds
    root.autoresizingMask = [.flexibleWidth, .flexibleHeight]
    addSubview(root)
    // The factory holds its delegate weakly.
    self.runtime = runtime
    self.factory = factory
    Self.appViews = RCTReactNativeFactory(delegate: Self.noRuntime)
  }
}

private class MiniRuntime: RCTDefaultReactNativeFactoryDelegate {
  private let address: URL?

  init(bundleUrl: URL?) {
    address = bundleUrl
    super.init()
    dependencyProvider = RCTAppDependencyProvider()
  }

  override func bundleURL() -> URL? { address }
}
