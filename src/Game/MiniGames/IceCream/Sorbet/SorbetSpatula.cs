namespace Game.MiniGames.IceCream.Sorbet;

/// <summary>The spatula that takes the sorbet out of the tray and brings it to the plate. The node is the middle of the blade.</summary>
sealed class SorbetSpatula : Component
{
    const float ShowTime = 0.5f, MoveUnderSorbetTime = 0.6f, HideMoveTime = 0.5f, OnBlade = 0.02f;

    static readonly StageArt art = SorbetRecipe.Art;

    public DragToZone DragToZone => Node.Require<DragToZone>();

    /// <summary>The place where a hand holds the spatula, from the blade.</summary>
    public static Vector2 Grip => art.Point("spatula", "grip");

    public static SorbetSpatula AddTo(Node parent)
    {
        var node = parent.Add("Spatula");
        node.Add(new SortingGroup { SortingOrder = IceCreamDepth.Carried });
        node.Add(new BoxCollider(7, 2.4f) { Offset = new(1, 0.7f) });
        DragToZone.AddTo(node).DragNDrop.KeepsGrip = true;
        art.Put(node, "spatula");
        node.Active = false;
        return node.Add<SorbetSpatula>();
    }

    public async Task Show(Vector2 place)
    {
        Node.WorldPosition = place;
        Node.Active = true;
        AudioController.PlaySound("SFX_pop_3");
        await Node.ScaleTo(1, ShowTime).From(Vector2.Zero).With(Ease.OutBounce);
    }

    /// <param name="under">The place of the blade below the sorbet, in the world.</param>
    public async Task TakeSorbet(SorbetObject sorbet, Vector2 under)
    {
        AudioController.PlaySound("sorbet-take");
        sorbet.Node.SetParent(Node);
        sorbet.LeaveTray();
        sorbet.Node.MoveTo(under + new Vector2(0, OnBlade), 1).With(Ease.OutBack);
        await Node.MoveTo(under, MoveUnderSorbetTime).With(Ease.InOutSine);
        await Delay.Seconds(1 - MoveUnderSorbetTime);
        sorbet.Node.Position = new(0, OnBlade);
        await sorbet.PlayInteractAnimation();
    }

    public Task MoveTo(Vector2 place) => Node.MoveTo(place, 1).With(Ease.InOutSine).AsTask();

    /// <summary>Leaves the sorbet on the plate. The spatula then slips away.</summary>
    public async Task DropOn(SorbetPlate plate, SorbetObject sorbet)
    {
        var place = plate.Node.WorldPosition + SorbetPlate.Middle;
        await Node.MoveTo(place + new Vector2(0.2f, 0.7f), 0.5f).With(Ease.InOutSine);
        await Node.MoveTo(place + new Vector2(0, 0.05f), 0.5f).With(Ease.InOutSine);
        AudioController.PlaySound("sorbet-put");
        sorbet.Node.SetParent(plate.Node);
        sorbet.PlayInteractAnimation();
        AudioLauncher.PlaySound(Ingredient.MoveSound);
        await Node.MoveBy(new(5, 0.6f), HideMoveTime).With(Ease.OutSine);
        await Node.PopAway();
    }
}
