namespace Game.MiniGames.Kitchen.Popcorn.Items;

/// <summary>The spoon that carries corn, and later popcorn. Its node is at the middle of its bowl.</summary>
sealed class CornSpoon : Component
{
    public const int Slots = 8;

    /// <summary>How many spoonfuls fill the pot, and later the bucket.</summary>
    public const int Spoonfuls = 3;

    /// <summary>How far the handle reaches to the right.</summary>
    public const float Reach = 4.2f;

    const float MoveSeconds = 0.3f, DipSeconds = 0.48f, TipSeconds = 0.43f, TipAngle = 62;

    static readonly StageArt art = CookingPopCornScene.Art;

    readonly List<Node> cornContainers = [];
    List<Node> currentGrabObjects = [];
    Particles steam = null!;

    public required RetractableGameObject Retractable { get; init; }
    public required DragToZone DragToZone { get; init; }

    /// <summary>The place where a hand takes the handle.</summary>
    public static Vector2 Grip => art.Point("spoon-back", "grip");

    public static CornSpoon AddTo(Node parent, Vector2 at)
    {
        var node = parent.Add("CornSpoon", at);
        node.Add(new SortingGroup { SortingOrder = PopcornDepth.Carried });
        node.Add(new BoxCollider(4.6f, 2.2f) { Offset = new(1.1f, 0.4f) });
        var drag = DragToZone.AddTo(node);
        drag.DragNDrop.KeepsGrip = true;
        node.Add(new DraggableShadow(art.Put(node, "spoon-shadow", order: -1)));
        return node.Add(new CornSpoon { Retractable = node.WaitOutside(new(0, -5), 0.5f), DragToZone = drag });
    }

    protected override void OnCreate()
    {
        art.Put(Node, "spoon-back", order: PopcornDepth.Back);
        foreach (var place in art.Points("spoon-back", "slots")) cornContainers.Add(Node.Add("Slot", place));
        art.Put(Node, "spoon-front", order: PopcornDepth.VesselFront);
        steam = Node.Add("Steam", new(0, 0.5f)).Add(new Particles(Effects.Steam, PopcornDepth.VesselFront + 1) { StartsByItself = false });
    }

    /// <summary>Shows the spoon, which comes from below, at a new place.</summary>
    public Task ShowAt(Vector2 place, float delay = 0)
    {
        (Retractable.ShowPosition, Retractable.HiddenPosition) = (place, place - new Vector2(0, 5));
        Retractable.SetOnHidePos();
        return Retractable.Show(delay: delay).AsTask();
    }

    /// <summary>Moves the spoon out of view, downwards from where it is.</summary>
    public Task Hide()
    {
        Retractable.HiddenPosition = Node.Position with { Y = -11 };
        return Retractable.Hide().AsTask();
    }

    /// <summary>Dips the spoon into a vessel, from which it comes up full.</summary>
    public async Task Grab(IGrabObjectsObject source, string sound)
    {
        DragToZone.Source = source.Node;
        await Node.MoveTo(source.TargetToGrab.Node.WorldPosition, MoveSeconds);
        Node.SwayAlong(DipSeconds, share =>
            new(new Vector2(0, -0.75f * MathF.Sin(share * MathF.PI)), 22 * MathF.Sin(share * MathF.Tau), default));
        AudioController.PlaySound(sound);
        await Delay.Seconds(0.2f);
        currentGrabObjects = source.Grab(Slots, 0.2f);
        for (var i = 0; i < currentGrabObjects.Count; i++)
        {
            var one = currentGrabObjects[i];
            one.KillTweens();
            one.SetParent(cornContainers[i], keepPlace: false);
            (one.Position, one.Scale) = (default, Vector2.One);
        }
        await Delay.Seconds(DipSeconds - 0.2f);
    }

    /// <summary>Tips the spoon, so that everything falls into the vessel below.</summary>
    public async Task PourOut(IPourObjectsObject receiver, string sound)
    {
        await Node.MoveTo(receiver.TargetToPour.Node.WorldPosition + new Vector2(0.6f, 0.3f), MoveSeconds);
        Node.SwayAlong(TipSeconds + 0.25f, share => new(default, TipAngle * MathF.Sin(share * MathF.PI), default));
        AudioController.PlaySound(sound);
        steam.Stop();
        await Delay.Seconds(0.17f);
        receiver.Pour(0.18f);
        foreach (var one in currentGrabObjects)
        {
            one.SetParent(receiver.Node);
            one.MoveBy(new(Chance.Range(-0.9f, 0.1f), Chance.Range(-2.2f, -1.5f)), TipSeconds - 0.17f).With(Ease.InQuad);
        }
        await Delay.Seconds(TipSeconds - 0.17f);
        foreach (var one in currentGrabObjects) one.Destroy();
        currentGrabObjects = [];
    }

    public void PlaySteamParticle() => steam.Play();
}
