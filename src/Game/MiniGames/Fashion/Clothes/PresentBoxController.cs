namespace Game.MiniGames.Fashion.Clothes;

/// <summary>The gift box. It takes the dress, and a tap wraps it up.</summary>
sealed class PresentBoxController : Component, IPointerClick
{
    const float ShownY = -4.7f, HiddenY = -14, X = 3, Size = 1.62f;

    /// <summary>The size of the dress's picture in the box, and its height there: most of it looks out.</summary>
    const float DressSize = 0.32f, DressHeight = 1.9f;

    GiftPacking gift = null!;
    bool dressInBox;

    public CustomizedBox Box => gift.Box;

    /// <summary>The area where the dress has to be dropped.</summary>
    public Box Opening => Engine.Box.Around(Node.WorldPosition + new Vector2(0, 3.4f), new(5.4f, 6.8f));

    public Vector2 Middle => Node.WorldPosition + new Vector2(0, 3);

    /// <summary>Whether the child has pressed the full box.</summary>
    public bool IsPressed { get; private set; }

    public static PresentBoxController AddTo(Node root)
    {
        var node = root.Add("PresentBox", new(X, HiddenY));
        node.Scale = new(Size);
        node.Add(new BoxCollider(3.6f, 3.6f) { Offset = new(0, 1.8f), IsTrigger = true });
        return node.Add(new PresentBoxController());
    }

    protected override void OnCreate() => gift = GiftPacking.AddTo(Node, Atelier.Piece);

    public void ShowBox(bool show)
    {
        AudioController.PlaySound("sfx_box_appearance");
        Node.MoveYTo(show ? ShownY : HiddenY, 1).With(Ease.OutBack);
    }

    /// <summary>Lets the dress sink into the tissue, and moves the box to the middle.</summary>
    public async Task Take(Node dress)
    {
        AudioController.PlaySound("sfx_magic_2");
        dress.SetParent(gift.Holder);
        dress.ScaleTo(DressSize, 0.6f).With(Ease.InOutSine);
        await dress.MoveLocalTo(new(0, DressHeight), 0.6f).With(Ease.InOutSine);
        Particles.Show(Effects.Stars with { Burst = 30, Area = new(3, 2) }, Middle);
        await Node.MoveXTo(0, 0.3f).With(Ease.InOutSine);
        dressInBox = true;
    }

    public void OnPointerClick(PointerEvent e) => IsPressed |= dressInBox;

    /// <summary>Closes the box: paper, lid, ribbon and bow, one after the other.</summary>
    public Task Close() => gift.ActivateState(BoxState.ChainedPacking);
}
