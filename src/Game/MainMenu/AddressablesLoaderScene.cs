/*
 * Builds the loading screen: a backdrop, a swaying emblem, a progress bar with its label, and a
 * skip button. Bar, label and button are handed at the end to the loader, whose LoadingProgress
 * gets the fill and its greatest width. The walking doll hangs on the fill, so it advances as the
 * fill widens.
 */
namespace Game.MainMenu;

/// <summary>A doll walks to the tower with the bar, and is there when everything else is.</summary>
public sealed class AddressablesLoaderScene : Scene
{
    const float BarWidth = 750, BarHeight = 52, DollSize = 0.3f;
    static readonly Vector2 barPlace = new(0, 190);

    protected override void Build()
    {
        Root.Add("Configuration").Add<RemoteConfig>();  // removes itself if the configuration already exists
        Root.Add("Camera").Add(new Camera { Background = Color.Hex("#4B3FB8") });
        var canvas = Root.AddCanvas().Node;
        canvas.AddImage("ui/loading/background").Node.Add<CoversParent>();
        var emblem = canvas.AddEmblem(new(0, 190), 0.9f);
        emblem.Rotation = -1.5f;
        emblem.TurnTo(1.5f, 1.6f).BackAndForth();

        var (bar, fill) = canvas.AddLoadingBar(barPlace, BarWidth + 44, At.Bottom);
        (fill.Anchor, fill.Pivot, fill.Position, fill.Size) = (At.Left, At.Left, default, new(BarHeight, BarHeight));
        AddWalker(fill);
        var text = bar.AddLabel("", new(0, -74), 38, box: new(700, 50), name: "Size");
        var skip = canvas.AddButton("ui/buttons/round-positive", "ui/symbols/next", position: new(560, barPlace.Y),
            at: At.Bottom, name: "Skip");
        Root.Add(new RemoteAddressablesLoader
        {
            SkipButton = skip,
            LoadingProgress = bar.Add(new LoadingProgress { Text = text, ProgressImage = fill, MaxWidth = BarWidth }),
        });
    }

    /// <summary>
    /// Takes the bar's fill, not its frame: At.Right has to be the end that moves. The doll's look
    /// is drawn at random each time.
    /// </summary>
    static void AddWalker(Frame bar)
    {
        var doll = bar.Node.AddStage("Walker", new(-20, 46), At.Right).AddDoll(-1, size: DollSize);
        doll.Wear(ReadyDolls.Look(Chance.Range(0, ReadyDolls.Count)));
        doll.Node.Require<Skeleton>().Play("walk_0");
    }
}
