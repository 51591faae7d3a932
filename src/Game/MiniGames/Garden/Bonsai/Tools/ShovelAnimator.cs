namespace Game.MiniGames.Garden.Bonsai.Tools;

/// <summary>The shovel. Its blade breaks stones, except on its way back; see <see cref="Pot.PotStone"/>.</summary>
sealed class ShovelAnimator : Component
{
    public static readonly Vector2 Blade = new(0, -0.85f);

    protected override void OnPlaced()
    {
        if (Node.Find("Blade") == null) Node.Add(new DraggableCollider(Node.Add("Blade", Blade).Add(new CircleCollider(0.32f))));
    }
}
