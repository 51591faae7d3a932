namespace Ovra;

/// <summary>
/// Something to tap, in the interface or in the world. A button on the same node that is not interactable keeps it from reacting.
/// </summary>
public abstract class PointerClickBase : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent e)
    {
        if (Node.Get<Button>() is null or { Interactable: true }) Click(e);
    }

    protected abstract void Click(PointerEvent e);
}
