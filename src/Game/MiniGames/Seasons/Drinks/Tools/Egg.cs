namespace Game.MiniGames.Seasons.Drinks.Tools;

/// <summary>An egg that is knocked open, so that its content falls into the blender. The next one can be taken meanwhile.</summary>
sealed class Egg(KitchenBlender blender) : Element
{
    /// <summary>The seconds until an egg is in the blender, and its shell is gone.</summary>
    public const float Seconds = 2.4f;

    const float Knock = 0.5f;

    static readonly StageArt art = WinterDrinksScene.Art;

    protected override async Task DoAction()
    {
        CompleteElement();
        var side = MathF.Sign(Home.X); // each egg has its own, so that both are seen
        var place = AnimationPosition + new Vector2(0.7f * side, 0);
        await Node.MoveTo(place, 0.25f);
        await Node.MoveTo(place - new Vector2(0, Knock), 0.2f).With(Ease.InQuad);
        AudioController.PlaySound("crunch");
        Node.GetBelow<Sprite>()!.Picture = Picture.Load(art["egg-cracked"]);
        await Node.MoveTo(place, 0.2f).With(Ease.OutQuad);
        await Delay.Seconds(0.3f);
        Node.Find("egg")!.Active = false;
        AudioController.PlaySound("crunch");
        Open("egg-top", 1);
        Open("egg-bottom", -1);
        await blender.Add(art["yolk"], 0.8f, new(0.6f * side, 0.1f));
        await Delay.Seconds(0.5f);
        foreach (var shell in Node.AllBelow<Sprite>()) shell.FadeTo(0, 0.3f);
        await Delay.Seconds(0.3f);
        Node.Active = false;
    }

    void Open(string half, int side)
    {
        var shell = art.Put(Node, half).Node;
        shell.MoveBy(new(-0.55f * side, 0.15f), 0.3f).With(Ease.OutSine);
        shell.TurnTo(70 * side, 0.3f).With(Ease.OutSine);
    }
}
