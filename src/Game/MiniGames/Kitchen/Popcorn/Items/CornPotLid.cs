namespace Game.MiniGames.Kitchen.Popcorn.Items;

/// <summary>The pot's glass lid. It waits above the stage.</summary>
sealed class CornPotLid : Component
{
    const float Seconds = 1;

    public static CornPotLid AddTo(Node parent, Vector2 at)
    {
        var node = parent.Add("CornPotLid", at);
        node.Add(new SortingGroup { SortingOrder = PopcornDepth.VesselFront + 1 });
        CookingPopCornScene.Art.Put(node, "pot-lid");
        return node.Add<CornPotLid>();
    }

    /// <summary>Lowers the lid onto the pot, from wherever it is.</summary>
    public async Task CloseBowl(CornPot pot)
    {
        Node.SetParent(pot.LidContainer);
        await Node.MoveLocalTo(default, Seconds).With(Ease.InOutSine);
        AudioController.PlaySound("popcorn/lid");
        Node.PunchPosition(new(0, 0.08f), 0.25f, 2);
    }

    public void CloseAtOnce(CornPot pot)
    {
        Node.SetParent(pot.LidContainer);
        Node.Position = default;
    }

    /// <param name="height">The height to which the lid is lifted, in the world.</param>
    public Task OpenBowl(float height)
    {
        AudioController.PlaySound("popcorn/lid-open");
        return Node.MoveTo(Node.WorldPosition with { Y = height }, Seconds).AsTask();
    }
}
