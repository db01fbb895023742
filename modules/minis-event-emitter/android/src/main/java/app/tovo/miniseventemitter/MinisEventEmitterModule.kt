package app.tovo.miniseventemitter

import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.concurrent.CopyOnWriteArraySet

/**
 * Carries messages between the app and the minis that run in a runtime of their own. Each runtime has its module, and
 * nothing leaves the app's process.
 */
class MinisEventEmitterModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("MinisEventEmitterModule")
    Events(
      "@minis/minis-message",
      "@minis/minis-message-response",
      "@minis/tovo-event",
      "@minis/tovo-message"
    )

    OnCreate {
      runtimes.add(this@MinisEventEmitterModule)
    }

    OnDestroy {
      runtimes.remove(this@MinisEventEmitterModule)
    }

    Function("postNotification") { channel: String, message: Map<String, Any?> ->
      runtimes.forEach { it.sendEvent(channel, message) }
    }
  }

  private companion object {
    val runtimes = CopyOnWriteArraySet<MinisEventEmitterModule>()
  }
}
