namespace Ovra;

/// <summary>
/// A component that reacts to taps on its node, in the interface or in the world. It doesn't react while a button on the same node is not
/// interactable.
/// </summary>
public abstract class PointerClickBase : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent e)
    {
        if (Node.Get<Button>() is null or { Interactable: true }) Click(e);
    }

    protected abstract void Click(PointerEvent e);
}
