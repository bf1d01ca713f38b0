package com.example.quorvel.reach

import android.app.Activity
import android.content.Context
import android.os.Bundle
import android.view.KeyEvent
import android.view.View
import android.view.ViewGroup
import android.view.ViewGroup.FOCUS_BLOCK_DESCENDANTS
import android.widget.ScrollView
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityHandler
import expo.modules.core.interfaces.ReactActivityLifecycleListener

/** The keys of a keyboard lead only where a screen reader gets: to nothing that lies below an open layer. */
class ReachPackage : Package {
  override fun createReactActivityLifecycleListeners(activityContext: Context) =
    listOf(
      object : ReactActivityLifecycleListener {
        override fun onCreate(activity: Activity, savedInstanceState: Bundle?) {
          val window = activity.window.decorView
          window.viewTreeObserver.addOnPreDrawListener {
            if (!window.isInTouchMode) leaveHidden(window)
            true
          }
        }
      }
    )

  override fun createReactActivityHandlers(activityContext: Context) =
    listOf(
      object : ReactActivityHandler {
        /** If it is a key that moves the focus, the system does so right after this. */
        override fun onKeyDown(keyCode: Int, event: KeyEvent?): Boolean {
          val window = (activityContext as Activity).window.decorView
          if (!window.isInTouchMode) window.post(closeHidden(window))
          return false
        }
      }
    )
}

private fun isHidden(view: Any) =
  view is View && view.importantForAccessibility == View.IMPORTANT_FOR_ACCESSIBILITY_NO_HIDE_DESCENDANTS

private fun openGroupsIn(view: View): List<ViewGroup> =
  when {
    view !is ViewGroup || view.descendantFocusability == FOCUS_BLOCK_DESCENDANTS -> emptyList()
    isHidden(view) -> listOf(view)
    else -> (0 until view.childCount).flatMap { openGroupsIn(view.getChildAt(it)) }
  }

/** Keeps the focus out of all that is hidden, until what it returns is run. */
private fun closeHidden(window: View): Runnable {
  val hidden = openGroupsIn(window).associateWith { it.descendantFocusability }
  hidden.keys.forEach { it.descendantFocusability = FOCUS_BLOCK_DESCENDANTS }
  return Runnable { hidden.forEach { (group, before) -> group.descendantFocusability = before } }
}

/**
 * A layer has opened over what has the focus: the system looks for another place. Within a scroll view the arrow keys lead
 * through what is folded away, and would never get past it if they were sent back to the top.
 */
private fun leaveHidden(window: View) {
  val focused = window.findFocus() ?: return
  val above = generateSequence(focused.parent) { it.parent }.toList()
  if (above.takeLastWhile { it !is ScrollView }.none(::isHidden)) return
  val reopen = closeHidden(window)
  focused.clearFocus()
  reopen.run()
}
