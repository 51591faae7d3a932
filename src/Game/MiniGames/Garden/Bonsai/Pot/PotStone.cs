/*
 * Models one stone that starts at scale zero, grows in when Show is called, and breaks once. Break
 * is reached from the trigger callback while a shovel digs, or directly from the digging step, and
 * IsCleared is the guard that both ways share.
 */
using Game.MiniGames.Garden.Bonsai.Tools;
using static Game.MiniGames.Garden.Bonsai.BonsaiGrowingScene;

namespace Game.MiniGames.Garden.Bonsai.Pot;

/// <summary>A stone in the soil, which the shovel breaks.</summary>
sealed class PotStone : Component, ITriggerEnter
{
    /// <summary>
    /// The smallest share of the given time that Show may draw: with 1 second, a stone takes
    /// between 0.5 and 1 second to grow.
    /// </summary>
    const float MaxDurationPercentWait = 0.5f;

    public event Action<PotStone>? OnDestroyed;

    public bool IsCleared { get; private set; }

    public static PotStone AddTo(Node pot, string picture, Vector2 place)
    {
        var node = Art.Put(pot, picture, place, order: 6).Node;
        node.Scale = Vector2.Zero;
        node.Add(new CircleCollider(0.34f) { IsTrigger = true });
        return node.Add<PotStone>();
    }

    public async Task Show(float seconds) =>
        await Node.ScaleTo(1, Chance.Range(MaxDurationPercentWait, 1f) * seconds).With(Ease.InOutBounce);

    void ITriggerEnter.OnTriggerEnter(Collider other)
    {
        if (other.Node.GetInParents<ShovelAnimator>() is { Digs: true }) Break();
    }

    public void Break()
    {
        if (IsCleared) return;
        // Set before the event, so OnDestroyed is raised at most once, even if a handler calls
        // Break again.
        IsCleared = true;
        Particles.Show(BonsaiEffects.StoneCrumbs, Node.WorldPosition);
        Node.Require<Sprite>().Enabled = false;
        OnDestroyed?.Invoke(this);
    }
}
