namespace Common.Characters.GiftBox;

/// <summary>A gift box on a floor, decorated like the last one that a child packed.</summary>
public sealed class ReceptionBoxSkinSetter : Component
{
    BoxView? view;

    public int SortingOrder { get; init; }

    protected override void OnPlaced()
    {
        if (view != null) return;
        view = new(Node, SortingOrder);
        view.Show(BoxPart.Top, 1);
        foreach (var part in Enum.GetValues<BoxPart>()) view.Show(part, CustomizedBox.Skin[part]);
    }
}
