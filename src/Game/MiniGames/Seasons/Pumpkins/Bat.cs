namespace Game.MiniGames.Seasons.Pumpkins;

/// <summary>A small bat that holds the lid while the lantern is open. Its node is at its middle.</summary>
sealed class Bat : Component
{
    /// <summary>The height above the pumpkin's foot up to which the counter leaves the bat in sight.</summary>
    const float Highest = 5.6f;

    static readonly StageArt art = PumpkinScene.Art;
    static readonly Vector2 feet = art.Point("bat", "feet"), away = new(-9, 7);

    readonly Node[] wings = new Node[2];
    Node load = null!;
    Vector2 home;
    float time;

    protected override void OnCreate()
    {
        art.Put(Node, "bat", order: PumpkinDepth.Bat);
        for (var i = 0; i < wings.Length; i++)
        {
            var side = i * 2 - 1;
            wings[i] = art.Put(Node, "bat-wing", art.Point("bat", "wing") * new Vector2(side, 1), PumpkinDepth.Bat - 1).Node;
            wings[i].Scale = new(side, 1);
        }
        Node.WorldPosition = away;
        AudioController.PlaySound("pumpkin-bat");
    }

    protected override void OnUpdate()
    {
        time += Time.Delta;
        for (var i = 0; i < wings.Length; i++) wings[i].Rotation = (i * 2 - 1) * (8 + 26 * MathF.Sin(time * 15));
    }

    /// <summary>Lets the bat take a thing by its handle, and hover with it beside the thing's place.</summary>
    /// <param name="grip">The place of the handle, from the thing's node.</param>
    public async Task Take(Node thing, Vector2 grip)
    {
        (load, home) = (thing, thing.Position);
        var aside = home + new Vector2(-2.7f, MathF.Min(1.7f, Highest - home.Y));
        await Node.MoveTo(thing.PointToWorld(grip) - feet, 0.8f).With(Ease.InOutSine);
        Node.SetParent(thing);
        AudioController.PlaySound("pumpkin-lid");
        thing.TurnTo(9, 0.8f).With(Ease.InOutSine);
        thing.ScaleTo(0.72f, 0.8f).With(Ease.InOutSine);
        await thing.MoveLocalTo(aside, 0.8f).With(Ease.InOutSine);
        thing.MoveLocalTo(aside + new Vector2(0, 0.18f), 0.9f).BackAndForth();
    }

    /// <summary>Lets the bat put the thing back, and fly away.</summary>
    public async Task Bring()
    {
        load.KillTweens();
        load.TurnTo(0, 0.5f);
        load.ScaleTo(1, 0.5f);
        await load.MoveLocalTo(home, 0.5f).With(Ease.InOutSine);
        AudioController.PlaySound("pumpkin-lid");
        Node.SetParent(Node.Scene!.Root);
        Node.MoveTo(away, 1.4f).With(Ease.InSine).OnDone(Node.Destroy);
    }
}
