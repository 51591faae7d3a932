namespace Game.MiniGames.Salon.Barber.Tools;

/// <summary>A drop of water in the hair, which the wind blows away, once.</summary>
sealed class WetDrops : Component
{
    const float FlySeconds = 0.35f, Way = 5;

    public bool IsThere { get; private set; } = true;

    /// <param name="at">The drop's place in the world.</param>
    public static WetDrops AddTo(Node head, Vector2 at)
    {
        var drop = BarberScene.Art.Put(head, "drop", order: 12).Node;
        drop.WorldPosition = at;
        drop.WorldScale = new(Chance.Range(0.55f, 0.9f));
        (drop.Layer, drop.Tag) = (APaintProcessController.Layer, "WaterDrops");
        drop.Add(new CircleCollider(0.6f) { IsTrigger = true });
        drop.ScaleTo(drop.Scale, 0.3f).From(Vector2.Zero).With(Ease.OutBack).After(Chance.Range(0, 0.3f));
        return drop.Add<WetDrops>();
    }

    /// <summary>Turns the drop's tip to a thing.</summary>
    public void LookAtObject(Node target)
    {
        var way = target.WorldPosition - Node.WorldPosition;
        Node.Rotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 90;
    }

    public void BlowAway(Vector2 wind)
    {
        if (!IsThere) return;
        IsThere = false;
        Node.Require<Collider>().Enabled = false;
        Node.MoveTo(Node.WorldPosition + wind * Way, FlySeconds).With(Ease.InQuad);
        Node.ScaleTo(0, FlySeconds).With(Ease.InQuad).OnDone(() => Node.Active = false);
    }
}
