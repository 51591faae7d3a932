namespace Game.MainMenu;

/// <summary>
/// A little guest in the picture of the building, one of the game's own dolls: sways and waves in its own time, and jumps for joy when
/// touched.
/// </summary>
sealed class MenuVisitor : Component, IPointerClick, IQuickTaps
{
    /// <summary>The visitor's scale, relative to the doll's own art.</summary>
    const float Size = 0.155f;

    /// <summary>The scale of a visitor who stands in front on the street.</summary>
    public const float Largest = Size * 1.24f;

    const float Height = 1.15f, Appearing = 0.3f;

    static readonly string[] pops = ["pop-1", "pop-2", "pop-3"];

    readonly float phase = Chance.Range(0, 6.28f), pace = Chance.Range(0.8f, 1.25f);
    Picture[] pictures = [];
    Sprite body = null!;
    Node? shadow;
    float scale;
    bool isJumping;

    public required VisitorPlace Guest { get; init; }

    public static MenuVisitor Add(Node parent, VisitorPlace guest, Vector2 place, VisitorPhotos photos)
    {
        var node = parent.Add("Visitor " + guest.Look, place);
        node.Scale = new(guest.Size, MathF.Abs(guest.Size));
        node.Add(new SortingGroup { SortingOrder = guest.Order });
        node.Add(new BoxCollider(0.7f, Height) { Offset = new(0, Height / 2), IsTrigger = true });
        var visitor = node.Add(new MenuVisitor { Guest = guest, body = node.Add("Body").Add(new Sprite()) });
        photos.Take(visitor);
        return visitor;
    }

    /// <param name="photos">Photographs of one movement, shown in turn.</param>
    /// <param name="scale">The factor from the photographs' pixels to those of the doll's art.</param>
    public void Show(Picture[] photos, float scale)
    {
        var isNew = pictures.Length == 0;
        (pictures, this.scale) = (photos, scale);
        if (!IsAlive) return;
        (body.Picture, body.Pivot) = (photos[0], photos[0].Pivot);
        shadow?.Active = true;
        if (isNew) Node.ScaleTo(Node.Scale, Appearing).From(Node.Scale * 0.6f).With(Ease.OutBack);
    }

    /// <summary>Adds a shadow that stays on the ground while the visitor jumps.</summary>
    public void AddShadow()
    {
        shadow = Node.Add("Shadow");
        (shadow.Scale, shadow.Active) = (new(Size / DollBuilding.FloorSize), false);
        shadow.Add(new Sprite("floor4/doll-shadow", -1));
    }

    protected override void OnUpdate()
    {
        if (pictures.Length == 0) return;
        var time = (float)Time.Now * pace + phase;
        body.Node.Rotation = 1.6f * MathF.Sin(time * 1.7f);
        body.Node.Scale = new Vector2(1, 1 + 0.012f * MathF.Sin(time * 3.4f)) * (Size * scale);
        body.Picture = pictures[IsWaving(time) ? (int)(time * (isJumping ? 7 : 4)) % pictures.Length : 0];
    }

    /// <summary>A visitor waves with pauses, not all the time.</summary>
    bool IsWaving(float time) => isJumping || MathF.Sin(time * 0.9f) > -0.2f;

    public void OnPointerClick(PointerEvent e) => Jump();

    public void Jump()
    {
        isJumping = true;
        AudioController.PlaySound(Chance.Pick(pops));
        Particles.Show(Effects.Hearts with { Rate = 0, Burst = 4, Seconds = 0.1f, Size = (0.3f, 0.6f) }, Node.PointToWorld(new(0, Height)));
        body.Node.KillTweens();
        body.Node.JumpTo(default, 0.16f, 2, 0.6f).OnDone(() => isJumping = false);
    }
}
