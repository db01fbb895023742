import ExpoModulesCore
import React_RCTAppDelegate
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
  var bundleUrl: URL?
  var mini: [String: Any] = [:]
  private var runtime: MiniRuntime?
  private var factory: RCTReactNativeFactory?

  func start() {
    guard factory == nil, let bundleUrl else { return }
    let runtime = MiniRuntime(bundleUrl: bundleUrl)
    let factory = RCTReactNativeFactory(delegate: runtime)
    let root = factory.rootViewFactory.view(withModuleName: "TovoMini", initialProperties: mini)
    root.frame = bounds
    root.autoresizingMask = [.flexibleWidth, .flexibleHeight]
    addSubview(root)
    // The factory holds its delegate weakly.
    self.runtime = runtime
    self.factory = factory
  }
}

private class MiniRuntime: RCTDefaultReactNativeFactoryDelegate {
  private let address: URL

  init(bundleUrl: URL) {
    address = bundleUrl
    super.init()
    dependencyProvider = RCTAppDependencyProvider()
  }

  override func sourceURL(for bridge: RCTBridge) -> URL? { address }
  override func bundleURL() -> URL? { address }
}
