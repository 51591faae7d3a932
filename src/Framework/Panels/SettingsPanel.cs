/*
 * Handlers of OnSettingsShown are held by OnVisibleChanged, which alone raises them.
 */
namespace Ovra;

public class SettingsPanel : DialoguePanel
{
    public event Action<bool> OnSettingsShown { add => OnVisibleChanged += value; remove => OnVisibleChanged -= value; }
}
