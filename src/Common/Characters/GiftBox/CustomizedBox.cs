namespace Common.Characters.GiftBox;

/// <summary>The gift box that a child decorates at the end of a game.</summary>
public sealed class CustomizedBox : Component
{
    const int FirstTop = 1;

    BoxView? view;

    /// <summary>The decoration that was chosen last, even if that was in an earlier game.</summary>
    public static TransferSkin Skin { get; private set; } = new();

    public int SortingOrder { get; init; }

    internal BoxView View => view!;

    protected override void OnPlaced()
    {
        if (view != null) return;
        view = new(Node, SortingOrder);
        view.Show(BoxPart.Top, FirstTop);
    }

    /// <summary>Puts a new part on the box, with a small landing.</summary>
    public void ChangeItem(BoxPart part, int index)
    {
        Skin[part] = index;
        var node = view!.Show(part, index).Node;
        node.KillTweens();
        node.Position = BoxView.Middle + new Vector2(0, 0.6f);
        node.MoveLocalTo(BoxView.Middle, 0.35f).With(Ease.OutBounce);
        node.PunchScale(0.08f, 0.4f);
    }
}
