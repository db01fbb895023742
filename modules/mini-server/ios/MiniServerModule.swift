import ExpoModulesCore
import Network
import UniformTypeIdentifiers
import WebKit

struct MiniSource: Record {
  @Field var folder: URL?
  @Field var origin: URL?
}

/// Serves the pages of minis to this phone's own web views: each on a port of its own, under the policy it came with.
public class MiniServerModule: Module {
  private let queue = DispatchQueue(label: "app.tovo.miniserver")
  private var listeners: [Int: NWListener] = [:]

  public func definition() -> ModuleDefinition {
    Name("MiniServer")

    AsyncFunction("start") { (port: Int, policy: String, devices: String, source: MiniSource, promise: Promise) in
      let policies = ["Content-Security-Policy: \(policy)", "Permissions-Policy: \(devices)"]
      self.listeners.removeValue(forKey: port)?.cancel()
      let parameters = NWParameters.tcp
      parameters.allowLocalEndpointReuse = true
      // No other device reaches it.
      parameters.requiredLocalEndpoint = .hostPort(host: "127.0.0.1", port: .init(integerLiteral: UInt16(port)))
      do {
        let listener = try NWListener(using: parameters)
        var pending: Promise? = promise
        listener.stateUpdateHandler = { state in
          switch state {
          case .ready: pending?.resolve()
          case .failed(let error): pending?.reject(error)
          default: return
          }
          pending = nil
        }
        listener.newConnectionHandler = { connection in
          connection.start(queue: self.queue)
          self.read(connection, Data()) { path in self.answer(connection, path, policies, source) }
        }
        listener.start(queue: self.queue)
        self.listeners[port] = listener
      } catch {
        promise.reject(error)
      }
    }.runOnQueue(queue)

    AsyncFunction("stop") { (port: Int) in
      self.listeners.removeValue(forKey: port)?.cancel()
    }.runOnQueue(queue)

    // Of all web views, also of those that show other sites.
    AsyncFunction("forgetPages") { @MainActor () async in
      let store = WKWebsiteDataStore.default()
      await store.removeData(ofTypes: WKWebsiteDataStore.allWebsiteDataTypes(), modifiedSince: .distantPast)
    }

    OnDestroy {
      self.queue.sync { self.listeners.values.forEach { $0.cancel() } }
    }
  }

  /// Pages only ask: what counts is the first line, such as "GET /quiz.css HTTP/1.1".
  private func read(_ connection: NWConnection, _ received: Data, _ asked: @escaping (String) -> Void) {
    connection.receive(minimumIncompleteLength: 1, maximumLength: 16_384) { data, _, isComplete, error in
      let request = received + (data ?? Data())
      if request.range(of: Data("\r\n\r\n".utf8)) != nil {
        let line = String(decoding: request.prefix { $0 != 13 }, as: UTF8.self).split(separator: " ")
        guard line.count == 3, line[0] == "GET" else { return connection.cancel() }
        asked(String(line[1]))
      } else if isComplete || error != nil || request.count > 65_536 {
        connection.cancel()
      } else {
        self.read(connection, request, asked)
      }
    }
  }

  private func answer(_ connection: NWConnection, _ path: String, _ policies: [String], _ source: MiniSource) {
    if let origin = source.origin {
      guard let url = URL(string: "." + path, relativeTo: origin) else { return connection.cancel() }
      URLSession.shared.dataTask(with: url) { data, response, _ in
        let answer = response as? HTTPURLResponse
        let type = answer?.value(forHTTPHeaderField: "Content-Type") ?? "text/plain"
        self.send(connection, answer?.statusCode ?? 502, type, policies, data ?? Data())
      }.resume()
    } else if let folder = source.folder?.standardizedFileURL {
      let name = path.prefix { $0 != "?" }.removingPercentEncoding ?? ""
      let file = folder.appendingPathComponent(name).standardizedFileURL
      let isInside = file.path.hasPrefix(folder.path + "/")
      // What is no file is a page within the mini, which finds its way by itself.
      let found = isInside && !file.pathExtension.isEmpty ? file : folder.appendingPathComponent("index.html")
      let type = UTType(filenameExtension: found.pathExtension)?.preferredMIMEType ?? "application/octet-stream"
      let data = try? Data(contentsOf: found)
      send(connection, data == nil ? 404 : 200, type, policies, data ?? Data())
    }
  }

  private func send(_ connection: NWConnection, _ status: Int, _ type: String, _ policies: [String], _ body: Data) {
    let head = [
      "HTTP/1.1 \(status) \(HTTPURLResponse.localizedString(forStatusCode: status))",
      "Content-Type: \(type)",
      "Content-Length: \(body.count)",
      "X-Content-Type-Options: nosniff",
      "Cache-Control: no-store",
      "Connection: close"
    ] + policies
    let answer = Data((head.joined(separator: "\r\n") + "\r\n\r\n").utf8) + body
    connection.send(content: answer, completion: .contentProcessed { _ in connection.cancel() })
  }
}
