package app.tovo.miniserver

import android.net.Uri
import android.webkit.MimeTypeMap
import android.webkit.WebStorage
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record
import java.io.File
import java.net.HttpURLConnection
import java.net.InetAddress
import java.net.ServerSocket
import java.net.Socket
import java.net.URL
import java.util.concurrent.Executors

class MiniSource : Record {
  @Field var folder: String? = null
  @Field var origin: String? = null
}

private class Answer(val status: Int, val type: String, val body: ByteArray)

/**
 * Serves the pages of minis to this phone's own web views: each on a port of its own, under the policy it came with.
 */
class MiniServerModule : Module() {
  private val sockets = mutableMapOf<Int, ServerSocket>()
  private val threads = Executors.newCachedThreadPool()

  override fun definition() = ModuleDefinition {
    Name("MiniServer")

    AsyncFunction("start") { port: Int, policy: String, devices: String, source: MiniSource ->
      synchronized(sockets) {
        sockets.remove(port)?.close()
        // No other device reaches it.
        val server = ServerSocket(port, 50, InetAddress.getByName("127.0.0.1"))
        sockets[port] = server
        threads.execute {
          // Accepting fails once the socket is closed.
          runCatching {
            while (true) {
              val socket = server.accept()
              threads.execute { runCatching { socket.use { answer(it, policy, devices, source) } } }
            }
          }
        }
      }
    }

    AsyncFunction("stop") { port: Int ->
      synchronized(sockets) { sockets.remove(port)?.close() }
    }

    // Of all web views, also of those that show other sites.
    AsyncFunction("forgetPages") {
      WebStorage.getInstance().deleteAllData()
    }.runOnQueue(Queues.MAIN)

    OnDestroy {
      synchronized(sockets) { sockets.values.forEach { it.close() } }
      threads.shutdownNow()
    }
  }

  /** Pages only ask: what counts is the first line, such as "GET /quiz.css HTTP/1.1". */
  private fun answer(socket: Socket, policy: String, devices: String, source: MiniSource) {
    socket.soTimeout = 10_000
    val lines = socket.getInputStream().bufferedReader().lineSequence().takeWhile { it.isNotEmpty() }.toList()
    val (method, path) = lines.first().split(" ")
    if (method != "GET") return
    val found = source.origin?.let { fetch(URL(URL(it), ".$path")) } ?: read(File(Uri.parse(source.folder).path!!), path)
    val head = listOf(
      "HTTP/1.1 ${found.status} ",
      "Content-Type: ${found.type}",
      "Content-Length: ${found.body.size}",
      "Content-Security-Policy: $policy",
      "Permissions-Policy: $devices",
      "X-Content-Type-Options: nosniff",
      "Cache-Control: no-store",
      "Connection: close"
    )
    socket.getOutputStream().run {
      write((head.joinToString("\r\n") + "\r\n\r\n").toByteArray())
      write(found.body)
      flush()
    }
  }

  private fun read(folder: File, path: String): Answer {
    val asked = File(folder, Uri.decode(path.substringBefore("?"))).canonicalFile
    val isInside = asked.startsWith(folder.canonicalFile)
    // What is no file is a page within the mini, which finds its way by itself.
    val file = if (isInside && asked.extension.isNotEmpty()) asked else File(folder, "index.html")
    val type = types[file.extension] ?: MimeTypeMap.getSingleton().getMimeTypeFromExtension(file.extension)
    if (!file.isFile) return Answer(404, "text/plain", ByteArray(0))
    return Answer(200, type ?: "application/octet-stream", file.readBytes())
  }

  private fun fetch(address: URL): Answer {
    val connection = address.openConnection() as HttpURLConnection
    val status = connection.responseCode
    val body = (if (status < 400) connection.inputStream else connection.errorStream)?.use { it.readBytes() }
    return Answer(status, connection.contentType ?: "text/plain", body ?: ByteArray(0))
  }

  private companion object {
    /** Older phones don't know them, and a browser runs no script of another type. */
    val types = mapOf("js" to "text/javascript", "mjs" to "text/javascript", "wasm" to "application/wasm")
  }
}
