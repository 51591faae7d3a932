namespace Game.MiniGames.Salon.Nails.Paint;

/// <summary>The names under which a doll's nails are kept as pictures.</summary>
sealed class PaintScreenSaverController(int doll)
{
    const int Nails = 5;

    /// <param name="nail">From 0, the thumb.</param>
    public string ScreenShotName(int nail) => $"{doll}_Nail_{nail + 1}";

    /// <summary>A nail as it looks on the doll herself.</summary>
    public string ScreenShotNameSkeletal(int nail) => $"{doll}/Nail_{nail + 1}_Skeletal";

    public string FinalScreenShotName(int index) => $"{doll}/{index}_FinalScreen";

    /// <summary>Every nail gets the look that this one has on the doll, if that was kept.</summary>
    public void RewriteSpritesDataForSkeletal(int nail)
    {
        using var kept = SavedPicture.Load(ScreenShotNameSkeletal(nail));
        if (kept == null) return;
        SavedPicture.Save([.. Enumerable.Range(0, Nails).Select(ScreenShotName)], kept);
    }
}
