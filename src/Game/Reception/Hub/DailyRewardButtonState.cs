namespace Game.Reception.Hub;

/// <summary>
/// The button that leads from any floor to the daily presents. A mark on it tells that one is ready. The button appears when the first
/// lesson is over.
/// </summary>
public sealed class DailyRewardButtonState : Component
{
    const int CanvasOrder = 24;

    Image mark = null!;

    /// <returns>The node that is hidden when the floor hides its buttons.</returns>
    public static Node AddTo(Node root, ReceptionController floor)
    {
        var canvas = root.AddCanvas("Presents", CanvasOrder).Node;
        var button = canvas.AddButton("ui/buttons/round-neutral", "icons/wrapped-gift", position: CornerPlace.Left(0, 1.06f),
            size: CornerPlace.Size, at: At.TopLeft, name: "To presents");
        var mark = button.Node.AddImage("ui/counters/dot", new(36, 40), new(32), name: "Mark");
        (mark.TakesTouches, mark.Tint) = (false, Color.Hex("#FF3B6B"));
        button.Node.Add(new DailyRewardButtonState { mark = mark });
        button.Clicked += () => floor.GoAside(Scenes.DailyReward);
        return canvas;
    }

    protected override void OnStart() => Node.Active = MainGameController.Instance?.IsTutorialFinidhed() == true;

    protected override void OnUpdate() => mark.Enabled = ClaimDataProvider.IsRewardReady;
}
