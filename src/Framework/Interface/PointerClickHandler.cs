/*
 * Passes on the taps that PointerClickBase lets through; OnClick returns the handler itself for
 * chaining.
 */
namespace Ovra;

public class PointerClickHandler : PointerClickBase
{
    public event Action<PointerEvent>? click;

    public PointerClickHandler OnClick(Action<PointerEvent> handler)
    {
        click += handler;
        return this;
    }

    protected override void Click(PointerEvent e) => click?.Invoke(e);
}
