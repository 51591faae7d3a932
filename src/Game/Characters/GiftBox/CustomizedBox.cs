namespace Game.Characters.GiftBox;

/// <summary>The gift box that a child decorates at the end of a game.</summary>
public sealed class CustomizedBox : Component
{
    const int FirstTop = 1;

    BoxView? view;

    static CustomizedBox() => World.RunEnded += () => Skin = new();

    /// <summary>What was chosen last, also in an earlier game.</summary>
    public static TransferSkin Skin { get; private set; } = new();

    public int SortingOrder { get; init; }

    protected override void OnPlaced()
    {
        if (view != null) return;
        view = new(Node, SortingOrder);
        view.Show(BoxPart.Top, FirstTop);
    }

    /// <summary>The new part lands on the box.</summary>
    public void ChangeItem(BoxPart part, int index)
    {
        Skin[part] = index;
        var node = view!.Show(part, index).Node;
        node.KillTweens();
        node.Position = new(0, 2.6f);
        node.MoveLocalTo(new(0, 2), 0.35f).With(Ease.OutBounce);
        node.PunchScale(0.08f, 0.4f);
    }
}
