using Engine.Hosts;

namespace Ovra;

/// <summary>A tap leads to a page outside of the game.</summary>
public class OpenURL(string url) : PointerClickBase
{
    protected virtual string GetURL() => url;

    protected override void Click(PointerEvent e) => Device.OpenPage(GetURL());
}
