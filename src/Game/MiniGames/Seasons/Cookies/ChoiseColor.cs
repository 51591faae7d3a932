namespace Game.MiniGames.Seasons.Cookies;

/// <summary>Lets the child choose a glaze, and see its cookie in each of them.</summary>
sealed class ChoiseColor(Tray tray, SelectedData data, EventKitchen kitchen) : SceneState
{
    public const int Glazes = 8;

    protected override async Task Play()
    {
        data.Color = await tray.Choose([.. Enumerable.Range(0, Glazes).Select(glaze => $"Glaze{glaze}")], (node, glaze) =>
        {
            Cookie.PutDough(node, data.SelectedVariant);
            Cookie.PutGlaze(node, data.SelectedVariant, glaze);
        });
        kitchen.Ending.Show();
    }
}
