namespace Game.MiniGames.Seasons.Cookies;

/// <summary>The child sees its cookie in all glazes, and chooses one.</summary>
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
