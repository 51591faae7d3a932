using Game.MiniGames.Salon.Barber.Tools;

namespace Spares.MiniGames.Salon.Barber.Tools;

/// <summary>
/// A bubble that always leaves a drop of water when it bursts. The game's own foam consists of other bubbles, which rarely do.
/// </summary>
sealed class Bubble : Component
{
    const float BurstSeconds = 0.2f;

    public static event Action? created, destroyed;

    bool isBurst;

    protected override void OnStart() => created?.Invoke();

    public void Burst()
    {
        if (isBurst) return;
        isBurst = true;
        Node.Require<Collider>().Enabled = false;
        destroyed?.Invoke();
        Node.ScaleTo(0, BurstSeconds).OnDone(() => WetDrops.AddTo(Node.Parent!, Node.WorldPosition));
    }
}
