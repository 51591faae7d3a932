namespace Game.MiniGames.Seasons.Cookies;

/// <summary>Gives the chosen cookie the chosen glaze, and prepares the patterns that belong to its shape.</summary>
sealed class ItemShowState(Tray tray, Cookie cookie, SelectedData data, MarkerProvider patterns, InstrumentPanel panel) : SceneState
{
    protected override async Task Play()
    {
        patterns.Init(data.SelectedVariant);
        panel.Main.SelectButtons[0].Node.Find("Picture")!.Require<Image>().Picture = Picture.Load(patterns.ButtonOf(0));
        tray.ChangeToPlate();
        await cookie.Init(data.SelectedVariant, data.Color);
        cookie.SetStrokeSound("cookie-icing");
    }
}
