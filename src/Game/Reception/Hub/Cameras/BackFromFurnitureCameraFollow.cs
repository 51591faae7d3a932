namespace Game.Reception.Hub;

/// <summary>The first look at the furniture that the player has just chosen, or at the place from where the photos were opened.</summary>
public sealed class BackFromFurnitureCameraFollow : Component, ICameraFollowFocus
{
    public int Index { get; init; } = 2;
    public bool IsNeedFocus() => MainGameController.Instance is { FurnishedPlace: not null };

    public Node GetFocusTarget()
    {
        var game = MainGameController.Instance!;
        var place = Node.Add("Furnished", new(game.FurnishedPlace!.Value, Camera.Main!.Node.Y));
        game.FurnishedPlace = null;
        return place;
    }
}
