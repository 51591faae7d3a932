namespace Game.MiniGames.IceCream.ShavedIce;

/// <summary>
/// The cup in which the ice is served, with its heap of ice, syrup and a spoon. The node is the middle of the cup's mouth.
/// </summary>
sealed class ShavedIceCup : Component
{
    const int Back = 1, Ice = 2, Front = 4;
    const float IceAppearDelay = 0.85f, IceAppearTime = 1;

    public const int Kinds = 6, Syrups = 6;

    static readonly StageArt art = ShavedIceRecipe.Art;

    /// <summary>Place and size of the heap before it rises, hidden behind the cup's front.</summary>
    static readonly Vector2 lowered = new(0, -0.4f), low = new(0.8f, 0.1f);

    Sprite front = null!, back = null!, ice = null!, spoon = null!;

    /// <summary>The drop zone for the blender's jug.</summary>
    public DragZoneObject BlenderDragZone { get; private set; } = null!;

    /// <summary>The number of the syrup; null before the first choice.</summary>
    public int? Syrup { get; private set; }

    public static ShavedIceCup AddTo(Node parent, Vector2 foot, float size)
    {
        var node = parent.Add("Cup", foot - size * art.Point("cup-shadow", "table"));
        node.Scale = new(size);
        node.Add(new SortingGroup { SortingOrder = IceCreamDepth.Things + 2 });
        return node.Add<ShavedIceCup>();
    }

    protected override void OnPlaced()
    {
        if (front != null) return;
        art.Put(Node, "cup-shadow");
        back = art.Put(Node, "cup-back-0", order: Back);
        spoon = art.Put(Node, "spoon", new(0.58f, 0.5f), Ice);
        ice = art.Put(Node, "ice", lowered, Ice + 1);
        front = art.Put(Node, "cup-0", order: Front);
        (ice.Node.Scale, spoon.Node.Active, ice.Node.Active, Node.Active) = (low, false, false, false);
        BlenderDragZone = DragZoneObject.AddTo(Node, new(0, 0.5f), 0.9f, Front + 1);
    }

    public void Show()
    {
        AudioController.PlaySound("SFX_pop_3");
        Node.Active = true;
    }

    public void SetCup(int id)
    {
        Choices.Check(id, Kinds, "Cup");
        (front.Picture, back.Picture) = (Picture.Load(art[$"cup-{id}"]), Picture.Load(art[$"cup-back-{id}"]));
        Node.DoJelly();
    }

    /// <summary>Lets the heap rise, when the first snow has fallen into the cup.</summary>
    public async Task AppearIce()
    {
        await Delay.Seconds(IceAppearDelay);
        ice.Node.Active = true;
        ice.Node.MoveLocalTo(default, IceAppearTime);
        await ice.Node.ScaleTo(1, IceAppearTime);
        Node.DoJelly();
    }

    /// <summary>Colours the ice with a syrup, and adds the fruit that belongs to it.</summary>
    public void SetSyrup(int id)
    {
        Syrup = Choices.Check(id, Syrups, "Syrup");
        ice.Picture = Picture.Load(art[$"ice-{id}"]);
        Particles.Show(Effects.Stars, Node.PointToWorld(new(0, 1)), order: IceCreamDepth.Effects);
        ice.Node.DoJelly();
    }

    public async Task AppearSpoon()
    {
        AudioController.PlaySound("shaved-ice-spoon");
        spoon.Node.Active = true;
        await spoon.Node.MoveLocalTo(spoon.Node.Position, 0.45f).From(spoon.Node.Position + new Vector2(0.4f, 1.6f)).With(Ease.InQuad);
        await ice.Node.PunchScale(0.05f, 0.4f, vibrato: 3);
    }
}
