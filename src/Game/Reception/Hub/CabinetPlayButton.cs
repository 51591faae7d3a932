using Game.Characters;

namespace Game.Reception.Hub;

/// <summary>The way into a cabinet: a big button with a ring that fills up. When the ring is full, it goes in by itself.</summary>
public sealed class CabinetPlayButton : Component
{
    /// <summary>A cabinet is about to be entered.</summary>
    public event Action? OnInitialized;

    public CabinetType nextCabinetType { get; private set; }
    public DollsSkinController? targetDoll { get; private set; }
    public float delay { get; private set; }

    /// <summary>The place in the world above which it stands.</summary>
    public Node? Above { get; set; }

    public void Init(CabinetType cabinet, DollsSkinController doll, float delay)
    {
        (nextCabinetType, targetDoll, this.delay) = (cabinet, doll, delay);
        OnInitialized?.Invoke();
    }

    public void Show() { }
}
